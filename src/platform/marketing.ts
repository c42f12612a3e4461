/*
 * Connects the app's marketing interface to the Braze SDK on a phone. Most calls go straight
 * through; the others turn a value into the form the SDK takes, turn a subscription into a
 * function that ends it, or bring several SDK calls into the right order. Permission for
 * notifications is asked through `notifications`, which can report the answer.
 */
import Braze from '@braze/react-native-sdk';
import type { Marketing, MarketingCallback } from './marketing.types';
import { notifications } from './notifications';

/** The SDK asks for a callback that it hands an object or nothing; without one it prints each answer. */
const answer = (callback?: MarketingCallback) => (error?: object, result?: boolean) => callback?.(error, result);

export const marketing: Marketing = {
  init: ({ apiKey, endpoint }) => Braze.initialize(apiKey, endpoint),
  changeUser: (id) => Braze.changeUser(id),
  setEmail: (email) => Braze.setEmail(email),
  setPhoneNumber: (phone) => Braze.setPhoneNumber(phone),
  setFirstName: (name) => Braze.setFirstName(name),
  setLastName: (name) => Braze.setLastName(name),
  setCountry: (country) => Braze.setCountry(country),
  setDateOfBirth: (day) => {
    // "2001-02-03" becomes 2001, 2 and 3, with months counted from 1.
    const [year, month, date] = day.split('-').map(Number);
    // A missing part is undefined and an unreadable one NaN; both are falsy, as is 0, so such a
    // day is never sent.
    if (year && month && date) Braze.setDateOfBirth(year, month as Parameters<typeof Braze.setDateOfBirth>[1], date);
  },
  // `false` has an object replace the stored one instead of being merged into it.
  setCustomUserAttribute: (key, value) => Braze.setCustomUserAttribute(key, value, false, answer()),
  addToSubscriptionGroup: (id, callback) => Braze.addToSubscriptionGroup(id, answer(callback)),
  removeFromSubscriptionGroup: (id, callback) => Braze.removeFromSubscriptionGroup(id, answer(callback)),
  logCustomEvent: (name, properties) => Braze.logCustomEvent(name, properties),

  getContentCards: () => Braze.getContentCards(),
  requestContentCardsRefresh: () => Braze.requestContentCardsRefresh(),
  onContentCardsUpdated: (callback) => {
    const subscription = Braze.addListener(Braze.Events.CONTENT_CARDS_UPDATED, ({ cards }) => callback(cards));
    return () => subscription.remove();
  },
  logContentCardImpression: (id) => Braze.logContentCardImpression(id),
  logContentCardClicked: (id) => Braze.logContentCardClicked(id),
  logContentCardDismissed: (id) => Braze.logContentCardDismissed(id),

  subscribeToInAppMessages: (callback) => {
    // `true` leaves showing the message to the SDK's own interface; the callback only hears of it.
    const subscription = Braze.subscribeToInAppMessage(true, ({ inAppMessage }) => callback?.(inAppMessage));
    return () => subscription?.remove();
  },
  requestPushPermission: async () => {
    // the SDK asks, but tells nobody what the answer was
    const { status } = await notifications.requestPermissions();
    // This comes after the awaited question, so the system's answer is already settled when the
    // SDK asks.
    Braze.requestPushPermission({ alert: true, sound: true, badge: true, provisional: false });
    return status === 'granted';
  },
  wipe: () => {
    // The order matters: enabling first would be undone by the wipe, and later calls would do
    // nothing.
    Braze.wipeData();
    // wiping also switches the service off
    Braze.enableSDK();
  },
};
