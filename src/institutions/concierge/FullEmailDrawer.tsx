/*
 * Shows the whole letter in a sheet with a heading and a close button. The parent opens it through
 * the ref, which is passed straight on to the sheet, and supplies the text as a prop.
 */
import type { Ref } from 'react';
import { Pressable, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { Sheet, type SheetHandle } from '@/design/sheets/Sheet';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';

const { brand, neutrals } = lightTheme.colors;

/** A letter in full. */
export function FullEmailDrawer({ ref, email }: { ref: Ref<SheetHandle>; email: string }) {
  // Keeps the text clear of the system bar at the bottom: an inset of 34 gives a padding of 58,
  // and no inset still gives 24.
  const { bottom } = useSafeAreaInsets();
  // The sheet hands its children a data value and a close function. The data is ignored because
  // the letter arrives as a prop; the close button needs the function.
  return (
    <Sheet ref={ref}>
      {(_data, close) => (
        <View style={[styles.content, { paddingBottom: bottom + 24 }]}>
          <View style={styles.header}>
            <NovariText type="body" size="lg" weight="bold" color={brand.solidBlack} role="heading">
              Full message
            </NovariText>
            <Pressable role="button" aria-label="Close" hitSlop={12} onPress={close}>
              <IconIndex.v2.Close color={neutrals[400]} width={22} height={22} />
            </Pressable>
          </View>
          <NovariText type="body" size="md" weight="regular" color={neutrals[600]}>
            {email}
          </NovariText>
        </View>
      )}
    </Sheet>
  );
}

const styles = StyleSheet.create(({ spacing }) => ({
  content: { gap: spacing.sm, paddingTop: spacing.xs, paddingHorizontal: spacing.sm },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
}));
