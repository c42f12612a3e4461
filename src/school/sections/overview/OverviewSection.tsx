import { Pressable, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { NovariText } from '@/design/text/NovariText';
import { ExpandButton } from '@/school/cards/ExpandButton';
import { useIsOpen } from '@/school/cards/useIsOpen';
import { useSchoolData } from '@/school/profile/SchoolContext';
import type { SchoolSectionProps } from '../SchoolSectionProps';
import { SchoolDetailsSectionCard } from './SchoolDetailsSectionCard';

export function OverviewSection({
  expanded,
  collapsedHeight,
  carouselProgress,
  onExpandPress,
  onPillPress,
}: SchoolSectionProps) {
  const { schoolData, schoolColors } = useSchoolData({ schoolDataGuaranteed: true });
  const isExpanded = useIsOpen(expanded);
  return (
    <SchoolDetailsSectionCard
      expanded={expanded}
      carouselProgress={carouselProgress}
      collapsedHeight={collapsedHeight}
      partnerColors={schoolData.verified ? schoolColors : undefined}
      collapsedChildren={({ maxHeight }) => (
        <View style={[styles.header, { height: maxHeight }]}>
          <Pressable
            role="button"
            aria-label={`${schoolData.NAME}, back to the first card`}
            onPress={() => {
              if ((carouselProgress?.value ?? 0) > 1.5) onPillPress?.();
            }}
            style={styles.name}
          >
            <NovariText type="body" size="lg" weight="bold" numberOfLines={2}>
              {schoolData.NAME}
            </NovariText>
          </Pressable>
          <ExpandButton title="Overview" isExpanded={isExpanded} onPress={onExpandPress} />
        </View>
      )}
      expandedChildren={null}
    />
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'flex-start' },
  name: { flex: 1 },
});
