/*
 * Draws a sheet with a title, a close button and whatever content the caller gives, and hands the
 * caller's ref on to the sheet. The school is read where this component stands and provided again
 * inside the sheet, so that blocks among the `children` can call useSchoolData there.
 */
import { type ReactNode, type Ref, useContext } from 'react';
import { Pressable, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { Sheet, type SheetHandle } from '@/design/sheets/Sheet';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { SchoolContext } from './SchoolContext';

type Props = { ref?: Ref<SheetHandle>; title: string; children: ReactNode };

/** More about one fact of a school. The sheet lies outside of the school's pages, so its content gets the school again. */
export function SchoolBottomSheetModal({ ref, title, children }: Props) {
  // Read directly and not through useSchoolData, which would throw without a school. Here the
  // value may be undefined, and then only content that asks for the school fails.
  const school = useContext(SchoolContext);
  const { bottom } = useSafeAreaInsets();
  return (
    <Sheet ref={ref}>
      {(_data, close) => (
        <SchoolContext value={school}>
          <View style={styles.content(bottom)}>
            <View style={styles.header}>
              <NovariText type="body" size="lg" weight="bold" role="heading" style={styles.title}>
                {title}
              </NovariText>
              <Pressable role="button" aria-label="Close" hitSlop={12} onPress={close}>
                <IconIndex.X color={lightTheme.colors.neutrals[400]} />
              </Pressable>
            </View>
            {children}
          </View>
        </SchoolContext>
      )}
    </Sheet>
  );
}

const styles = StyleSheet.create(({ spacing }) => ({
  // The larger of the two paddings counts, not their sum: with a spacing of 12, an inset of 34
  // gives 34 and an inset of 0 gives 12.
  content: (bottomInset: number) => ({
    padding: spacing.sm,
    paddingBottom: Math.max(bottomInset, spacing.sm),
    gap: spacing.md,
  }),
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: spacing.sm },
  title: { flexShrink: 1 },
}));
