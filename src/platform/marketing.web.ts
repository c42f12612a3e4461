/*
 * Stands in for the marketing service in a browser: calls are told to `report`, and content cards
 * come from a local back end. `changeUser` sets the student that card requests are made for, so it
 * has to come before any of them. Fetched cards reach the app either as the result of
 * `getContentCards` or through the listeners that `deliverCards` calls.
 */
import type { ContentCard, Marketing } from './marketing.types';
import { notifications } from './notifications.web';
import { report } from './report.web';
import { sandboxAddress } from './sandboxAddress';

const tell = (name: string, data?: unknown) => report('marketing', name, data);

/**
 * Being a set, it calls a callback that was added twice only once.
 */
const listeners = new Set<(cards: ContentCard[]) => void>();

/** Until it is named, the service has no cards. */
let student = '';

/** The local back end holds the student's cards. Null when it can't be asked. */
async function fetchCards(): Promise<ContentCard[] | null> {
  // Outside a browser page, as when rendering on a server, nothing is requested.
  if (typeof document === 'undefined' || !student) return null;
  try {
    const response = await fetch(`${sandboxAddress}/sandbox/content-cards?student=${encodeURIComponent(student)}`);
    // The `await` keeps a body that isn't JSON inside the `try`, so it too ends as null.
    return response.ok ? await response.json() : null;
  } catch {
    return null;
  }
}

/** Like the phone's SDK, it says nothing when there was no answer. */
async function deliverCards() {
  const cards = await fetchCards();
  // Only null stops here. An empty list is an answer and is delivered, so that listeners can clear
  // their cards.
  if (!cards) return;
  for (const listener of listeners) listener(cards);
}

/** It remembers what the student has seen and put away. */
function noteCard(id: string, change: Pick<ContentCard, 'dismissed'> | Pick<ContentCard, 'viewed'>) {
  if (typeof document === 'undefined') return;
  // Nobody waits for this request: the caller goes on at once, and a failure stays silent.
  fetch(`${sandboxAddress}/sandbox/content-cards`, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify({ student, id, ...change }),
  }).catch(() => {}); // without a back end there are no cards either
}

export const marketing: Marketing = {
  init: ({ endpoint }) => tell('init', { endpoint }),
  changeUser: (id) => {
    tell('changeUser', { id });
    // Has to be set before `deliverCards`, which reads it as soon as it starts.
    student = id;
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
    // Success is reported at once, before the call returns; no group is kept here.
    callback?.(undefined, true);
  },
  removeFromSubscriptionGroup: (id, callback) => {
    tell('removeFromSubscriptionGroup', { id });
    callback?.(undefined, true);
  },
  logCustomEvent: (name, properties = {}) => tell('logCustomEvent', { name, properties }),

  // Here a missing answer becomes an empty list, whereas listeners aren't called at all in that
  // case.
  getContentCards: async () => (await fetchCards()) ?? [],
  requestContentCardsRefresh: () => void deliverCards(),
  onContentCardsUpdated: (callback) => {
    listeners.add(callback);
    return () => listeners.delete(callback);
  },
  logContentCardImpression: (id) => {
    tell('logContentCardImpression', { id });
    noteCard(id, { viewed: true });
  },
  logContentCardClicked: (id) => tell('logContentCardClicked', { id }),
  logContentCardDismissed: (id) => {
    tell('logContentCardDismissed', { id });
    noteCard(id, { dismissed: true });
  },

  subscribeToInAppMessages: () => {
    tell('subscribeToInAppMessages');
    // No message is ever shown here, so the callback goes unused and there is nothing to stop.
    return () => undefined;
  },
  requestPushPermission: async () => {
    tell('requestPushPermission');
    return (await notifications.requestPermissions()).status === 'granted';
  },
  wipe: () => {
    tell('wipe');
    // From now on `fetchCards` gives null, until `changeUser` names a student again. The listeners
    // stay registered.
    student = '';
  },
};
