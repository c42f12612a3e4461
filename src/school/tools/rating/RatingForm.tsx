/*
 * Lays out the rating question, the slider and the label of the chosen step, with room for further
 * content below; the rating itself stays with the caller.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { NovariText } from '@/design/text/NovariText';
import { ElementSmallBodyGrey } from '../ElementText';
import { RatingSlider } from '../RatingSlider';
import { getRatingLabel } from '../ratingScale';

type Props = {
  kind: 'school' | 'institution';
  subtitle: string;
  /** From 0; none: not rated yet. */
  rating: number | undefined;
  setRating: (rating: number) => void;
  /** Below the slider. */
  children?: ReactNode;
};

/** The question, the slider and what the chosen step means. */
export function RatingForm({ kind, subtitle, rating, setRating, children }: Props) {
  return (
    <>
      <View>
        <NovariText role="heading" type="body" size="lg" weight="bold">
          How likely are you to apply?
        </NovariText>
        <ElementSmallBodyGrey>{subtitle}</ElementSmallBodyGrey>
      </View>
      <View style={styles.area}>
        <RatingSlider rating={rating} setRating={setRating} />
        <NovariText type="body" size="lg" weight="bold" style={styles.label}>
          {getRatingLabel(rating, kind)}
        </NovariText>
      </View>
      {children}
    </>
  );
}

/**
 * The label is positioned absolutely in an area of fixed height, so a longer, shorter or empty
 * text doesn't move the slider.
 */
const styles = StyleSheet.create({
  area: { alignSelf: 'center', width: '80%', height: 300, justifyContent: 'center' },
  label: { position: 'absolute', left: 0, right: 0, bottom: 60, textAlign: 'center' },
});
