import { type Href, useRouter } from 'expo-router';
import { memo } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { useGetReferralPartnersQuery } from '@/core/cms/useGetReferralPartnersQuery';
import { IconIndex } from '@/design/assets/IconIndex';
import { NovariBannerButton } from '@/design/detail/NovariBannerButton';
import { NovariPremiumBannerButton } from '@/design/surfaces/NovariPremiumBannerButton';
import { useReactiveProfile } from '@/onboarding/useReactiveProfile';
import { useSchoolData } from '@/school/profile/SchoolContext';
import { isCurrentlySaved } from '@/services/schools/isCurrentlySaved';
import { useGetUserQuery } from '@/services/user/useGetUserQuery';
import { SectionFrame, type SectionFrameProps } from '../SectionFrame';
import { getFastTrackBanner, getReferralBanner, isFastTrackOffered } from './prepareBanners';

const { AwardRibbon, CheckboxDone, Rocket } = IconIndex.v2;
const MARGINS = { top: 0, bottom: 50 };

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
  const { schoolId, schoolData, schoolCMSData, userFastTrackData, zadEzudData } = useSchoolData({
    schoolDataGuaranteed: true,
  });
  const { data: user } = useGetUserQuery();
  const { data: partners } = useGetReferralPartnersQuery();
  const profile = useReactiveProfile();

  const shortName = schoolData.NOVARI_NAME_SHORT || schoolData.NAME || 'this school';
  const open = (page: string) => () => router.navigate(page as Href);
  const openHere = (page: string) => open(`/school/${schoolId}/${page}`);

  const fastTrack = isFastTrackOffered(profile, schoolCMSData)
    ? getFastTrackBanner(userFastTrackData, Boolean(user?.information_consent), shortName)
    : undefined;
  const referral = getReferralBanner(partners, schoolData);
  return (
    <View style={styles.list}>
      {fastTrack && (
        <NovariPremiumBannerButton
          title={fastTrack.title}
          subtitle={fastTrack.subtitle}
          onPress={openHere(fastTrack.page)}
        />
      )}
      {zadEzudData && (
        <NovariPremiumBannerButton
          title={`Take the quiz: ${zadEzudData.title}`}
          subtitle={`Learn more about ${shortName}`}
          onPress={open(`/game/${schoolId}/web/zadezud/0`)}
        />
      )}
      {referral && (
        <NovariPremiumBannerButton title={referral.title} subtitle={referral.subtitle} onPress={open(referral.page)} />
      )}
      <NovariBannerButton Icon={CheckboxDone} title="Useful Links" onPress={openHere('application-resources')} />
      {isCurrentlySaved(schoolData) && (
        <>
          <NovariBannerButton Icon={AwardRibbon} title="Rate this school" onPress={openHere('rating')} />
          <NovariBannerButton Icon={Rocket} title="Application Details" onPress={open(`/application/${schoolId}`)} />
        </>
      )}
    </View>
  );
});

const styles = StyleSheet.create(({ spacing }) => ({
  list: { width: '100%', paddingHorizontal: spacing.sm, gap: 1.2 * spacing.xs },
}));
