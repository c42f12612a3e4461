import { memo } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { SchoolBase } from '@/school/profile/SchoolBase';
import { useSchoolData } from '@/school/profile/SchoolContext';
import { SectionFrame, type SectionFrameProps } from '../SectionFrame';
import { FastFacts } from './FastFacts';

export function LocationAwareForYouSection(props: SectionFrameProps) {
  return (
    <SectionFrame name="forYou" {...props}>
      <ForYouSection />
    </SectionFrame>
  );
}

/** What the school has to do with this student. */
const ForYouSection = memo(function ForYouSection() {
  const { FUNFACT_1, why_you_matched } = useSchoolData({ schoolDataGuaranteed: true }).schoolData;
  return (
    <View style={styles.list}>
      <NovariText type="body" size="lg" weight="regular" role="heading" color={lightTheme.colors.neutrals[500]}>
        For You
      </NovariText>
      <FastFacts />
      {!!FUNFACT_1 && (
        <View style={styles.card}>
          <SchoolBase.FunFact />
        </View>
      )}
      {Array.isArray(why_you_matched) && why_you_matched.length > 0 && (
        <View style={styles.card}>
          <SchoolBase.WhyYouMatched />
        </View>
      )}
    </View>
  );
});

const styles = StyleSheet.create(({ spacing }) => ({
  list: { width: '100%', paddingHorizontal: spacing.sm, gap: spacing.sm },
  card: { width: '100%' },
}));
