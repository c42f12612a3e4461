/** Takes the place of the router's own list of all pages, which is nobody's business. */
export function Sitemap() {
  return null;
}
