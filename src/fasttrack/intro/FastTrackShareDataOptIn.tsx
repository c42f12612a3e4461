import { useEffect } from 'react';
import { ScrollView, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { goBack } from '@/assistant/forms/FormHeader';
import { STEP_BAR_HEIGHT } from '@/assistant/forms/FormStepBar';
import { Button } from '@/design/buttons/Button';
import { BaseLoginScreen } from '@/design/surfaces/BaseLoginScreen';
import { BodyText } from '@/design/text/BodyText';
import { H2 } from '@/design/text/H2';
import { lightTheme } from '@/design/theme/lightTheme';
import { useSchoolData } from '@/school/profile/SchoolContext';
import { useUpdateUserMutation } from '@/services/user/useUpdateUserMutation';
import { useFastTrackFormStore } from '../useFastTrackFormStore';
import { useFastTrackPages } from '../useFastTrackPages';

/** Nothing goes to a school before the student has agreed. */
export function FastTrackShareDataOptIn() {
  const { schoolData } = useSchoolData({ schoolDataGuaranteed: true });
  const { mutate: updateUser } = useUpdateUserMutation();
  const pages = useFastTrackPages();
  useEffect(useFastTrackFormStore.getState().reset, []);

  const allow = () => {
    // the student needn't wait: the form itself says that they agreed
    updateUser({ information_consent: true });
    pages.replace('');
  };

  return (
    <BaseLoginScreen>
      <ScrollView bounces={false} contentContainerStyle={styles.content}>
        <View style={styles.texts}>
          <H2 color={lightTheme.colors.brand.solidBlack} customTextStyle={styles.text}>
            Just one thing first
          </H2>
          <BodyText size="lg" customTextStyle={[styles.text, styles.reason]}>
            {`To fast-track to ${schoolData.NOVARI_NAME_SHORT}, you need to agree to share your information with educational providers`}
          </BodyText>
        </View>
        <View style={styles.buttons}>
          <Button type="transparent" title="Go back" onPress={goBack} style={styles.back} textStyle={styles.backText} />
          <Button type="primary" title="Allow sharing" onPress={allow} style={styles.allow} />
        </View>
      </ScrollView>
    </BaseLoginScreen>
  );
}

const styles = StyleSheet.create(({ colors, spacing }, rt) => ({
  content: {
    flexGrow: 1,
    justifyContent: 'space-between',
    gap: spacing.lg,
    padding: spacing.sm,
    paddingBottom: Math.max(rt.insets.bottom, spacing.sm) + STEP_BAR_HEIGHT,
  },
  texts: { gap: spacing.xxs, paddingTop: spacing.md },
  text: { textAlign: 'center' },
  reason: { color: colors.neutrals[900] },
  buttons: { gap: 12 },
  back: { alignSelf: 'stretch', borderColor: colors.black },
  backText: { color: colors.black },
  allow: { alignSelf: 'stretch' },
}));
