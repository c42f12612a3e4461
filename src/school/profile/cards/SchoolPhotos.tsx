/*
 * Lists up to two photos of the current school below one another, as useSchoolImages supplies
 * them.
 */
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { NovariImage } from '@/design/images/NovariImage';
import { useSchoolImages } from '../blocks/useSchoolImages';
import { useSchoolData } from '../SchoolContext';

/** Two photos of the school, at the end of a sheet. */
export function SchoolPhotos() {
  const { schoolData } = useSchoolData({ schoolDataGuaranteed: true });
  // The list may start with one address and grow to two once both were tried.
  const images = useSchoolImages(schoolData, 2);
  if (images.length === 0) return null;
  return (
    <View style={styles.list}>
      {images.map((address) => (
        <NovariImage key={address} source={address} contentFit="cover" style={styles.photo} />
      ))}
    </View>
  );
}

/**
 * The fixed height holds a photo's place before it is drawn.
 */
const styles = StyleSheet.create(({ radius, spacing }) => ({
  list: { gap: spacing.sm },
  photo: { width: '100%', height: 194, borderRadius: radius.lg },
}));
