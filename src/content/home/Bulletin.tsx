/*
 * Draws one news card: a background, a picture at the right, the texts, a link button and a close
 * button, most of them present only if the record has the fields for them. A picture with a title
 * becomes a small thumbnail under a blurred caption, while one without a title fills the right
 * side of the card. Dismissal is kept in useBulletinStore, which this card both reads and writes.
 * The card doesn't hide itself: BulletinSection decides which ones are listed.
 */
import { BlurView } from 'expo-blur';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { BrazeCustomEvents } from '@/core/analytics/BrazeCustomEvents';
import type { BulletinRecord } from '@/core/cms/BulletinRecord';
import { openEditorLink } from '@/core/utils/openEditorLink';
import { IconIndex } from '@/design/assets/IconIndex';
import { NovariButton } from '@/design/buttons/NovariButton';
import { PressToScale } from '@/design/buttons/PressToScale';
import { NovariImage } from '@/design/images/NovariImage';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { BulletinBackground } from './BulletinBackground';
import { useBulletinStore } from './useBulletinStore';

const { white, solidBlack, boldPurple } = lightTheme.colors.brand;
/**
 * Keyed by plain strings because text_color can hold a name that isn't listed here. Note that
 * "purple" means boldPurple and "black" means solidBlack.
 */
const textColors: Record<string, string> = { white, black: solidBlack, purple: boldPurple };

/** One piece of news. */
export function Bulletin({ bulletin }: { bulletin: BulletinRecord }) {
  const { documentId, title, subtitle, cta, media, text_color } = bulletin;
  // Within BulletinSection this is true only while dismissed news is being shown. The card then
  // looks the same but has no close button, as its id is already in the store.
  const isDismissed = useBulletinStore((store) => store.dismissedBanners.includes(documentId));
  const dismissBanner = useBulletinStore((store) => store.dismissBanner);
  // A missing or unlisted name gives undefined, which leaves the choice of colour to NovariText.
  const color = textColors[text_color ?? ''];
  const picture = media?.image?.url;

  // Later siblings are painted over earlier ones, so the background has to come first and the
  // close button last, where it lies above the picture and gets the press. The pictures are
  // positioned absolutely and don't add to the height of the card; the texts and the link button
  // set it.
  return (
    <View style={styles.card}>
      <BulletinBackground bulletin={bulletin} />
      {picture && !media.title && <NovariImage source={picture} contentFit="cover" style={styles.picture} />}
      {picture && media.title && (
        <View style={styles.titledPicture}>
          <NovariImage source={picture} contentFit="cover" style={styles.smallPicture} />
          <View style={styles.pictureTitle}>
            <BlurView tint="light" intensity={35} style={StyleSheet.absoluteFill} />
            <NovariText type="body" size="sm" weight="bold" color={color} numberOfLines={2} style={styles.centered}>
              {media.title}
            </NovariText>
          </View>
        </View>
      )}
      <View style={styles.content}>
        <View style={styles.texts(Boolean(picture))}>
          <NovariText type="body" size="md" weight="bold" color={color}>
            {title}
          </NovariText>
          {subtitle && (
            <NovariText type="body" size="sm" weight="regular" color={color}>
              {subtitle}
            </NovariText>
          )}
        </View>
        {cta?.url && cta.display_text && (
          <View style={styles.button}>
            <NovariButton
              type="secondary"
              color="gray"
              size="sm"
              title={cta.display_text}
              IconTrailing={IconIndex.v2.ArrowRight}
              onPress={() => {
                // The click is reported before the link opens, and the handler doesn't wait for
                // openEditorLink to finish.
                BrazeCustomEvents.bulletinClicked(bulletin);
                void openEditorLink(cta.url);
              }}
            />
          </View>
        )}
      </View>
      {!isDismissed && (
        <PressToScale
          aria-label={`Dismiss ${title ?? 'this news'}`}
          hitSlop={8}
          onPress={() => {
            BrazeCustomEvents.bulletinDismissed(bulletin);
            // Once the id is in the store, BulletinSection drops the card from its unread list on
            // the next render.
            dismissBanner(documentId);
          }}
          style={styles.close}
        >
          <BlurView tint="light" intensity={35} style={StyleSheet.absoluteFill} />
          <View>
            <IconIndex.v2.Close width={24} height={24} color={white} />
          </View>
        </PressToScale>
      )}
    </View>
  );
}

/**
 * The widths depend on each other: a titled picture takes 40% of the card and the texts beside it
 * at most 60%, so the two don't overlap. An untitled picture takes 36% plus its inset from the
 * edge. Change one of these numbers only together with the others.
 */
const styles = StyleSheet.create(({ radius, spacing }) => ({
  card: {
    paddingHorizontal: spacing.sm,
    paddingVertical: 1.5 * spacing.xs,
    borderRadius: radius.lg,
  },
  picture: {
    position: 'absolute',
    top: spacing.xs,
    right: spacing.xs,
    bottom: spacing.xs,
    width: '36%',
    borderRadius: radius.lg,
  },
  titledPicture: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    width: '40%',
    alignItems: 'center',
    justifyContent: 'center',
  },
  smallPicture: { width: 64, height: 64, borderRadius: radius.lg },
  pictureTitle: {
    maxWidth: '90%',
    marginTop: -spacing.xs,
    padding: spacing.xs,
    borderRadius: radius.mdlg,
    overflow: 'hidden',
  },
  centered: { textAlign: 'center' },
  content: { gap: 1.3 * spacing.xs },
  // beside a picture, not over it
  texts: (hasPicture: boolean) => ({ maxWidth: hasPicture ? '60%' : '80%' }),
  button: { alignSelf: 'flex-start', maxWidth: '75%' },
  close: {
    position: 'absolute',
    top: 1.5 * spacing.xs,
    right: 1.5 * spacing.xs,
    padding: spacing.xxs,
    borderRadius: radius.mdlg,
    overflow: 'hidden',
    backgroundColor: 'rgba(35, 35, 35, 0.25)',
  },
}));
