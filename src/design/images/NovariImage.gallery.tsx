/*
 * Shows the picture components side by side in boxes of one size: bundled pictures, an address
 * fitted in two ways, no picture at all, and a picture behind a text. The drawing goes to
 * `NovariImage` directly and so skips the routing that `NovariImageCloudinary` applies to its
 * address.
 */
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { ImageIndex } from '@/design/assets/ImageIndex';
import { ThiingsIndex } from '@/design/assets/ThiingsIndex';
import { NovariText } from '@/design/text/NovariText';
import { NovariImage } from './NovariImage';
import { NovariImageCloudinary } from './NovariImageCloudinary';

/** A drawing in an address of its own: it needs no server. */
const drawing = `data:image/svg+xml,${encodeURIComponent(
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 4 2"><path fill="#503EF1" d="M0 0h4v2H0z"/><circle cx="2" cy="1" r="1" fill="#FFA37A"/></svg>',
)}`;

/**
 * The drawing is twice as wide as high, which makes the two fits differ in a box of 96 by 96:
 * contained it measures 96 by 48, covering it grows to 192 by 96 and loses its sides.
 */
function Gallery() {
  return (
    <View style={styles.row}>
      <NovariImage source={ThiingsIndex.university} style={styles.picture} alt="A picture of the app" />
      <NovariImage source={ImageIndex.BrandAvatarDog} style={[styles.picture, styles.round]} alt="Rounded" />
      <NovariImage source={drawing} style={styles.picture} contentFit="contain" alt="An address, contained" />
      <NovariImage source={drawing} style={styles.picture} contentFit="cover" alt="An address, covering" />
      <NovariImage source="" style={[styles.picture, styles.empty]} />
      <NovariImageCloudinary
        uri="https://schoolphotos.novari.test/6573_1.jpeg"
        style={[styles.picture, styles.empty, styles.behind]}
      >
        <NovariText type="label" size="sm">
          Behind
        </NovariText>
      </NovariImageCloudinary>
    </View>
  );
}

/**
 * In a style array the later entry wins, so `round` has to follow `picture`. The grey of `empty`
 * keeps a box visible without a picture, and `overflow` clips the picture behind the text to the
 * rounded corners.
 */
const styles = StyleSheet.create((theme) => ({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: theme.spacing.xs },
  picture: { width: 96, height: 96, borderRadius: theme.radius.md },
  round: { borderRadius: theme.radius.full },
  empty: { backgroundColor: theme.colors.neutrals[200] },
  behind: { justifyContent: 'flex-end', overflow: 'hidden', padding: theme.spacing.xs },
}));

export default { title: 'Images', Gallery };
