/*
 * Runs a sign-in session through expo-web-browser and names the address it comes back to.
 */
import { openAuthSessionAsync } from 'expo-web-browser';
import type { GetReturnAddress, OpenAuthSession } from './authBrowser.types';

export { readAddressParameters } from './readAddressParameters';

export const openAuthSession: OpenAuthSession = async (address, returnAddress) => {
  const result = await openAuthSessionAsync(address, returnAddress);
  // Any result other than success, such as a dismissed browser, becomes a cancel.
  return result.type === 'success' ? { type: 'success', url: result.url } : { type: 'cancel' };
};

export const getReturnAddress: GetReturnAddress = (scheme) => `${scheme}://`;
