import { useEffect, useState } from 'react';
import { Pressable, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { NovariButton } from '@/design/buttons/NovariButton';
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

/** The school's video for those whom it accepted. */
export function FastTrackerFormShareScreen() {
  const { schoolId, schoolData, schoolCMSData, setForceSchoolDataReload } = useSchoolData({
    schoolDataGuaranteed: true,
  });
  const { data: user } = useGetUserQuery();
  const isShared = useFastTrackFormStore(({ sharedWithParent }) => sharedWithParent.includes(schoolId));
  const [isModalVisible, setIsModalVisible] = useState(false);
  const pages = useFastTrackPages();
  const video = schoolCMSData?.fast_track?.acceptance_video?.url;
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the page opens
  useEffect(() => setForceSchoolDataReload(Date.now()), []);

  const share = () => shareText({ message: `Check out my acceptance video from ${schoolData.NAME}!`, url: video });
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
        <NovariText type="body" size="lg" weight="bold" role="heading" color={white} style={styles.title}>
          Watch your acceptance video!
        </NovariText>
      </View>
      <View style={styles.video}>
        {video ? <AcceptanceVideo address={video} /> : null}
        <View style={styles.sticker}>
          <NovariText type="body" size="md" weight="bold" color={boldPurple} style={styles.stickerText}>
            Congratulations,
          </NovariText>
          <NovariText type="body" size="lg" weight="bold" color={boldPurple} style={styles.stickerText}>
            {`${user?.first_name || 'future student'}!`}
          </NovariText>
        </View>
      </View>
      <View style={styles.share}>
        <NovariButton
          type="secondary"
          size="xl"
          color="gray"
          title={isShared ? 'Share' : 'Share with a parent'}
          fullWidth
          IconTrailing={IconIndex.v2.Share}
          onPress={() => (isShared ? void share() : setIsModalVisible(true))}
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
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs, paddingHorizontal: spacing.sm },
  title: { flexShrink: 1 },
  video: {
    flex: 1,
    width: '90%',
    overflow: 'hidden',
    borderRadius: radius.xl,
    backgroundColor: `${colors.brand.white}33`,
  },
  sticker: {
    position: 'absolute',
    bottom: 10,
    alignSelf: 'center',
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
