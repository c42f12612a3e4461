/*
 * Shows the net price on a card and sets it beside the total cost on a sheet. The sheet keeps one
 * piece of state, whether the student counts as in-state, and this selects which total cost is
 * shown. The net price and the classification stay the same on both sides of the switch.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { Utils } from '@/core/utils/Utils';
import { NovariTabBar } from '@/design/detail/NovariTabBar';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { getClassification } from '@/school/profile/blocks/getClassification';
import { DetailCard } from '@/school/profile/cards/DetailCard';
import { SchoolBase } from '@/school/profile/SchoolBase';
import { useSchoolData } from '@/school/profile/SchoolContext';
import { ElementSmallBodyGrey } from '@/school/tools/ElementText';
import { Bold } from './Bold';
import { CardWithSheet } from './CardWithSheet';
import { SheetBlock, SheetBlocks } from './sheetParts';

/**
 * Read once from the light theme when the module loads, so these colours don't follow a change of
 * theme.
 */
const { lightPurple, darkPurple, boldPurple } = lightTheme.colors.brand;
/**
 * The order is fixed: FinancialSheet marks index 0 as active for in-state and index 1 for out of
 * state.
 */
const TABS = [{ label: 'In-State' }, { label: 'Out of State' }];

/** What the school costs. */
export function FinancialDetails() {
  const { schoolData } = useSchoolData({ schoolDataGuaranteed: true });
  // Without a value for CONTROL the card has no badge, and getClassification isn't called for it.
  const { NET_PRICE, CONTROL } = schoolData;
  // A net price of 0 counts as missing too. The total costs then stay hidden as well, since they
  // appear only on this card's sheet.
  if (!NET_PRICE) return null;
  return (
    <CardWithSheet
      sheetTitle="Financial Details"
      card={(openSheet) => (
        <DetailCard
          wrapperTitle="Financial Details"
          variant="currency"
          metricPrefix="$"
          metricAsString={String(NET_PRICE)}
          title="Net Price"
          badgeLabel={CONTROL ? getClassification(schoolData) : undefined}
          handlePress={openSheet}
        />
      )}
    >
      <FinancialSheet />
    </CardWithSheet>
  );
}

function FinancialSheet() {
  const { CINSON, COTSON, NET_PRICE } = useSchoolData({ schoolDataGuaranteed: true }).schoolData;
  // The sheet starts on "Out of State" and so with COTSON. The first press on either tab turns
  // this to true and shows CINSON, the next one goes back.
  const [isInState, setIsInState] = useState(false);
  return (
    <SheetBlocks>
      <View style={styles.tabs}>
        {/* a switch more than tabs: any press changes sides */}
        <NovariTabBar tabs={TABS} activeIndex={isInState ? 0 : 1} onPress={() => setIsInState(!isInState)} />
      </View>
      <SheetBlock title="Financial Details">
        <View style={styles.row}>
          <Cost label="total cost" amount={isInState ? CINSON : COTSON} color={darkPurple} />
          <Cost label="net price" amount={NET_PRICE} color={boldPurple} />
          <View style={styles.classification}>
            <SchoolBase.InstitutionalClassification />
          </View>
        </View>
      </SheetBlock>
      <ElementSmallBodyGrey>
        <Bold>Total Cost</Bold> is the all-in cost to attend this school as per the U.S. government. This includes
        tuition, housing & board, etc.
      </ElementSmallBodyGrey>
      <ElementSmallBodyGrey>
        <Bold>Net Price</Bold> is the all-in cost to attend this school for all students that received any form of
        financial aid.
      </ElementSmallBodyGrey>
    </SheetBlocks>
  );
}

/**
 * An amount of 0 or undefined is turned into null before formatting, so the formatter gets either
 * null or a number other than 0.
 */
function Cost({ label, amount, color }: { label: string; amount: number | null | undefined; color: string }) {
  return (
    <View>
      <NovariText type="label" size="sm" weight="medium" color={lightPurple}>
        {label}
      </NovariText>
      <NovariText type="display" size="md" weight="medium" color={color}>
        {Utils.formatNumberToShort(amount || null)}
      </NovariText>
    </View>
  );
}

/**
 * The switch takes half the width but at least 190: in a space of 400 it is 200 wide, in one of
 * 320 it is 190 and not 160. The row may wrap, so the classification can move below the costs when
 * they don't fit side by side.
 */
const styles = StyleSheet.create(({ spacing }) => ({
  tabs: { width: '50%', minWidth: 190, alignSelf: 'center' },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    gap: spacing.xs,
  },
  classification: { paddingBottom: 10 },
}));
