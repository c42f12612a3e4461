/*
 * Shows the details of one scholarship in a bottom sheet: region and amount as badges, the
 * eligibility text, and a link to its page. The parent holds the ref and calls `present` with a
 * scholarship; the sheet passes that payload to the render function, which builds the content from
 * it. The component keeps no scholarship of its own, so the same instance can serve a whole list.
 */
import type { Ref } from 'react';
import { Pressable, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { StyleSheet } from 'react-native-unistyles';
import { CONTEXTUAL_TIKO_HEADER_HEIGHT } from '@/assistant/CONTEXTUAL_TIKO_HEADER_HEIGHT';
import type { Scholarship } from '@/core/cms/Scholarship';
import { openEditorLink } from '@/core/utils/openEditorLink';
import { IconIndex } from '@/design/assets/IconIndex';
import { Sheet, type SheetHandle } from '@/design/sheets/Sheet';
import { BadgeV2 } from '@/design/surfaces/BadgeV2';
import { GradientView } from '@/design/surfaces/GradientView';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { getRegionLabel, scholarshipFormatter } from './scholarshipTexts';

/**
 * Ties the payload of `present` to the type that the render function below receives. Changing one
 * means changing the other and the callers.
 */
export type ScholarshipDetailHandle = SheetHandle<{ scholarship: Scholarship }>;

const { brand, neutrals } = lightTheme.colors;
/**
 * Each colour has one stop in `LOCATIONS`, so the two arrays must keep the same length.
 */
const CLOUD = [brand.lightBlue, brand.cloud];
const LOCATIONS = [0.1865, 1];
const START = { x: 0.2, y: 0 };
const END = { x: 0.8, y: 1 };
const HANDLE = { width: 121, height: 5, backgroundColor: neutrals[300] };

/** What a scholarship asks for, and the way to its page. */
export function ScholarshipDetailModal({ ref }: { ref?: Ref<ScholarshipDetailHandle> }) {
  // The inset is known only while rendering, so it goes into the `content` style as an argument.
  const { bottom } = useSafeAreaInsets();
  return (
    <Sheet<{ scholarship: Scholarship }>
      ref={ref}
      accessibilityLabel="Scholarship"
      topInset={CONTEXTUAL_TIKO_HEADER_HEIGHT + lightTheme.spacing.sm}
      handleIndicatorStyle={HANDLE}
    >
      {({ scholarship: { attributes } }) => {
        // Eligibility text and link may be missing. A null or empty value leaves its block out,
        // and the divider goes together with the link, so no line is left hanging at the end.
        const { name, amount_min, amount_max, eligibility_description, link } = attributes;
        // `void` marks the promise of `openEditorLink` as deliberately not awaited. The pressed
        // style is `false` while nothing is pressed, which React Native ignores in styles.
        return (
          <View style={styles.content(bottom)}>
            <View style={styles.badges}>
              <BadgeV2 color="gray" size="md" IconLeading={IconIndex.Location} label={getRegionLabel(attributes)} />
              <BadgeV2
                color="green"
                size="md"
                IconLeading={IconIndex.v2.Dollar}
                label={scholarshipFormatter.formatAmount(amount_min, amount_max)}
              />
            </View>
            {eligibility_description ? (
              <NovariText type="body" size="md" weight="regular" color={neutrals[900]}>
                {eligibility_description}
              </NovariText>
            ) : null}
            {link ? (
              <>
                <View style={styles.divider} />
                <Pressable
                  role="link"
                  onPress={() => void openEditorLink(link)}
                  style={({ pressed }) => pressed && styles.pressed}
                >
                  <GradientView colors={CLOUD} locations={LOCATIONS} start={START} end={END} style={styles.link}>
                    <View style={styles.linkTexts}>
                      <NovariText type="body" size="md" weight="bold" color={brand.boldPurple}>
                        {name}
                      </NovariText>
                      <NovariText type="body" size="sm" weight="regular" color={neutrals[500]}>
                        View scholarship details
                      </NovariText>
                    </View>
                    <IconIndex.v2.ArrowUpRight width={19} height={19} color={brand.lightPurple} />
                  </GradientView>
                </Pressable>
              </>
            ) : null}
          </View>
        );
      }}
    </Sheet>
  );
}

const styles = StyleSheet.create(({ colors, radius, spacing }) => ({
  // At least 84 below the content, and more where the system inset is larger than 42: an inset of
  // 34 gives 42 + 42 = 84, one of 48 gives 48 + 42 = 90.
  content: (bottomInset: number) => ({
    gap: spacing.sm,
    paddingTop: spacing.xs,
    paddingHorizontal: spacing.sm,
    paddingBottom: Math.max(bottomInset, 42) + 42,
  }),
  badges: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: spacing.xs },
  divider: { height: 1, backgroundColor: colors.neutrals[200] },
  pressed: { opacity: 0.8 },
  link: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
    padding: spacing.sm,
    borderRadius: radius.lg,
  },
  linkTexts: { flex: 1 },
}));
