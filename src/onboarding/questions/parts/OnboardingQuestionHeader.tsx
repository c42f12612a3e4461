/*
 * Shows a centred title with an optional subtitle and hands the title's text element to whoever
 * provides QuestionTitleContext, by way of the ref.
 */
import { useContext } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { NovariText } from '@/design/text/NovariText';
import { breakpoints } from '@/design/theme/breakpoints';
import { lightTheme } from '@/design/theme/lightTheme';
import { QuestionTitleContext } from './QuestionTitleContext';

const { brand, neutrals } = lightTheme.colors;

/** The heading of a question that Tiko doesn't ask himself. */
export function OnboardingQuestionHeader({ title, subtitle }: { title: string; subtitle?: string }) {
  // leaves the smallest phones room for the answer
  const isNarrow = useWindowDimensions().width < breakpoints.iPhone;
  // An empty subtitle takes the null branch. Written with && it would leave a bare string inside
  // the View, which React Native doesn't allow outside a text element.
  return (
    <View style={styles.header}>
      <NovariText
        ref={useContext(QuestionTitleContext)}
        type="display"
        size={isNarrow ? 'xs' : 'md'}
        weight="bold"
        color={brand.solidBlack}
        role="heading"
        style={styles.text}
      >
        {title}
      </NovariText>
      {subtitle ? (
        <NovariText type="body" size="md" weight="regular" color={neutrals[500]} style={styles.text}>
          {subtitle}
        </NovariText>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create(({ spacing }) => ({
  header: { gap: spacing.xs },
  text: { textAlign: 'center' },
}));
