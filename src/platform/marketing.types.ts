/** A message of a college or programme, as the marketing service delivers it. */
export type ContentCard = {
  id: string;
  /** "Captioned", "Classic", "ImageOnly", or a kind that the service added later */
  type: string;
  title?: string;
  cardDescription?: string;
  image?: string;
  /** width divided by height */
  imageAspectRatio?: number;
  url?: string;
  domain?: string;
  extras: Record<string, string>;
  viewed: boolean;
  clicked?: boolean;
  dismissed?: boolean;
  pinned?: boolean;
};

export type MarketingAttribute = string | number | boolean | string[] | Date | object | null;
export type MarketingCallback = (error?: unknown, result?: boolean) => void;

/** Messages of the marketing service, and what it knows of the student. */
export type Marketing = {
  /** Once, before anything else. */
  init(options: { apiKey: string; endpoint: string }): void;
  changeUser(id: string): void;
  setEmail(email: string | null): void;
  setPhoneNumber(phone: string | null): void;
  setFirstName(name: string | null): void;
  setLastName(name: string | null): void;
  setCountry(country: string | null): void;
  /** A calendar day, "YYYY-MM-DD". */
  setDateOfBirth(day: string): void;
  setCustomUserAttribute(key: string, value: MarketingAttribute): void;
  addToSubscriptionGroup(id: string, callback?: MarketingCallback): void;
  removeFromSubscriptionGroup(id: string, callback?: MarketingCallback): void;
  logCustomEvent(name: string, properties?: object): void;

  getContentCards(): Promise<ContentCard[]>;
  /** The answer comes through `onContentCardsUpdated`. */
  requestContentCardsRefresh(): void;
  /** Returns how to stop listening. */
  onContentCardsUpdated(callback: (cards: ContentCard[]) => void): () => void;
  logContentCardImpression(id: string): void;
  logContentCardClicked(id: string): void;
  logContentCardDismissed(id: string): void;

  /** Lets the service show its messages over the app; the callback hears of each. Returns how to stop listening. */
  subscribeToInAppMessages(callback?: (message: unknown) => void): () => void;
  /** The system's question whether notifications may be shown. Resolves to its answer. */
  requestPushPermission(): Promise<boolean>;
  /** Forgets the student on this device. */
  wipe(): void;
};
