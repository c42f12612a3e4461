/*
 * Tells a student whose fast-track application was deferred what happens next, and can turn that
 * into a request for contact. The school, its logo and the stored status come from the school
 * context; whether the checkbox appears is settled once, on opening. The tick is only local state
 * until Finish is pressed. Then a ticked box is sent as a new status, the school data is reloaded
 * and the page is left, while an unticked one leaves without a request.
 */
import { useLocalSearchParams } from 'expo-router';
import { useState } from 'react';
import { Pressable, ScrollView, View } from 'react-native';
import Toast from 'react-native-toast-message';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { ImageIndex } from '@/design/assets/ImageIndex';
import { NovariImage } from '@/design/images/NovariImage';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { useSchoolData } from '@/school/profile/SchoolContext';
import { FastTrackStatus } from '@/services/fasttrack/FastTrackSubmission';
import { useSubmitFastTrackPatchMutation } from '@/services/fasttrack/useSubmitFastTrackPatchMutation';
import { ConfirmButton } from '../parts/ConfirmButton';
import { useFastTrackPages } from '../useFastTrackPages';

const { boldPurple, solidBlack } = lightTheme.colors.brand;

/** The school wants to know more, and the student can ask it to get in touch. */
export function FastTrackerFormNeedMoreTimeScreen() {
  const { schoolId, schoolData, schoolCMSData, userFastTrackData, setForceSchoolDataReload } = useSchoolData({
    schoolDataGuaranteed: true,
  });
  // Only its truthiness counts, so any non-empty value brings up the checkbox, even the text
  // "false".
  const { firstView } = useLocalSearchParams<{ firstView?: string }>();
  // stays while the page is open: the answer changes the status
  const [canAsk] = useState(!!firstView || userFastTrackData?.status === FastTrackStatus.DeferredDoNotFollowUp);
  const [isTicked, setIsTicked] = useState(false);
  // While the request runs, isPending disables Finish, so a second press can't send the status
  // twice.
  const { mutateAsync: patch, isPending } = useSubmitFastTrackPatchMutation();
  const pages = useFastTrackPages();
  const school = schoolData.NOVARI_NAME_SHORT;
  const logo = schoolCMSData?.logo?.url;

  // The order matters: the request is awaited first, so neither the reload nor the success message
  // nor the way back happens unless it went through. The button drops the promise with void, which
  // is why a failed request has to be caught in here.
  const finish = async () => {
    if (isTicked) {
      try {
        await patch({ schoolId, patch_payload: { status: FastTrackStatus.DeferredFollowUp } });
      } catch {
        Toast.show({ type: 'error', text1: 'That could not be sent', text2: 'Please try again.' });
        // Staying on the page keeps the tick, so pressing Finish again repeats the request.
        return;
      }
      // The time gives a later call a new value, where a constant would stay the same.
      setForceSchoolDataReload(Date.now());
      Toast.show({ type: 'success', text1: `Your information has been saved and ${school} will be in touch` });
    }
    pages.finish();
  };

  // Capitalised because JSX takes a lowercase tag for a built-in element, not for a variable.
  const Box = isTicked ? IconIndex.v2.CheckboxChecked : IconIndex.v2.CheckboxEmpty;
  return (
    <View style={styles.screen}>
      <ScrollView bounces={false} contentContainerStyle={styles.content}>
        {logo ? <NovariImage source={logo} contentFit="contain" style={styles.logo} /> : null}
        <NovariImage source={ImageIndex.BrandAvatarDog} style={styles.avatar} />
        <NovariText type="body" size="xl" weight="bold" role="heading" color={boldPurple} style={styles.text}>
          Looks like we need more deets
        </NovariText>
        <NovariText type="body" size="lg" weight="regular" color={solidBlack} style={styles.text}>
          {`Your fast-track acceptance has been deferred, but that's okay!\n\n${
            canAsk
              ? `Get support from ${school} by checking the box below`
              : `Look out for someone from ${school} to contact you about your application`
          }`}
        </NovariText>
      </ScrollView>
      <View style={styles.footer}>
        {canAsk && (
          <Pressable
            role="checkbox"
            aria-checked={isTicked}
            onPress={() => setIsTicked(!isTicked)}
            style={({ pressed }) => [styles.choice, pressed && styles.pressed]}
          >
            <Box color={boldPurple} />
            <NovariText type="body" size="md" weight="medium" color={boldPurple} style={styles.choiceText}>
              Contact me about my fast-track
            </NovariText>
          </Pressable>
        )}
        <ConfirmButton title="Finish" disabled={isPending} onPress={() => void finish()} />
      </View>
    </View>
  );
}

/**
 * The footer sits outside the ScrollView, so Finish stays in view while the text scrolls. Its
 * bottom padding is the larger of inset and spacing: an inset of 34 and a spacing of 16 would give
 * 34, no inset 16.
 */
const styles = StyleSheet.create(({ colors, opacity, radius, spacing }, rt) => ({
  screen: { flex: 1, backgroundColor: colors.brand.lightBlue },
  content: {
    alignItems: 'center',
    gap: { xs: spacing.xs, iPhone: spacing.md },
    paddingHorizontal: spacing.sm,
    paddingTop: rt.insets.top + spacing.md,
  },
  // on a small phone the text would end below the buttons
  logo: { width: { xs: 48, iPhone: 80 }, height: { xs: 48, iPhone: 80 } },
  avatar: { width: { xs: 80, iPhone: 140 }, height: { xs: 80, iPhone: 140 }, borderRadius: radius.full },
  text: { textAlign: 'center' },
  footer: { gap: spacing.sm, padding: spacing.sm, paddingBottom: Math.max(rt.insets.bottom, spacing.sm) },
  choice: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs, minHeight: 44 },
  pressed: { opacity: opacity[70] },
  choiceText: { flexShrink: 1 },
}));
