import { type Href, router } from 'expo-router';

/**
 * Opens the page that a link from outside names: over the pages that are open already, or, if the link has started the
 * app, over the main pages. Back would lead nowhere otherwise.
 */
export function openLinkedPage(page: Href): void {
  // "replace" would open the main pages a second time over those that are open already
  if (router.canGoBack()) router.dismissTo(page);
  else router.replace(page, { withAnchor: true });
}
