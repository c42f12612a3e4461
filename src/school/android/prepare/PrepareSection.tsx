/*
 * Stacks the banners that lead on from a school: fast track, quiz, referral, links, and two more
 * once the school is saved. The functions in prepareBanners work out texts and pages from the
 * loaded data; the component decides what shows and does the navigating. Data arrives at different
 * times, so the fast-track and referral banners sit in a LatePart, which is told whether its
 * content is there.
 */
import { type Href, useRouter } from 'expo-router';
import { memo } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { useGetReferralPartnersQuery } from '@/core/cms/useGetReferralPartnersQuery';
import { IconIndex } from '@/design/assets/IconIndex';
import { NovariBannerButton } from '@/design/detail/NovariBannerButton';
import { NovariPremiumBannerButton } from '@/design/surfaces/NovariPremiumBannerButton';
import { Skeleton } from '@/design/surfaces/Skeleton';
import { useReactiveProfile } from '@/onboarding/useReactiveProfile';
import { useSchoolData } from '@/school/profile/SchoolContext';
import { isCurrentlySaved } from '@/services/schools/isCurrentlySaved';
import { useGetUserQuery } from '@/services/user/useGetUserQuery';
import { SectionFrame, type SectionFrameProps } from '../SectionFrame';
import { LatePart, OpeningPart } from '../SteadyPage';
import { getFastTrackBanner, getReferralBanner, mayFastTrack } from './prepareBanners';

const { AwardRibbon, CheckboxDone, Rocket } = IconIndex.v2;
/**
 * Lives outside the component, so each render passes on the same object.
 */
const MARGINS = { top: 0, bottom: 50 };

/**
 * `props` is spread last, so what it carries wins over the values before it. The section inside
 * takes no props and is memoised: a new render of the frame alone doesn't draw the banners again.
 */
export function LocationAwarePrepareSection(props: SectionFrameProps) {
  return (
    <SectionFrame name="prepare" elementMargins={MARGINS} {...props}>
      <PrepareSection />
    </SectionFrame>
  );
}

/** The steps from this school to an application. */
const PrepareSection = memo(function PrepareSection() {
  const router = useRouter();
  const { schoolId, schoolData, schoolCMSData, isContentAwaited, userFastTrackData, zadEzudData } = useSchoolData({
    schoolDataGuaranteed: true,
  });
  const { data: user } = useGetUserQuery();
  const { data: partners } = useGetReferralPartnersQuery();
  const profile = useReactiveProfile();

  // `||` and not `??`, so that an empty short name also falls through to the full one.
  const shortName = schoolData.NOVARI_NAME_SHORT || schoolData.NAME || 'this school';
  // Returns the press handler and doesn't navigate by itself, so it can be called while rendering.
  // `open` wants a whole address and `openHere` only the end of one: for school 42, "rating" leads
  // to /school/42/rating.
  const open = (page: Href) => () => router.navigate(page);
  const openHere = (page: string) => open(`/school/${schoolId}/${page}`);

  // right after a sign-in the student's answers are on their way
  const mayBeEligible = mayFastTrack(profile) || Object.keys(profile).length === 0;
  // The banner needs an eligible student, a school with a fast track and a known submission, where
  // null counts as known and undefined doesn't. It is awaited on weaker grounds: the profile may
  // still be empty and the school's content still on its way.
  const hasFastTrack = Boolean(schoolCMSData?.fast_track);
  // Called even before the submission is known, since the placeholder is drawn with these texts
  // too. `page` is taken out so that it isn't spread onto the button as a prop.
  const { page, ...fastTrack } = getFastTrackBanner(userFastTrackData, Boolean(user?.information_consent), shortName);
  // Undefined when no partner serves the school. The check inside the LatePart is needed besides
  // `isThere`, because the children are built before LatePart can decide, and reading
  // `referral.title` would throw.
  const referral = getReferralBanner(partners, schoolData);
  return (
    <View style={styles.section}>
      <LatePart
        isThere={mayFastTrack(profile) && hasFastTrack && userFastTrackData !== undefined}
        isAwaited={mayBeEligible && (hasFastTrack || isContentAwaited)}
        placeholder={
          <Skeleton show>
            <NovariPremiumBannerButton {...fastTrack} onPress={() => {}} />
          </Skeleton>
        }
        style={styles.banner}
      >
        <NovariPremiumBannerButton {...fastTrack} onPress={openHere(page)} />
      </LatePart>
      {zadEzudData && (
        <View style={styles.banner}>
          <NovariPremiumBannerButton
            title={`Take the quiz: ${zadEzudData.title}`}
            subtitle={`Learn more about ${shortName}`}
            onPress={open(`/game/${schoolId}/web/zadezud/0`)}
          />
        </View>
      )}
      <LatePart isThere={Boolean(referral)} style={styles.banner}>
        {referral && (
          <NovariPremiumBannerButton
            title={referral.title}
            subtitle={referral.subtitle}
            onPress={open(referral.page)}
          />
        )}
      </LatePart>
      <NovariBannerButton Icon={CheckboxDone} title="Useful Links" onPress={openHere('application-resources')} />
      <OpeningPart isOpen={isCurrentlySaved(schoolData)}>
        <View style={styles.more}>
          <NovariBannerButton Icon={AwardRibbon} title="Rate this school" onPress={openHere('rating')} />
          <NovariBannerButton Icon={Rocket} title="Application Details" onPress={open(`/application/${schoolId}`)} />
        </View>
      </OpeningPart>
    </View>
  );
});

const styles = StyleSheet.create(({ spacing }) => ({
  section: { width: '100%', paddingHorizontal: spacing.sm },
  banner: { paddingBottom: 1.2 * spacing.xs },
  more: { gap: 1.2 * spacing.xs, paddingTop: 1.2 * spacing.xs },
}));
