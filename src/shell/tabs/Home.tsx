import { router, useFocusEffect } from 'expo-router';

/** "/home" is short for the bulletin. */
export function Home() {
  useFocusEffect(openBulletin);
  return null;
}

function openBulletin(): void {
  router.dismissTo('/home/bulletin');
}
