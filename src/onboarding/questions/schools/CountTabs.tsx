/*
 * Draws a row of tabs, each with its name and count. The parent owns which one is active and gets
 * the pressed tab through `onChange`, also when it is the active one already.
 */
import { Pressable, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';

/**
 * The values are also the keys of `counts`, and the question puts them into its text for an empty
 * list, so renaming one changes what the student reads.
 */
export type SelectionTab = 'schools' | 'majors';

type Props = {
  active: SelectionTab;
  onChange: (tab: SelectionTab) => void;
  counts: Record<SelectionTab, number>;
};

/**
 * The `Record` type demands a name for each tab, and the order of the entries is the order on the
 * screen.
 */
const NAMES: Record<SelectionTab, string> = { schools: 'Schools', majors: 'Majors' };
/**
 * `Object.keys` is typed as `string[]`, hence the cast.
 */
const TABS = Object.keys(NAMES) as SelectionTab[];
const { brand, neutrals } = lightTheme.colors;

/** Schools and majors, each with how many there are. */
export function CountTabs({ active, onChange, counts }: Props) {
  return (
    <View role="tablist" style={styles.tabs}>
      {TABS.map((tab) => {
        // Decides the look and `aria-selected` together, so screen readers are told the same as
        // the eye.
        const isActive = tab === active;
        return (
          <Pressable
            key={tab}
            role="tab"
            aria-selected={isActive}
            onPress={() => onChange(tab)}
            style={[styles.tab, isActive && styles.active]}
          >
            <NovariText
              type="body"
              size="md"
              weight={isActive ? 'bold' : 'regular'}
              color={isActive ? brand.boldPurple : neutrals[500]}
              style={styles.name}
            >
              {`${NAMES[tab]} (${counts[tab]})`}
            </NovariText>
          </Pressable>
        );
      })}
    </View>
  );
}

/**
 * `flex: 1` gives the tabs equal widths, so they don't shift when a count gains a digit.
 */
const styles = StyleSheet.create(({ colors, radius, spacing }) => ({
  tabs: { flexDirection: 'row', gap: spacing.xs },
  tab: {
    flex: 1,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: spacing.xs,
    borderRadius: radius.mdlg,
    backgroundColor: colors.neutrals[50],
  },
  active: { backgroundColor: colors.brand.lightBlue },
  name: { textAlign: 'center' },
}));
