/*
 * A gallery entry for trying out the address field. It plays the parent's part: the place lives in
 * its state, is passed down as value, and is set by a choice or emptied by the clear button, while
 * the line below shows the position.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { NovariText } from '@/design/text/NovariText';
import { NovariPlacesSearch } from './NovariPlacesSearch';
import type { PlaceSelection } from './PlaceSelection';

function Gallery() {
  const [place, setPlace] = useState<PlaceSelection>();
  return (
    <View style={styles.list}>
      <NovariPlacesSearch label="Address" value={place} onChange={setPlace} onClear={() => setPlace(undefined)} />
      <NovariText type="body" size="sm" weight="regular">
        {place ? `Position: ${place.lat?.toFixed(2)}, ${place.lng?.toFixed(2)}` : 'No address chosen'}
      </NovariText>
    </View>
  );
}

const styles = StyleSheet.create((theme) => ({ list: { gap: theme.spacing.sm } }));

export default { title: 'Address search', Gallery };
