import { type Href, router } from 'expo-router';
import { openInAppBrowser } from '@/platform/openAddress';
import { isPage } from './isPage';
import { readEditorLink } from './readEditorLink';

/** The pages with the tab bar. */
const TAB_PAGE = /^\/(home|explore|schools|my-profile)(?=[/?#]|$)/;

/**
 * Opens what an editor has entered as a link: a page of the app by its path or by the app's own scheme, a web page over
 * the app, an e-mail address or a telephone number in the app for it. Anything else opens nothing, and gives false.
 * A full-screen page gives its `openTabPage`: without it, a page of the tabs would get a second tab bar over the first.
 */
export async function openEditorLink(
  link: string | null | undefined,
  { openTabPage }: { openTabPage?: (page: Href) => void } = {},
): Promise<boolean> {
  const { page, address } = readEditorLink(link);
  if (!isPage(page)) return openInAppBrowser(address);
  if (openTabPage && TAB_PAGE.test(page)) openTabPage(page);
  else router.navigate(page);
  return true;
}
