/*
 * Tells the student that there are no schools and offers two ways on: the search, or the discover
 * feed. The picture and the first button share one handler and lead to the same page. The feed is
 * opened through useOpenTabPage, as this content can also stand on a page that lies over the tabs.
 */
import { useRouter } from 'expo-router';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { ThiingsIndex } from '@/design/assets/ThiingsIndex';
import { NovariButton } from '@/design/buttons/NovariButton';
import { PressToScale } from '@/design/buttons/PressToScale';
import { NovariImage } from '@/design/images/NovariImage';
import { NovariText } from '@/design/text/NovariText';
import { useOpenTabPage } from '@/shell/navigation/useOpenTabPage';

/** Where a list of the student's schools has none: the ways to find some. */
export function SchoolListEmptyState() {
  const router = useRouter();
  const openTabPage = useOpenTabPage();
  // Uses the router directly, unlike the way to the feed. Shared by picture and button, so a
  // change of route here reaches both.
  const search = () => router.navigate('/search');
  return (
    <View style={styles.content}>
      <NovariText type="body" size="lg" weight="bold" role="heading">
        No schools found
      </NovariText>
      <NovariText type="body" size="md" weight="regular" style={styles.centered}>
        Try searching for schools or scrolling in the discover feed.
      </NovariText>
      <PressToScale aria-label="Search" onPress={search}>
        <NovariImage source={ThiingsIndex.magnifyingGlass} contentFit="contain" style={styles.picture} />
      </PressToScale>
      <View style={styles.buttons}>
        <NovariButton
          type="primary"
          size="xl"
          title="Search for schools"
          IconLeading={IconIndex.v2.Search}
          onPress={search}
        />
        <NovariButton
          type="primary"
          size="xl"
          title="Go to Discover"
          IconLeading={IconIndex.v2.Hand}
          // also from the page over the tabs, which must not stay in front
          onPress={() => openTabPage('/explore/swipes')}
        />
      </View>
    </View>
  );
}

/**
 * The content centres its children, which would shrink the buttons to the width of their titles;
 * alignSelf stretch gives their box the full width again. The text needs textAlign besides,
 * because centring the box does not centre its wrapped lines.
 */
const styles = StyleSheet.create(({ spacing }) => ({
  content: { alignItems: 'center', gap: spacing.sm },
  centered: { textAlign: 'center' },
  picture: { width: 140, height: 140 },
  buttons: { alignSelf: 'stretch', gap: spacing.xs },
}));
