import { router } from 'expo-router';
import { openInAppBrowser } from '@/platform/openAddress';
import { isPage } from './isPage';
import { readEditorLink } from './readEditorLink';

/** The pages with the tab bar. */
const TAB_PAGE = /^\/(home|explore|schools|my-profile)(?=[/?#]|$)/;

/**
 * Opens what an editor has entered as a link: a page of the app by its path or by the app's own scheme, a web page over
 * the app, an e-mail address or a telephone number in the app for it. Anything else opens nothing, and gives false.
 * `isOverTabs` says that the link stands on a full-screen page: without it, a page of the tabs would get a second tab bar
 * over the first.
 */
export async function openEditorLink(link: string | null | undefined, { isOverTabs = false } = {}): Promise<boolean> {
  const { page, address } = readEditorLink(link);
  if (!isPage(page)) return openInAppBrowser(address);
  if (isOverTabs && TAB_PAGE.test(page)) router.dismissTo(page);
  else router.navigate(page);
  return true;
}
