/*
 * Lists checklists in a sheet and reports the id of the one that is pressed. The parent holds the
 * sheet's handle through the ref and supplies the map of ids to titles. The sheet keeps no choice
 * of its own, so each row is drawn as an unticked radio button, and a press closes the sheet
 * before the id goes to the parent.
 */
import type { Ref } from 'react';
import { Pressable, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { Sheet, type SheetHandle } from '@/design/sheets/Sheet';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { toShortTitle } from './taskFilters';

/**
 * Read once from the light theme when the module loads, so the rows don't follow a change of
 * theme.
 */
const grey = lightTheme.colors.neutrals[500];

type Props = {
  ref?: Ref<SheetHandle>;
  /** Id and title */
  checkLists: Map<string, string>;
  /**
   * Gets the key of the map, not the shortened title on screen, so two titles that look alike
   * can't be mixed up.
   */
  onCheckListSelected: (checklistId: string) => void;
};

export function MyTasksChecklistSheet({ ref, checkLists, onCheckListSelected }: Props) {
  // The list's lower padding is the larger of this inset and the md spacing: with an inset of 0,
  // md still keeps the last row off the edge.
  const { bottom } = useSafeAreaInsets();
  return (
    <Sheet ref={ref}>
      {(_data, close) => (
        <View style={[styles.content, { paddingBottom: Math.max(bottom, lightTheme.spacing.md) }]}>
          <NovariText type="body" size="lg" weight="bold" role="heading">
            Select Checklist
          </NovariText>
          {[...checkLists].map(([id, title]) => (
            <Pressable
              key={id}
              role="radio"
              aria-checked={false}
              onPress={() => {
                close();
                onCheckListSelected(id);
              }}
              style={styles.row}
            >
              <IconIndex.RadioInactive color={grey} />
              <NovariText
                type="body"
                size="md"
                weight="medium"
                color={grey}
                numberOfLines={1}
                adjustsFontSizeToFit
                style={styles.fill}
              >
                {toShortTitle(title)}
              </NovariText>
            </Pressable>
          ))}
        </View>
      )}
    </Sheet>
  );
}

const styles = StyleSheet.create(({ spacing }) => ({
  fill: { flex: 1 },
  content: { gap: spacing.xs, paddingHorizontal: spacing.sm },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs, minHeight: 44 },
}));
