import type { Href } from 'expo-router';

/** Whether an address that nobody checked, as from a link, leads to a page of this app. An unknown one leads to its start. */
export const isPage = (address: string | undefined): address is Extract<Href, string> =>
  /^\/(?!\/)/.test(address ?? '');
