/*
 * Explains the kinds of deadlines in a bottom sheet, one card for each entry of
 * deadlineExplanations. Whoever holds the ref opens it; the sheet hands its content a close
 * function, which goes on to the cross in the header. The header stands outside the scroll view,
 * so title and cross stay in place while the cards move.
 */
import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import type { Ref } from 'react';
import { Pressable, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { Sheet, type SheetHandle } from '@/design/sheets/Sheet';
import { CustomText } from '@/design/text/CustomText';
import { FontIndex } from '@/design/text/FontIndex';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { plainStyle } from '@/design/theme/plainStyle';
import { deadlineExplanations } from './deadlineExplanations';
import { RequirementCard } from './RequirementCard';

const { brand, neutrals } = lightTheme.colors;

/** What the kinds of deadlines mean. */
export function LearnMoreDeadlinesBottomSheet({ ref }: { ref?: Ref<SheetHandle> }) {
  // The inset is added to the normal spacing, so the last card can be scrolled clear of the system
  // bar: an inset of 34 means 34 more than the medium spacing. paddingBottom wins over the general
  // padding in `list`.
  const { bottom } = useSafeAreaInsets();
  return (
    <Sheet ref={ref} snapPoints={['70%']}>
      {(_data, close) => (
        <>
          <BottomSheetModalHeader title="Dates & Deadlines" onClose={close} />
          <BottomSheetScrollView
            showsVerticalScrollIndicator={false}
            contentContainerStyle={[list, { paddingBottom: bottom + lightTheme.spacing.md }]}
          >
            {deadlineExplanations.map(({ title, lines }) => (
              <RequirementCard key={title} title={title}>
                {lines.map((line) => (
                  <CustomText key={line} text={`•  ${line}`} style={text} customParsedTextStyle={highlight} />
                ))}
              </RequirementCard>
            ))}
          </BottomSheetScrollView>
        </>
      )}
    </Sheet>
  );
}

function BottomSheetModalHeader({ title, onClose }: { title: string; onClose: () => void }) {
  return (
    <View style={styles.header}>
      <NovariText type="body" size="lg" weight="bold" role="heading" color={brand.solidBlack}>
        {title}
      </NovariText>
      <Pressable role="button" aria-label="Close" hitSlop={12} onPress={onClose}>
        <IconIndex.v2.Close width={24} height={24} color={neutrals[400]} />
      </Pressable>
    </View>
  );
}

/**
 * These constants stand below the components that use them, which works because they are read only
 * at render, after the whole module has run.
 */
const { spacing } = lightTheme;
const list = plainStyle({ gap: spacing.sm, padding: spacing.sm });
const text = plainStyle({ fontFamily: FontIndex.DMSans.Regular_400, fontSize: 12, color: neutrals[600] });
/**
 * Carries nothing but the bold font; size and colour are set in `text` alone.
 */
const highlight = plainStyle({ fontFamily: FontIndex.DMSans.Bold_700 });
const styles = StyleSheet.create((theme) => ({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: theme.spacing.sm,
  },
}));
