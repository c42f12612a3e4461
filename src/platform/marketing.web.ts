import type { ContentCard, Marketing } from './marketing.types';
import { notifications } from './notifications.web';
import { report } from './report.web';
import { sandboxAddress } from './sandboxAddress';

const tell = (name: string, data?: unknown) => report('marketing', name, data);

const listeners = new Set<(cards: ContentCard[]) => void>();

/** The local back end holds the student's cards; where there is none, there are no cards. */
async function fetchCards(): Promise<ContentCard[]> {
  if (typeof document === 'undefined') return [];
  try {
    const response = await fetch(`${sandboxAddress}/sandbox/content-cards`);
    return response.ok ? await response.json() : [];
  } catch {
    return [];
  }
}

async function deliverCards() {
  const cards = await fetchCards();
  for (const listener of listeners) listener(cards);
}

export const marketing: Marketing = {
  init: ({ endpoint }) => tell('init', { endpoint }),
  changeUser: (id) => {
    tell('changeUser', { id });
    void deliverCards();
  },
  setEmail: (email) => tell('setEmail', { email }),
  setPhoneNumber: (phone) => tell('setPhoneNumber', { phone }),
  setFirstName: (name) => tell('setFirstName', { name }),
  setLastName: (name) => tell('setLastName', { name }),
  setCountry: (country) => tell('setCountry', { country }),
  setDateOfBirth: (day) => tell('setDateOfBirth', { day }),
  setCustomUserAttribute: (key, value) => tell('setCustomUserAttribute', { key, value }),
  addToSubscriptionGroup: (id, callback) => {
    tell('addToSubscriptionGroup', { id });
    callback?.(undefined, true);
  },
  removeFromSubscriptionGroup: (id, callback) => {
    tell('removeFromSubscriptionGroup', { id });
    callback?.(undefined, true);
  },
  logCustomEvent: (name, properties = {}) => tell('logCustomEvent', { name, properties }),

  getContentCards: fetchCards,
  requestContentCardsRefresh: () => void deliverCards(),
  onContentCardsUpdated: (callback) => {
    listeners.add(callback);
    return () => listeners.delete(callback);
  },
  logContentCardImpression: (id) => tell('logContentCardImpression', { id }),
  logContentCardClicked: (id) => tell('logContentCardClicked', { id }),
  logContentCardDismissed: (id) => tell('logContentCardDismissed', { id }),

  subscribeToInAppMessages: () => {
    tell('subscribeToInAppMessages');
    return () => undefined;
  },
  requestPushPermission: () => {
    tell('requestPushPermission');
    void notifications.requestPermissions();
  },
  wipe: () => tell('wipe'),
};
