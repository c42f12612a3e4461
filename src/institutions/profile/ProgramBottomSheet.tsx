/*
 * Shows a single program in a bottom sheet: name, picture, description, link to the application,
 * overview badges and cost. The parent holds the ref and presents a program through it; `Sheet`
 * then passes that program, along with a way to close, to the render function below. Picture,
 * description and link are left out when the program lacks them, while the overview and cost cards
 * are rendered for each program.
 */
import type { Ref } from 'react';
import { Pressable, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { NovariBannerButton } from '@/design/detail/NovariBannerButton';
import { NovariImageCloudinary } from '@/design/images/NovariImageCloudinary';
import { Sheet, type SheetHandle } from '@/design/sheets/Sheet';
import { BadgeV2 } from '@/design/surfaces/BadgeV2';
import { CloudGradient } from '@/design/surfaces/CloudGradient';
import { shadowStyle } from '@/design/surfaces/shadowStyle';
import { FontIndex } from '@/design/text/FontIndex';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { openInAppBrowser } from '@/platform/openAddress';
import type { EmergingPathwayProgram } from '@/services/entities/EmergingPathwayPayload';
import { EmergingPathwayBadgesCard } from '../cards/BadgesCard';
import { costOf } from '../cards/providerTexts';
import { programOverview } from './programOverview';

type Program = EmergingPathwayProgram;
const { neutrals } = lightTheme.colors;

/** One program in full. It opens on the program that it is presented with. */
export function ProgramBottomSheet({ ref }: { ref: Ref<SheetHandle<Program>> }) {
  // Limits the sheet to nine tenths of the window, so 720 in a window of 800, which leaves a strip
  // of the page in sight above it.
  const { height } = useWindowDimensions();
  // The safe area is added to the sheet's own 8 points of padding: an inset of 34 makes 42, and a
  // device without one still gets 8.
  const { bottom } = useSafeAreaInsets();

  // The content is a function because the program is not known when the sheet is mounted. Whatever
  // depends on the program has to be read inside it.
  return (
    <Sheet<Program> ref={ref} maxDynamicContentSize={0.9 * height}>
      {(program, close) => (
        <View style={[styles.content, { paddingBottom: bottom + 8 }]}>
          <View style={styles.header}>
            <NovariText type="body" size="lg" weight="bold" role="heading" style={styles.name}>
              {program.name}
            </NovariText>
            <Pressable role="button" aria-label="Close" hitSlop={12} onPress={close}>
              <IconIndex.v2.Close color={neutrals[400]} width={24} height={24} />
            </Pressable>
          </View>
          {program.images?.[0]?.url ? (
            <NovariImageCloudinary uri={program.images[0].url} contentFit="cover" style={styles.picture} />
          ) : null}
          {program.description ? (
            <NovariText type="body" size="sm" weight="regular" color={neutrals[600]}>
              {program.description}
            </NovariText>
          ) : null}
          {program.application_url ? (
            <NovariBannerButton
              Icon={IconIndex.v2.FileCheck}
              title="Application Details"
              onPress={() => void openInAppBrowser(program.application_url)}
            />
          ) : null}
          <ProgramBottomSheetProgramOverview program={program} />
          <ProgramBottomSheetProgramCost program={program} />
        </View>
      )}
    </Sheet>
  );
}

/**
 * The choice and order of the badges lie in `programOverview`; this just gives them a title.
 */
const ProgramBottomSheetProgramOverview = ({ program }: { program: Program }) => (
  <EmergingPathwayBadgesCard title="Program overview" data={programOverview(program)} />
);

/**
 * The price stands in a tile on the left, with the ways to pay as badges beside it. With no
 * options the right side stays empty and the tile keeps its place.
 */
function ProgramBottomSheetProgramCost({ program }: { program: Program }) {
  // Finance options come before payment options, and a missing list counts as empty. Repeats are
  // kept, so the text alone would not do as a key: "Loans" in both lists becomes `Loans-0` and
  // `Loans-1`.
  const options = [...(program.finance_options ?? []), ...(program.payment_options ?? [])];
  return (
    <View style={styles.card}>
      <NovariText type="body" size="md" weight="medium">
        Cost
      </NovariText>
      <View style={styles.cost}>
        <CloudGradient style={styles.tile}>
          <NovariText type="body" numberOfLines={1} adjustsFontSizeToFit style={styles.price}>
            {costOf(program)}
          </NovariText>
        </CloudGradient>
        <View style={styles.options}>
          {options.map((option, index) => (
            <BadgeV2
              // biome-ignore lint/suspicious/noArrayIndexKey: a program may say the same twice
              key={`${option}-${index}`}
              label={option}
              color="gray"
              size="sm"
              IconLeading={IconIndex.v2.Wallet04}
            />
          ))}
        </View>
      </View>
    </View>
  );
}

/**
 * `name` may shrink, so a long one wraps instead of pushing the close button out of the row.
 * `aspectRatio` makes the picture a square as wide as the content. The price starts at 25 and is
 * scaled down to fit one line of the 90 wide tile, less its padding; `options` takes the width
 * that remains.
 */
const styles = StyleSheet.create(({ colors, radius, spacing }) => ({
  content: { gap: spacing.sm, paddingTop: spacing.sm, paddingHorizontal: 1.3 * spacing.sm },
  header: { flexDirection: 'row', justifyContent: 'space-between', gap: spacing.sm },
  name: { flexShrink: 1 },
  picture: { width: '100%', aspectRatio: 1, borderRadius: radius.mdlg },
  card: {
    ...shadowStyle,
    gap: spacing.xs,
    padding: spacing.sm,
    borderRadius: radius.mdlg,
    backgroundColor: colors.brand.white,
  },
  cost: { flexDirection: 'row', gap: 12 },
  tile: {
    width: 90,
    height: 90,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: spacing.xs,
    borderRadius: radius.xl,
  },
  price: { fontFamily: FontIndex.DMSans.Bold_700, fontSize: 25, color: colors.brand.solidBlack },
  options: { flex: 1, gap: spacing.xs },
}));
