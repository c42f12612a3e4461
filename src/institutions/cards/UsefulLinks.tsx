/*
 * Shows a provider's social links as a row of icon buttons under a heading. The links come from
 * the pathway context, chooseSocialLinks picks and orders them and adds icon and label, and a
 * press passes the address to openAddress. Nothing is drawn when the provider lists no socials.
 */
import { useWindowDimensions, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { NovariButton } from '@/design/buttons/NovariButton';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { openAddress } from '@/platform/openAddress';
import { useEmergingPathwayData } from '../EmergingPathwayContext';
import { chooseSocialLinks } from './socialLinks';

/** Six large buttons side by side are cut off on a narrower screen. */
const ROOM_FOR_LARGE = 360;

export function EmergingPathwayUsefulLinks() {
  const { socials } = useEmergingPathwayData().emergingPathway;
  // The hook renders the row again when the window changes, so the button size follows rotation or
  // resizing: 359 gives small buttons, 360 already gives large ones.
  const { width } = useWindowDimensions();
  // Has to stay below the hooks, since React needs the same hooks to run on each render.
  if (!socials?.length) return null;

  const open = async ({ name, url }: { name: string; url: string }) => {
    // A falsy result from openAddress ends in a console warning only; the user sees no message.
    if (!(await openAddress(url))) console.warn(`Can't open the following link ${url} of ${name}`);
  };
  return (
    <View style={styles.block}>
      <NovariText type="body" size="lg" weight="bold" color={lightTheme.colors.brand.solidBlack} role="heading">
        Useful Links
      </NovariText>
      <View style={styles.row}>
        {chooseSocialLinks(socials).map((link) => (
          <NovariButton
            key={link.url + link.name}
            type="secondary"
            color="color"
            size={width < ROOM_FOR_LARGE ? 'sm' : 'lg'}
            hitSlop={4}
            variant="icon"
            IconLeading={link.Icon}
            role="link"
            aria-label={link.label}
            onPress={() => open(link)}
          />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create(({ spacing }) => ({
  block: { width: '100%', gap: spacing.sm, paddingHorizontal: spacing.sm },
  row: { flexDirection: 'row', justifyContent: 'space-evenly' },
}));
