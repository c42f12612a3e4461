import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import type { AcademicProgramCard } from '@/school/profile/blocks/AcademicCardV2';
import { SchoolBase } from '@/school/profile/SchoolBase';
import { ExpandableCard } from './ExpandableCard';

type Props = { cards: readonly AcademicProgramCard[]; containerStyle?: StyleProp<ViewStyle> };

/** Programs of the school that go with what the student has liked. */
export function AcademicProgramsForYou({ cards, containerStyle }: Props) {
  if (cards.length === 0) return null;
  return (
    <ExpandableCard title="Academic Programs For You" canExpand={cards.length > 3} containerStyle={containerStyle}>
      {(isExpanded) => (
        <>
          <SchoolBase.AcademicsAccordion cards={cards} isExpanded={isExpanded} />
          <NovariText
            type="label"
            size="md"
            weight="medium"
            color={lightTheme.colors.neutrals[400]}
            style={styles.note}
          >
            * Suggestions based on your swipes
          </NovariText>
        </>
      )}
    </ExpandableCard>
  );
}

const styles = StyleSheet.create({ note: { textAlign: 'center' } });
