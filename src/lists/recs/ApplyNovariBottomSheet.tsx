/*
 * Asks the student to save a school before applying to it. The parent opens the sheet through its
 * ref with a recommendation, which the sheet passes to its render function and on to `onSave` at
 * the press. The sheet stores nothing itself: the parent does the write and reports it back as
 * `isLoading`.
 */
import type { Ref } from 'react';
import { Pressable, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { NovariButton } from '@/design/buttons/NovariButton';
import { Sheet, SheetFoot, type SheetHandle } from '@/design/sheets/Sheet';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import type { RecsEntity } from '@/services/entities/RecsEntity';

const { brand, neutrals } = lightTheme.colors;
/**
 * The type argument is what `present` takes, so the sheet can't be opened without a recommendation
 * to name.
 */
export type ApplyNovariHandle = SheetHandle<RecsEntity>;

type Props = {
  ref?: Ref<ApplyNovariHandle>;
  onSave: (rec: RecsEntity) => void;
  /** A save is still under way: the sheet waits for it. */
  isLoading?: boolean;
};

/** One can apply through Novari only to a school on one's list. */
export function ApplyNovariBottomSheet({ ref, onSave, isLoading = false }: Props) {
  // `isLoading` has to block each way out and the save button alike: drag, backdrop, the close
  // button and a second press on "Save school".
  return (
    <Sheet<RecsEntity> ref={ref} closeOnDrag={!isLoading} closeOnBackdropPress={!isLoading}>
      {(rec, close) => (
        <View style={styles.content}>
          <Pressable
            role="button"
            aria-label="Close"
            disabled={isLoading}
            hitSlop={12}
            onPress={close}
            style={styles.close}
          >
            <IconIndex.v2.Close width={24} height={24} color={neutrals[400]} />
          </Pressable>
          <View style={styles.lock}>
            <IconIndex.v2.Lock width={50} height={50} color={brand.boldPurple} />
          </View>
          <NovariText type="body" size="xl" weight="bold" role="heading" style={styles.title}>
            {`Save ${rec.short_name} to access this feature`}
          </NovariText>
          <SheetFoot>
            <NovariButton
              type="primary"
              size="xl"
              title="Save school"
              IconLeading={IconIndex.v2.Bookmark}
              disabled={isLoading}
              onPress={() => {
                // The save is started but not awaited, and the sheet closes in the same press. A
                // failure therefore has to be handled by the parent, as the sheet is no longer
                // there to show it.
                onSave(rec);
                close();
              }}
            />
          </SheetFoot>
        </View>
      )}
    </Sheet>
  );
}

const styles = StyleSheet.create(({ colors, radius, spacing }) => ({
  content: { alignItems: 'center', gap: spacing.md, paddingHorizontal: spacing.sm },
  close: { alignSelf: 'flex-end' },
  lock: {
    width: 90,
    height: 90,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors.neutrals[300],
    borderRadius: radius.full,
    backgroundColor: colors.brand.lightBlue,
  },
  title: { textAlign: 'center' },
}));
