/*
 * Draws the two answer buttons and how they look before, during and after an answer. They hold no
 * state: saved, dismissed and isLoading come from the parent, and a press is only passed up.
 */
import { colord } from 'colord';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { Button } from '@/design/buttons/Button';
import { NovariButton } from '@/design/buttons/NovariButton';
import { FontIndex } from '@/design/text/FontIndex';
import { lightTheme } from '@/design/theme/lightTheme';
import { grow } from '../../plainStyles';

const red = lightTheme.colors.brand.veziDudRed;
/**
 * Shade for the pressed button, computed once. Colord takes 25 points off the lightness, so 60%
 * would become 35%.
 */
const darkRed = colord(red).darken(0.25).toHex();

/** The answer that a card already has. */
export type GivenAnswer = { saved?: boolean; dismissed?: boolean };
type Props = GivenAnswer & { isLoading: boolean; onPress: () => void };

type DismissProps = Props & { fullScreen: boolean; dismissedTitle: string };

export function DismissButton({ saved, dismissed, isLoading, fullScreen, dismissedTitle, onPress }: DismissProps) {
  // Full screen has a lighter button whose title and look don't depend on saved, dismissed or
  // isLoading.
  if (fullScreen) {
    return (
      <View style={grow}>
        <Button
          type="primary"
          outline
          title="Not now"
          size="md"
          style={styles.notNow}
          textStyle={styles.notNowText}
          onPress={onPress}
        />
      </View>
    );
  }
  // Once dismissed, the button is disabled but stays red, with dismissedTitle on it. Once the card
  // is saved, or while it loads, containerStyle gives false and the button keeps its own disabled
  // look.
  return (
    <View style={grow}>
      <NovariButton
        type="primary"
        size="lg"
        IconLeading={IconIndex.v2.Close}
        title={dismissed ? dismissedTitle : 'Dismiss'}
        disabled={isLoading || saved || dismissed}
        // a button that can't be pressed any more looks like it, but for the answer that was given
        containerStyle={(pressed) => !isLoading && !saved && { backgroundColor: pressed ? darkRed : red }}
        onPress={onPress}
      />
    </View>
  );
}

/**
 * The mirror image: after a save it is disabled but purple and reads "Saved"; after a dismissal it
 * still reads "Save", without the purple. It brings no wrapper that grows, so the parent decides
 * its width.
 */
export function SaveButton({ saved, dismissed, isLoading, onPress }: Props) {
  return (
    <NovariButton
      type="primary"
      size="lg"
      IconLeading={IconIndex.v2.Bookmark}
      title={saved ? 'Saved' : 'Save'}
      disabled={isLoading || saved || dismissed}
      containerStyle={saved && styles.saved}
      onPress={onPress}
    />
  );
}

const styles = StyleSheet.create(({ colors, radius }) => ({
  saved: { backgroundColor: colors.brand.boldPurple },
  notNow: { width: '100%', height: 38, borderRadius: radius.lg },
  notNowText: { fontFamily: FontIndex.DMSans.Bold_700, fontSize: 16, lineHeight: 24 },
}));
