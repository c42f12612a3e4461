import { outsideAddress } from '@/platform/outsideAddress';

/** "novari://school/12", whichever of the app's builds the link was written for. */
const OWN_SCHEME = /^novari(-[a-z]+)?:\/*/i;
const SCHEME = /^[a-z][a-z0-9+.-]*:/i;

/** What an editor's link leads to: a page of this app, an address outside, or neither. */
export function readEditorLink(link: string | null | undefined): { page?: string; address?: string } {
  const text = link?.trim().replaceAll('\\', '/') ?? '';
  if (!text) return {};
  if (!OWN_SCHEME.test(text)) {
    const address = outsideAddress(text);
    if (address) return { address };
    // the router would hand "//host" and any other scheme to the system
    if (SCHEME.test(text) || text.startsWith('//')) return {};
  }
  return { page: `/${text.replace(OWN_SCHEME, '').replace(/^\/+/, '')}` };
}
