import { useEffect } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { TypeWriterWithTikoChat } from '@/assistant/chat/TypeWriterWithTikoChat';
import { FormHeaderButton } from '@/assistant/forms/FormHeader';
import { STEP_BAR_HEIGHT } from '@/assistant/forms/FormStepBar';
import { NovariImage } from '@/design/images/NovariImage';
import { NovariText } from '@/design/text/NovariText';
import { useSchoolData } from '@/school/profile/SchoolContext';
import { useNovariPowerSync } from '@/services/provider/useNovariPowerSync';
import { useGetUserQuery } from '@/services/user/useGetUserQuery';
import { useFastTrackFormStore } from '../useFastTrackFormStore';
import { useFastTrackPages } from '../useFastTrackPages';
import { readPrefill } from './readPrefill';

const messages = [
  { text: "Confirm some of your deets\nto see if you're eligible" },
  { text: 'Be honest and accurate\nas you fill things out' },
  { text: "You'll get an answer right away\nAND see the scholarships you qualify for!" },
  { text: 'This whole process should take 2 minutes :)' },
];

/** Tiko says what the fast track is. */
export function FastTrackerFormTypeWriterScreen() {
  const { schoolData, schoolCMSData } = useSchoolData({ schoolDataGuaranteed: true });
  const { data: user } = useGetUserQuery();
  const { tikoOnboardingService } = useNovariPowerSync();
  const { setFormFields, reset } = useFastTrackFormStore.getState();
  const pages = useFastTrackPages();
  useEffect(reset, [reset]);

  const logo = schoolCMSData?.logo?.url;
  return (
    <View style={styles.screen}>
      <View style={styles.header}>
        <View style={styles.back}>
          <FormHeaderButton />
        </View>
        <NovariText type="body" size="lg" weight="bold">
          In partnership with
        </NovariText>
        {logo ? (
          <NovariImage
            source={logo}
            alt={schoolData.NOVARI_NAME_SHORT ?? undefined}
            contentFit="contain"
            style={styles.logo}
          />
        ) : null}
      </View>
      {/* on a new device the record may still be on its way: greeting and form begin with it */}
      {user && (
        <TypeWriterWithTikoChat
          headerMessage={`Read this first, ${user.first_name ?? ''}\nWe partnered with ${schoolData.NOVARI_NAME_SHORT} to see if you qualify for likely acceptance!`}
          messages={messages}
          buttonTitle="Next"
          buttonDisabledWhileWriting
          onPress={() => {
            setFormFields(readPrefill(user, tikoOnboardingService.getProfile?.()));
            pages.replace('name');
          }}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create(({ colors, spacing }, rt) => ({
  screen: {
    flex: 1,
    paddingTop: rt.insets.top,
    paddingBottom: rt.insets.bottom + STEP_BAR_HEIGHT,
    backgroundColor: colors.brand.white,
  },
  header: { alignItems: 'center', gap: spacing.xs, paddingHorizontal: spacing.sm },
  back: { alignSelf: 'flex-end' },
  logo: { width: 60, height: 60 },
}));
