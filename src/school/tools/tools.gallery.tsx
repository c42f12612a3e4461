/*
 * Shows the slider and the text elements of the school tools on one gallery page. The slider is
 * live: it sets the local rating, from which the label below it is read. The other elements get
 * fixed sample texts, one of them nested in another to show a link within a note.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { NovariText } from '@/design/text/NovariText';
import {
  ElementHeadlineText,
  ElementRegularBodyGrey,
  ElementSmallBodyBlack,
  ElementSmallBodyBoldPurple,
  ElementSmallBodyGrey,
} from './ElementText';
import { RatingSlider } from './RatingSlider';
import { getRatingLabel } from './ratingScale';

function Gallery() {
  // Starts without a value, so the unrated slider and its empty label can be seen first.
  const [rating, setRating] = useState<number>();
  return (
    <View style={styles.list}>
      <RatingSlider rating={rating} setRating={setRating} />
      <NovariText type="body" size="md" weight="regular">
        {getRatingLabel(rating)}
      </NovariText>
      <ElementHeadlineText>Headline</ElementHeadlineText>
      <ElementSmallBodyGrey>
        A note with <ElementSmallBodyBoldPurple>a link</ElementSmallBodyBoldPurple> in it
      </ElementSmallBodyGrey>
      <ElementSmallBodyBlack>A small text</ElementSmallBodyBlack>
      <ElementRegularBodyGrey>A longer explanation</ElementRegularBodyGrey>
    </View>
  );
}

const styles = StyleSheet.create({ list: { gap: 8, paddingTop: 60 } });

export default { title: 'School tools', Gallery };
