/*
 * Frames a marketing card: the body that fits its type is pressable as a whole, and two controls
 * lie over it. The controls are siblings of that pressable rather than children, so a press on one
 * isn't a press on the card. Presses and dismissals go to the parent through callbacks, whereas
 * the school link is opened here.
 */
import { BlurView } from 'expo-blur';
import { Pressable, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { openEditorLink } from '@/core/utils/openEditorLink';
import { IconIndex } from '@/design/assets/IconIndex';
import { NovariButton } from '@/design/buttons/NovariButton';
import { lightTheme } from '@/design/theme/lightTheme';
import type { ContentCard } from '@/platform/marketing.types';
import { CaptionedImageContentCard, ClassicContentCardComponent, ImageContentCard } from './contentCardBodies';

type Props = {
  card: ContentCard;
  onContentCardPressed: (card: ContentCard) => Promise<void>;
  onContentCardRemoved: (card: ContentCard) => void;
};

/**
 * Both isShowable and the wrapper read this map, so a new kind of card needs just an entry here to
 * be let through and drawn.
 */
const bodies = new Map([
  ['Captioned', CaptionedImageContentCard],
  ['Classic', ClassicContentCardComponent],
  ['ImageOnly', ImageContentCard],
]);

/** The service may send a kind of card that this version of the app can't draw. */
export const isShowable = ({ type }: ContentCard): boolean => bodies.has(type);

/** A card, with a way to put it away and one to the school that sent it. */
export function ContentCardWrapper({ card, onContentCardPressed, onContentCardRemoved }: Props) {
  const Body = bodies.get(card.type);
  // A list filtered by isShowable doesn't get here, but the lookup may give undefined and the
  // wrapper can also be used without that filter.
  if (!Body) return null;
  // Scholarship cards get neither control. The classic body checks the same field to leave out the
  // room for them, so both places must agree.
  const isScholarship = card.extras.type === 'scholarship';
  return (
    <View style={styles.card}>
      <Pressable
        role="button"
        aria-label={card.title ?? 'Highlight'}
        disabled={!card.url}
        onPress={() => onContentCardPressed(card)}
        style={({ pressed }) => pressed && styles.pressed}
      >
        <Body card={card} />
      </Pressable>
      {!isScholarship && (
        <>
          <Pressable
            role="button"
            aria-label={`Dismiss ${card.title ?? 'highlight'}`}
            hitSlop={8}
            onPress={() => onContentCardRemoved(card)}
            style={styles.dismiss}
          >
            {({ pressed }) => (
              <>
                <BlurView tint="dark" intensity={pressed ? 30 : 25} style={StyleSheet.absoluteFill} />
                <View>
                  <IconIndex.X color={lightTheme.colors.brand.white} />
                </View>
              </>
            )}
          </Pressable>
          <View style={styles.school}>
            <NovariButton type="primary" size="sm" title="View school" onPress={() => openSchool(card)} />
          </View>
        </>
      )}
    </View>
  );
}

/**
 * Tries the school first and the deeplink second. If the school opens, that is all; if it fails, a
 * warning follows and the deeplink is tried. Without a school the deeplink is already the first
 * try, and the check for school below keeps it from being tried twice.
 */
async function openSchool({ extras: { school, deeplink } }: ContentCard): Promise<void> {
  if (await openEditorLink(school || deeplink)) return;
  console.warn('Cannot open URL:', school || deeplink);
  if (school && deeplink && !(await openEditorLink(deeplink))) console.warn('Cannot open deeplink URL:', deeplink);
}

/**
 * The hidden overflow cuts the body to the round corners. The dismiss button ends 15 + 40 = 55
 * below the card's top, and the bodies leave their room by that.
 */
const styles = StyleSheet.create(({ radius }) => ({
  card: { borderRadius: radius.lg, overflow: 'hidden', boxShadow: '0 2px 10px rgba(41, 91, 217, 0.14)' },
  pressed: { opacity: 0.8 },
  dismiss: {
    position: 'absolute',
    top: 15,
    left: 15,
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.md,
    overflow: 'hidden',
  },
  school: { position: 'absolute', top: 15, right: 15 },
}));
