import type { GetReturnAddress, OpenAuthSession } from './authBrowser.types';

export { readAddressParameters } from './readAddressParameters';

/** Where the window stands, or nothing while it shows a page of someone else. */
function readAddress(popup: Window): string | undefined {
  try {
    return popup.location.href;
  } catch {
    return undefined;
  }
}

export const openAuthSession: OpenAuthSession = (address, returnAddress) => {
  const popup = window.open(address, 'novari-sign-in', 'popup,width=420,height=720');
  if (!popup) return Promise.reject(new Error('Your browser blocked the sign-in window. Allow it and try again.'));

  return new Promise((resolve) => {
    const timer = setInterval(() => {
      if (popup.closed) {
        clearInterval(timer);
        resolve({ type: 'cancel' });
        return;
      }
      const url = readAddress(popup);
      if (!url?.startsWith(returnAddress)) return;
      clearInterval(timer);
      popup.close();
      resolve({ type: 'success', url });
    }, 50);
  });
};

/** Only its address matters: the window closes as soon as it gets there. */
export const getReturnAddress: GetReturnAddress = () => `${window.location.origin}/signed-in`;
