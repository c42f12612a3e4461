import { Stack } from 'expo-router';

/**
 * The pages of one tab. A page among `pages` exists once: the tab bar brings it to the front as the student left it. Each
 * visit would otherwise lay another feed over the last one, and all of them would go on living.
 */
export function TabStack({ pages }: { pages: string[] }) {
  return (
    <Stack screenOptions={{ headerShown: false }}>
      {pages.map((page) => (
        <Stack.Screen key={page} name={page} dangerouslySingular />
      ))}
    </Stack>
  );
}
