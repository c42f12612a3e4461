/** How the student came to install the app: by themselves ("Organic") or through someone's link. */
export type InstallConversionData = {
  status: string;
  data?: {
    af_status?: string;
    /** A boolean, or its JSON text */
    is_first_launch?: boolean | string;
    deep_link_value?: string;
    deep_link_sub1?: string;
    deep_link_sub2?: string;
    [key: string]: unknown;
  };
};

/** The link that opened the app, if there was one. */
export type DeepLinkResult = {
  deepLinkStatus: 'FOUND' | 'NOT_FOUND' | 'ERROR';
  data?: {
    deep_link_value?: string;
    deep_link_sub1?: string;
    deep_link_sub2?: string;
    path?: string;
    [key: string]: unknown;
  };
};

type AttributionOptions = {
  accountKey: string;
  storeId: string;
  isDebug: boolean;
  /** How long to wait for the student's answer whether they may be tracked. */
  trackingAnswerSeconds: number;
};

export type AttributionAnswer = (answer?: unknown) => void;

/** Which link or campaign brought the student here. Set the listeners before `init`. */
export type Attribution = {
  /** Answers once, through one of the two callbacks. */
  init(options: AttributionOptions, onSuccess: AttributionAnswer, onError: AttributionAnswer): void;
  /** Returns how to stop listening. */
  onInstallConversionData(callback: (report: InstallConversionData) => void): () => void;
  /** Returns how to stop listening. */
  onDeepLink(callback: (result: DeepLinkResult) => void): () => void;
  setInviteLinkTemplate(id: string): void;
  setCustomerUserId(id: string): void;
  logEvent(name: string, values: object, onSuccess?: AttributionAnswer, onError?: AttributionAnswer): void;
};
