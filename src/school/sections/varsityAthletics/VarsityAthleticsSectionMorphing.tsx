/*
 * Draws the body of the athletics card: a label for the conference, two tiles side by side and,
 * below a divider, the number of teams and a comparison with saved schools. The school comes from
 * the school context and not from props; getAthleticsFigures reads its figures, and the ranking
 * arrives ready in derivedData. Label and tiles are drawn alike in both states, while the parts
 * from the divider down get a timing that depends on isExpanded.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { ThiingsIndex } from '@/design/assets/ThiingsIndex';
import { NovariImage } from '@/design/images/NovariImage';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { getAthleticsFigures } from '@/school/android/details/schoolFigures';
import { ComparisonCard } from '@/school/cards/ComparisonCard';
import { MorphingDivider } from '@/school/cards/MorphingDivider';
import { MorphingWrapper } from '@/school/cards/MorphingWrapper';
import { useSchoolData } from '@/school/profile/SchoolContext';
import { type SectionTiming, sectionDelays } from '../SectionTiming';
import { getDivisionText } from './getDivisionText';

type Part = 'divider' | 'teamsCount' | 'comparison';

/**
 * Opening runs from top to bottom: divider at 0, teams at 50, comparison at 200. Closing runs the
 * other way: comparison at 100, teams at 200 and the divider last at 250.
 */
const TIMING: SectionTiming<Part> = {
  duration: 600,
  timing: 'linear',
  expandDelay: { divider: 0, teamsCount: 50, comparison: 200 },
  collapseDelay: { divider: 250, teamsCount: 200, comparison: 100 },
};

const { brand, neutrals } = lightTheme.colors;

/** Division, mascot and colours; in the open card how many teams there are. */
export function VarsityAthleticsSectionMorphing({ isExpanded }: { isExpanded: boolean }) {
  const { schoolData, derivedData } = useSchoolData({ schoolDataGuaranteed: true });
  const { teams, division, conference, mascot } = getAthleticsFigures(schoolData);
  // Bound once to the table and the direction, so the parts below ask only by name. What it
  // returns is spread into them as props.
  const delaysOf = sectionDelays(TIMING, isExpanded);

  // The !! turns an empty conference into false, since a bare string can't stand in a View; the
  // label then leaves no gap. The || treats an empty string like a missing value, which ?? would
  // not: an empty mascot reads N/A, and an empty hex code gives way to the fixed colour of its
  // half.
  return (
    <View style={styles.body}>
      {!!conference && (
        <View style={styles.conference}>
          <NovariText type="body" size="sm" weight="medium" color={brand.lightPurple}>
            {conference}
          </NovariText>
        </View>
      )}
      <View style={styles.tiles}>
        <Tile caption="division" value={getDivisionText(division)}>
          <NovariImage source={ThiingsIndex.stadium} contentFit="contain" style={styles.stadium} />
        </Tile>
        <Tile caption="mascot" value={mascot || 'N/A'}>
          <View style={styles.colors}>
            <View style={[styles.color, { backgroundColor: schoolData.PRIMARY_HEX_CODE || '#6b1b33' }]} />
            <View style={[styles.color, { backgroundColor: schoolData.SECONDARY_HEX_CODE || '#e3a700' }]} />
          </View>
        </Tile>
      </View>
      <MorphingDivider {...delaysOf('divider')} />
      <MorphingWrapper {...delaysOf('teamsCount')}>
        <View style={styles.teams}>
          <View>
            <NovariText type="body" size="sm" weight="regular" color={neutrals[700]}>
              Total Number of Teams
            </NovariText>
            <NovariText type="display" size="md" weight="bold" color={brand.boldPurple}>
              {teams}
            </NovariText>
          </View>
          <NovariImage source={ThiingsIndex.whistle} contentFit="contain" style={styles.whistle} />
        </View>
      </MorphingWrapper>
      <ComparisonCard
        {...delaysOf('comparison')}
        ranking={derivedData.numberOfTeamsRanking}
        descriptionTemplate="#{rank} of {total} schools you saved"
      />
    </View>
  );
}

/**
 * The picture comes first and the texts last. With the tile's fixed height and space-between, the
 * texts sit at the bottom of both tiles, although one picture is 72 high and the other 66. A long
 * value is cut after one line, so it can't push the picture out of place.
 */
const Tile = ({ caption, value, children }: { caption: string; value: string; children: ReactNode }) => (
  <View style={styles.tile}>
    {children}
    <View style={styles.tileText}>
      <NovariText type="body" size="sm" weight="regular" color={neutrals[500]}>
        {caption}
      </NovariText>
      <NovariText type="body" size="md" weight="bold" numberOfLines={1}>
        {value}
      </NovariText>
    </View>
  </View>
);

/**
 * flex 1 gives both tiles the same width, and both colours the same half of their frame. The
 * frame's overflow has to be hidden, or the square colours would stick out of its round corners.
 */
const styles = StyleSheet.create(({ colors, spacing }) => ({
  body: { paddingTop: spacing.xxs },
  conference: {
    alignSelf: 'flex-start',
    marginBottom: spacing.xxs,
    paddingHorizontal: spacing.xs,
    paddingVertical: 2,
    borderRadius: 4,
    backgroundColor: colors.neutrals[50],
  },
  tiles: { flexDirection: 'row', gap: 12 },
  tile: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 154,
    padding: 12,
    borderRadius: 20,
    backgroundColor: colors.neutrals[50],
  },
  tileText: { alignSelf: 'stretch' },
  stadium: { width: 72, height: 72 },
  colors: {
    flexDirection: 'row',
    width: 66,
    height: 66,
    borderWidth: 4,
    borderColor: colors.brand.lightBlue,
    borderRadius: 20,
    overflow: 'hidden',
  },
  color: { flex: 1 },
  teams: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: spacing.xs,
  },
  whistle: { width: 69, height: 65 },
}));
