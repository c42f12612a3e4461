/*
 * Draws a backdrop that fills its parent and takes no touches: a purple ground, the first address
 * from the school's comma-separated picture list, and a gradient on top.
 */
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { NovariImageCloudinary } from '@/design/images/NovariImageCloudinary';
import { DOWN } from '@/design/surfaces/deg';
import { GradientView } from '@/design/surfaces/GradientView';
import { useSchoolData } from '@/school/profile/SchoolContext';

const SHADE = ['rgba(0, 0, 0, 0.2)', 'rgba(0, 0, 0, 0.8)'];

/** The school's first picture behind everything, darker towards the bottom. */
export function SchoolPicture() {
  const { schoolData } = useSchoolData({ schoolDataGuaranteed: true });
  // From "a.jpg, b.jpg" this takes "a.jpg". Without a list the fallback [] leaves picture
  // undefined, so just the purple ground and the gradient show.
  const [picture] = schoolData.IMAGE_URLS?.split(',') ?? [];
  return (
    <View style={styles.picture}>
      {picture && (
        <NovariImageCloudinary
          uri={picture.trim()}
          contentFit="cover"
          transition={200}
          style={StyleSheet.absoluteFill}
        />
      )}
      <GradientView colors={SHADE} {...DOWN} style={StyleSheet.absoluteFill} />
    </View>
  );
}

const styles = StyleSheet.create(({ colors }) => ({
  picture: { ...StyleSheet.absoluteFill, backgroundColor: colors.purple[300], pointerEvents: 'none' },
}));
