/*
 * Shows a career's starting salary as a row of dollar signs, and its outlook as up to two badges.
 * The payload's growth words are looked up in two maps that hold text, colour and icon, so a new
 * word needs an entry there to be shown. The panel itself appears for any career, even one without
 * figures.
 */
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { type Icon, IconIndex } from '@/design/assets/IconIndex';
import { type BadgeTextProps, BadgeV2 } from '@/design/surfaces/BadgeV2';
import { FontIndex } from '@/design/text/FontIndex';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { PicturePanel } from '../base/FittingColumn';
import { usePromptData } from '../PromptContext';
import { readCareerPayload } from './CareerPayload';
import { getWageScale } from './wageScale';

/**
 * Taken at load, because the maps below are built from them once.
 */
const { brand, neutrals, success, warning, error } = lightTheme.colors;
const { ArrowUp, ArrowUpRight, ArrowRight, ArrowDownRight } = IconIndex.v2;

/**
 * Colour and isBold style the badge's text; without isBold its font stays as BadgeV2 sets it.
 */
type Growth = { text: string; color: string; isBold?: true; Icon: Icon };

/**
 * The keys have to match the payload exactly, case and spaces included. They are typed unknown so
 * that a null or missing value can be looked up too, and simply finds nothing. Medium and small
 * growth share text and arrow and differ only in colour.
 */
const industryGrowth = new Map<unknown, Growth>([
  ['high growth', { text: 'Job market surge', color: success[500], isBold: true, Icon: ArrowUp }],
  ['medium growth', { text: 'Job market growth', color: success[500], Icon: ArrowUpRight }],
  ['small growth', { text: 'Job market growth', color: warning[500], Icon: ArrowUpRight }],
  ['no future change', { text: 'Job market steady', color: neutrals[600], Icon: ArrowRight }],
  ['future decline', { text: 'Job market decline', color: error[900], Icon: ArrowDownRight }],
]);

/**
 * These keys are shorter than those above, so the maps can't stand in for each other. Low growth
 * has a level arrow, not a falling one: wages still grow.
 */
const wageGrowth = new Map<unknown, Growth>([
  ['high', { text: 'High wage growth', color: success[500], isBold: true, Icon: ArrowUp }],
  ['standard', { text: 'Standard wage growth', color: neutrals[600], Icon: ArrowUpRight }],
  ['low', { text: 'Low wage growth', color: error[900], Icon: ArrowRight }],
]);

/** What a career pays, and where that is going. */
export function Earnings() {
  const { industry_growth, wage_growth } = readCareerPayload(usePromptData().prompt);
  return (
    <PicturePanel style={styles.panel}>
      <NovariText type="body" size="sm" weight="bold" color={brand.solidBlack}>
        Earnings
      </NovariText>
      <View style={styles.badges}>
        <BadgeV2 color="gray" size="md" label={StartingSalary} />
        <GrowthBadge growth={industryGrowth.get(industry_growth)} />
        <GrowthBadge growth={wageGrowth.get(wage_growth)} />
      </View>
    </PicturePanel>
  );
}

/**
 * Passed to BadgeV2 as the label itself, not as an element. The badge supplies its text props,
 * which are spread on both texts so that they look like any other label.
 */
function StartingSalary({ novariTextProps }: { novariTextProps: BadgeTextProps }) {
  const { wage_score } = readCareerPayload(usePromptData().prompt);
  // A score of 3 gives "$$$" and a paler "$$", read aloud as "3 of 5". Without a score all five
  // signs are pale.
  const { filled, faded } = getWageScale(wage_score);
  return (
    <NovariText {...novariTextProps} aria-label={`Starting salary: ${filled.length} of 5`}>
      {filled}
      <NovariText {...novariTextProps} style={[novariTextProps.style, { color: neutrals[300] }]}>
        {faded}
      </NovariText>
      {' Starting salary'}
    </NovariText>
  );
}

function GrowthBadge({ growth }: { growth: Growth | undefined }) {
  // Reached for a missing field as well as for a word the map doesn't hold.
  if (!growth) return null;
  const { text, color, isBold, Icon } = growth;
  return (
    <BadgeV2
      color="gray"
      size="md"
      label={text}
      IconLeading={Icon}
      textStyle={{ color, ...(isBold && { fontFamily: FontIndex.DMSans.Bold_700 }) }}
    />
  );
}

/**
 * At least half the screen wide; flex-start keeps the panel from stretching across the card.
 */
const styles = StyleSheet.create(({ spacing }, { screen }) => ({
  panel: { minWidth: screen.width / 2, alignSelf: 'flex-start' },
  badges: { gap: spacing.xxs },
}));
