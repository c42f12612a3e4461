/*
 * Celebrates an acceptance: it plays the school's video, or shows a graduation cap where there is
 * none, and lets the student pass the news on. The address of the video steers the heading, the
 * middle of the page and the shared message together. Sharing has two stages, told apart by a list
 * in the form store: until the school's id is in it the button opens ShareModal, which adds the id
 * after a successful submission, and from then on the button shares a text directly.
 */
import { useEffect, useState } from 'react';
import { Pressable, type StyleProp, View, type ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { ThiingsIndex } from '@/design/assets/ThiingsIndex';
import { NovariButton } from '@/design/buttons/NovariButton';
import { NovariImage } from '@/design/images/NovariImage';
import { BrandGradient } from '@/design/surfaces/BrandGradient';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { shareText } from '@/platform/share';
import { useVideoPlayer, VideoView } from '@/platform/VideoPlayer';
import { useSchoolData } from '@/school/profile/SchoolContext';
import { useGetUserQuery } from '@/services/user/useGetUserQuery';
import { RoundedSchoolLogo } from '../parts/RoundedSchoolLogo';
import { useFastTrackFormStore } from '../useFastTrackFormStore';
import { useFastTrackPages } from '../useFastTrackPages';
import { ShareModal } from './ShareModal';

const { white, boldPurple } = lightTheme.colors.brand;

/** The school's video for those whom it accepted, if it sends one. */
export function FastTrackerFormShareScreen() {
  const { schoolId, schoolData, schoolCMSData, setForceSchoolDataReload } = useSchoolData({
    schoolDataGuaranteed: true,
  });
  // The selector returns a boolean, so an entry for another school doesn't render this page again.
  // The list lives in memory and starts empty, so after a restart of the app the button asks for a
  // parent first again.
  const isShared = useFastTrackFormStore(({ sharedWithParent }) => sharedWithParent.includes(schoolId));
  const [isModalVisible, setIsModalVisible] = useState(false);
  const pages = useFastTrackPages();
  // Undefined as soon as one link of the chain is missing. An empty address also counts as no
  // video, since only truthiness is tested.
  const video = schoolCMSData?.fast_track?.acceptance_video?.url;
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the page opens
  useEffect(() => setForceSchoolDataReload(Date.now()), []);

  // With a NAME of "Example College" this reads "Check out my acceptance video from Example
  // College!" or, without a video, "Example College accepted me!".
  const news = video ? `Check out my acceptance video from ${schoolData.NAME}!` : `${schoolData.NAME} accepted me!`;
  return (
    <BrandGradient style={styles.screen}>
      <Pressable
        role="button"
        onPress={pages.finish}
        style={({ pressed }) => [styles.finish, pressed && styles.pressed]}
      >
        <NovariText type="body" size="md" weight="medium" color={white}>
          Finish
        </NovariText>
      </Pressable>
      <RoundedSchoolLogo />
      <View style={styles.titleRow}>
        <IconIndex.v2.Trophy width={23} height={23} color={white} />
        <NovariText
          type="body"
          size="lg"
          weight="bold"
          role="heading"
          color={white}
          numberOfLines={1}
          adjustsFontSizeToFit
          style={styles.title}
        >
          {video ? 'Watch your acceptance video!' : 'Your fast track was accepted!'}
        </NovariText>
      </View>
      {video ? (
        <View style={styles.video}>
          <AcceptanceVideo address={video} />
          <Sticker style={styles.onVideo} />
        </View>
      ) : (
        <View style={styles.picture}>
          <NovariImage source={ThiingsIndex.graduationCap} contentFit="contain" style={styles.cap} />
          <Sticker />
        </View>
      )}
      <View style={styles.share}>
        <NovariButton
          type="secondary"
          size="xl"
          color="gray"
          title={isShared ? 'Share' : 'Share with a parent'}
          fullWidth
          IconTrailing={IconIndex.v2.Share}
          onPress={() => (isShared ? void shareText({ message: news, url: video }) : setIsModalVisible(true))}
        />
      </View>
      <ShareModal
        schoolId={schoolId}
        schoolName={schoolData.NOVARI_NAME_SHORT ?? ''}
        visible={isModalVisible}
        setVisible={setIsModalVisible}
      />
    </BrandGradient>
  );
}

/**
 * Lies over the lower part of the video when given onVideo, and below the cap in the normal flow
 * without it. It takes no touches (pointerEvents is none), so those meant for the player's
 * controls beneath it get through.
 */
function Sticker({ style }: { style?: StyleProp<ViewStyle> }) {
  // Until the user is loaded, or when the first name is empty, the line reads "future student!":
  // || replaces an empty string too, which ?? would keep.
  const { data: user } = useGetUserQuery();
  return (
    <View style={[styles.sticker, style]}>
      <NovariText type="body" size="md" weight="bold" color={boldPurple} style={styles.stickerText}>
        Congratulations,
      </NovariText>
      <NovariText type="body" size="lg" weight="bold" color={boldPurple} style={styles.stickerText}>
        {`${user?.first_name || 'future student'}!`}
      </NovariText>
    </View>
  );
}

/**
 * A component of its own because hooks can't be called conditionally: the page mounts it only with
 * an address, so no player is created without one.
 */
function AcceptanceVideo({ address }: { address: string }) {
  const player = useVideoPlayer(address, (created) => created.play());
  return (
    <VideoView
      player={player}
      fit="cover"
      nativeControls
      accessibilityLabel="Acceptance video"
      style={StyleSheet.absoluteFill}
    />
  );
}

/**
 * The video fills its box absolutely, so the box supplies the size, the rounded corners and,
 * through overflow, the clipping. The suffix 33 on its background is a hex alpha of 51/255, or 20
 * percent, and needs a six-digit hex colour before it.
 */
const styles = StyleSheet.create(({ colors, opacity, radius, spacing }, rt) => ({
  screen: {
    flex: 1,
    alignItems: 'center',
    gap: spacing.sm,
    paddingTop: rt.insets.top,
    paddingBottom: Math.max(rt.insets.bottom, spacing.sm),
  },
  finish: { alignSelf: 'flex-end', minHeight: 44, justifyContent: 'center', paddingHorizontal: spacing.sm },
  pressed: { opacity: opacity[50] },
  titleRow: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xs,
    maxWidth: '100%',
    paddingHorizontal: spacing.sm,
  },
  title: { flexShrink: 1 },
  video: {
    flex: 1,
    width: '90%',
    overflow: 'hidden',
    borderRadius: radius.xl,
    backgroundColor: `${colors.brand.white}33`,
  },
  // for a school that sent no video
  picture: { flex: 1, width: '90%', alignItems: 'center', justifyContent: 'center', gap: spacing.md },
  cap: { flexShrink: 1, width: 200, height: 200 },
  onVideo: { position: 'absolute', bottom: 10, alignSelf: 'center' },
  sticker: {
    width: '80%',
    padding: spacing.xs,
    borderWidth: 3,
    borderColor: colors.brand.boldPurple,
    borderRadius: radius.lg,
    backgroundColor: colors.brand.white,
    pointerEvents: 'none',
  },
  stickerText: { textAlign: 'center' },
  share: { alignSelf: 'stretch', paddingHorizontal: spacing.sm },
}));
