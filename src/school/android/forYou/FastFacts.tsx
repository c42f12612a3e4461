import { type StyleProp, View, type ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { NovariText } from '@/design/text/NovariText';
import { SchoolSizeBadgeV2 } from '@/school/profile/cards/SchoolSizeBadgeV2';
import { SchoolBase } from '@/school/profile/SchoolBase';
import { useSchoolData } from '@/school/profile/SchoolContext';
import { MatchCardV2Selectivity, MatchCardV2TestingPolicy } from './MatchBadges';

/** The school in five badges. */
export function FastFacts({ containerStyle }: { containerStyle?: StyleProp<ViewStyle> }) {
  const { schoolData } = useSchoolData({ schoolDataGuaranteed: true });
  return (
    <View style={[styles.column, containerStyle]}>
      <NovariText type="body" size="md" weight="medium" role="heading">
        Fast Facts
      </NovariText>
      <View style={styles.rows}>
        <View style={styles.row}>
          <SchoolBase.CampusSetting />
          <SchoolBase.InstitutionalClassification />
          <SchoolSizeBadgeV2 students={schoolData.EN_TOT_FT_UG_N} size="md" />
        </View>
        <View style={styles.row}>
          <MatchCardV2TestingPolicy
            testingBlind={schoolData.TEST_BLIND === 'X'}
            testingOptional={schoolData.FAIRTEST_OPTIONAL === 'X'}
          />
          <MatchCardV2Selectivity school={schoolData} />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create(({ spacing }) => ({
  column: { width: '100%', gap: spacing.sm },
  rows: { gap: spacing.xs, paddingLeft: spacing.xs },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.xxs },
}));
