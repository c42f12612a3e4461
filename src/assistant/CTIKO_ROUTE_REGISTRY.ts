/** Where Tiko's header offers a way back, and where it stays away. "[id]" stands for any one segment. */
export const CTIKO_ROUTE_REGISTRY = {
  backChevronRoutes: [
    '/application/essay-detail/[essay_type]/[essay_id_for_type]',
    '/schools/my-apps/all-applications',
    '/schools/my-apps/resources',
    '/schools/my-list',
    '/schools/application/essay-list',
    '/schools/application/note-list',
    '/explore/scholarship-collection/[documentId]',
  ],
  headerHiddenRoutes: [
    '/home',
    '/schools/list',
    '/search',
    '/settings',
    '/application/[id]/essay-prompts',
    '/application/essay-prompts/[type]',
  ],
};

type Path = string | null | undefined;

export function shouldShowBackChevron(path: Path): boolean {
  return CTIKO_ROUTE_REGISTRY.backChevronRoutes.some((route) => isRoute(route, path));
}

/** Hidden routes hide what lies below them too. */
export function shouldShowHeader(path: Path): boolean {
  if (!path) return false;
  return !CTIKO_ROUTE_REGISTRY.headerHiddenRoutes.some((route) => isRoute(route, path) || path.startsWith(`${route}/`));
}

function isRoute(route: string, path: Path): boolean {
  const pattern = route.replace(/\[\w+\]/g, '[^/]+');
  return new RegExp(`^${pattern}/?$`).test(path ?? '');
}
