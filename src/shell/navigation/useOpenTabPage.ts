import { type Href, router, useNavigation } from 'expo-router';

/**
 * Leads from a page over the tabs to one of theirs. With `dismissTo` that one would take, in a browser, the place of the
 * page below, and Back would pass over the tab that the student came from.
 */
export function useOpenTabPage(): (page: Href) => void {
  const navigation = useNavigation();
  return (page) => {
    navigation.dispatch({ type: 'POP_TO', payload: { name: '(tabs)' } });
    router.navigate(page);
  };
}
