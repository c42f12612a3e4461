import { router, usePathname } from 'expo-router';
import { useEffect } from 'react';
import { isPage } from '@/core/utils/isPage';
import { openLinkedPage } from '../navigation/openLinkedPage';
import { useIsNavigationReady } from '../navigation/useIsNavigationReady';
import { BlankPage } from './BlankPage';

const PLACE = /^\/(school\/\d+|institution\/[^/]+)(?=\/)/;

/** An address without a page, from an old link for example: it leads to the school that it names, or to the start. */
export function UnknownPage() {
  const isReady = useIsNavigationReady();
  const path = usePathname();

  useEffect(() => {
    if (!isReady) return;
    const [place] = PLACE.exec(path) ?? [];
    if (isPage(place)) openLinkedPage(place);
    else router.dismissTo('/');
  }, [isReady, path]);
  return <BlankPage />;
}
