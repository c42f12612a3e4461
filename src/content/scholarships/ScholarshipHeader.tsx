/*
 * Draws the picture, title and tab buttons at the top of the scholarships screen. It holds no
 * state: the selected tab comes in as a prop and a press goes out through the setter, so the
 * parent decides what is shown below.
 */
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { ThiingsIndex } from '@/design/assets/ThiingsIndex';
import { NovariButton } from '@/design/buttons/NovariButton';
import { NovariImage } from '@/design/images/NovariImage';
import { NovariText } from '@/design/text/NovariText';

export type ScholarshipTab = 'collections' | 'saved';

/**
 * The order here is the order on the screen. `tab` is also the React key, so it has to be unique.
 */
const tabs: readonly { tab: ScholarshipTab; title: string }[] = [
  { tab: 'collections', title: 'Collections' },
  { tab: 'saved', title: 'Saved Scholarships' },
];

type Props = { selectedTab: ScholarshipTab; setSelectedTab: (tab: ScholarshipTab) => void };

export function ScholarshipHeader({ selectedTab, setSelectedTab }: Props) {
  return (
    <View style={styles.header}>
      <NovariImage source={ThiingsIndex.moneyBag} contentFit="contain" style={styles.picture} />
      <NovariText type="body" size="xl" weight="bold" role="heading">
        Scholarships
      </NovariText>
      <NovariText type="body" size="smmd" weight="regular" style={styles.subtitle}>
        Explore scholarships grouped by location, themes, and interests. Save them to apply later!
      </NovariText>
      <View role="tablist" style={styles.tabs}>
        {tabs.map(({ tab, title }) => {
          // One comparison drives both the look and `aria-selected`, so what is seen and what a
          // screen reader says can't drift apart.
          const isSelected = tab === selectedTab;
          return (
            <NovariButton
              key={tab}
              role="tab"
              aria-selected={isSelected}
              type={isSelected ? 'primary' : 'secondary'}
              color={isSelected ? undefined : 'gray'}
              size="lg"
              title={title}
              onPress={() => setSelectedTab(tab)}
              containerStyle={styles.tab}
            />
          );
        })}
      </View>
    </View>
  );
}

/**
 * `flexShrink` on the tabs lets them give way on a narrow screen, where two titles side by side
 * may not fit.
 */
const styles = StyleSheet.create(({ spacing }) => ({
  header: { alignItems: 'center', gap: spacing.xxs },
  picture: { width: 90, height: 90 },
  subtitle: { textAlign: 'center' },
  tabs: { flexDirection: 'row', justifyContent: 'center', gap: spacing.xs, marginTop: spacing.xs },
  tab: { flexShrink: 1 },
}));
