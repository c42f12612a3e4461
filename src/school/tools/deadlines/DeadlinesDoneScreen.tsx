import { useLocalSearchParams } from 'expo-router';
import { ScrollView, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { ColorIndex } from '@/design/assets/ColorIndex';
import { ImageIndex } from '@/design/assets/ImageIndex';
import { Button } from '@/design/buttons/Button';
import { NovariImage } from '@/design/images/NovariImage';
import { H4 } from '@/design/text/H4';
import { useSchoolData } from '@/school/profile/SchoolContext';
import { useOpenTabPage } from '@/shell/navigation/useOpenTabPage';

const texts = {
  on: (name: string) =>
    `We’ll start sending you reminders about the application deadlines for ${name}. You’ll receive notifications every 10 days across push notifications for this school’s application. \n\n If you ever want to turn off reminders for this school, turn them off in the school’s profile.`,
  off: (name: string) =>
    `We’ve turned those reminders for ${name} off. You can turn them on again in the school’s profile at any time.`,
  blocked: () =>
    'We unfortunately can’t send you reminders if you don’t have push notifications enabled. Please try again if you change your mind!',
};

/** What follows from the student's choice, and from what the phone allows. */
export function DeadlinesDoneScreen() {
  const openTabPage = useOpenTabPage();
  const { reminders } = useLocalSearchParams<{ reminders?: string }>();
  const { schoolData } = useSchoolData({ schoolDataGuaranteed: true });
  const outcome = reminders === 'on' || reminders === 'off' ? reminders : 'blocked';
  return (
    <ScrollView bounces={false} style={styles.page} contentContainerStyle={styles.content}>
      <View style={styles.upper}>
        <NovariImage
          source={outcome === 'blocked' ? ImageIndex.crying : ImageIndex.success}
          contentFit="contain"
          style={styles.picture}
        />
      </View>
      <H4 color={ColorIndex.grey700} customTextStyle={styles.text}>
        {texts[outcome](schoolData.NOVARI_NAME ?? schoolData.NAME ?? 'this school')}
      </H4>
      <Button
        type="black"
        size="md"
        outline
        title="Back"
        onPress={() => openTabPage('/schools/recs')}
        style={styles.button}
        textStyle={{ color: ColorIndex.black1 }}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create(({ colors, spacing }) => ({
  page: { flex: 1, backgroundColor: colors.brand.white },
  content: { flexGrow: 1, alignItems: 'center', gap: spacing.lg, padding: spacing.md },
  upper: { flex: 1, minHeight: 160, justifyContent: 'center' },
  picture: { width: 76, height: 76 },
  text: { flex: 1, textAlign: 'center' },
  button: { width: '90%', alignSelf: 'center', backgroundColor: 'transparent' },
}));
