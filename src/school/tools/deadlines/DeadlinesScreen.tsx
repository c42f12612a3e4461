import { useMutation, useQuery } from '@tanstack/react-query';
import { useNavigation, useRouter } from 'expo-router';
import { useState } from 'react';
import { Pressable, ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import Toast from 'react-native-toast-message';
import { StyleSheet } from 'react-native-unistyles';
import { ColorIndex } from '@/design/assets/ColorIndex';
import { Button } from '@/design/buttons/Button';
import { BackButton } from '@/design/detail/BackButton';
import { deg } from '@/design/surfaces/deg';
import { GradientView } from '@/design/surfaces/GradientView';
import { LoadFailure } from '@/design/surfaces/LoadFailure';
import { LottieSpinner } from '@/design/surfaces/LottieSpinner';
import { BodyText } from '@/design/text/BodyText';
import { NovariText } from '@/design/text/NovariText';
import { openInAppBrowser } from '@/platform/openAddress';
import { schoolService } from '@/services/schools/api/schoolService';
import type { FetchedSchool } from '@/services/schools/useGetSchoolByInunIdQuery';
import { DeadlinesCheckBox } from './DeadlinesCheckBox';
import { type Choices, getDeadlineChanges, toDeadlineRows } from './deadlineRows';
import { PushNotificationsModal } from './PushNotificationsModal';
import { pushNotificationsReminder } from './pushNotificationsReminder';

const GRADIENT = deg(118);

/** Which of the school's deadlines the back end reminds the student of. */
export function DeadlinesScreen({ school }: { school: FetchedSchool }) {
  const router = useRouter();
  const navigation = useNavigation();
  const insets = useSafeAreaInsets();
  const id = String(school.inum_id);
  const [choices, setChoices] = useState<Choices>({});
  const [isAsking, setIsAsking] = useState(false);

  const deadlines = useQuery({
    queryKey: ['school-deadlines', id],
    queryFn: async () => (await schoolService.getDeadlinesById({ schoolId: id })) ?? null,
    // the answer holds the student's reminders, which other devices change too
    refetchOnMount: 'always',
  });
  const { data } = deadlines;
  const isRolling = data?.deadline === 'Rolling';
  const rows = data ? toDeadlineRows(data, new Date()) : [];
  const changes = getDeadlineChanges(rows, choices);
  const actions = Object.values(changes).map(({ action }) => action);

  const leave = (reminders: 'on' | 'off' | 'blocked') => {
    setIsAsking(false);
    router.navigate({ pathname: '/school/[id]/deadlines/done', params: { id, reminders } });
  };
  const update = useMutation({
    mutationFn: () => schoolService.updateSelectedDeadlines(school, changes),
    onSuccess: async () => {
      await deadlines.refetch();
      setChoices({});
      // who has gone on meanwhile isn't called back
      if (!navigation.isFocused()) return;
      // who only switched reminders off needs no permission for them
      if (!actions.includes('add')) leave('off');
      else if (await pushNotificationsReminder.shouldShowNotificationNoConditions()) setIsAsking(true);
      else leave('on');
    },
    onError: () =>
      Toast.show({
        type: 'error',
        text1: 'Your reminders could not be updated',
        text2: 'Your choice is still here. Please try again.',
      }),
  });

  if (deadlines.isPending || update.isPending) return <LottieSpinner />;
  return (
    <ScrollView
      bounces={false}
      style={styles.page}
      contentContainerStyle={[styles.content, { paddingTop: insets.top + 8, paddingBottom: insets.bottom + 24 }]}
    >
      <Header schoolId={id} hasLesson={!!data} />
      <NovariText
        role="heading"
        type="display"
        size="sm"
        weight="medium"
        color={ColorIndex.grey900}
        numberOfLines={2}
        adjustsFontSizeToFit
      >
        {school.NOVARI_NAME ?? school.name}
      </NovariText>
      {!data && (
        <LoadFailure
          text="We are still searching for the deadlines for this school. Sorry!"
          onRetry={() => deadlines.refetch()}
        />
      )}
      {data && (
        <>
          {rows.map(({ key, title, shownDate, isReadOnly, isScheduled }) => (
            <DeadlinesCheckBox
              key={key}
              text={title}
              date={shownDate}
              readOnly={isReadOnly}
              selected={choices[key] ?? isScheduled}
              setSelected={(isSelected) => setChoices({ ...choices, [key]: isSelected })}
            />
          ))}
          {isRolling && <BodyText size="sm">This school may have rolling deadline</BodyText>}
          <BodyText size="sm" customTextStyle={styles.centred}>
            Select the deadlines you care about to receive reminders leading up to the date. Always check a school’s
            admission’s page to confirm their deadline for your application!
          </BodyText>
          {school.url && (
            <Pressable role="link" hitSlop={8} onPress={() => openInAppBrowser(school.url)} style={styles.website}>
              <NovariText type="body" size="md" weight="medium" color={ColorIndex.buttonBlue}>
                View website
              </NovariText>
            </Pressable>
          )}
          <UpdateButton disabled={actions.length === 0} onPress={() => update.mutate()} />
        </>
      )}
      <PushNotificationsModal isVisible={isAsking} onClose={(isAllowed) => leave(isAllowed ? 'on' : 'blocked')} />
    </ScrollView>
  );
}

function Header({ schoolId, hasLesson }: { schoolId: string; hasLesson: boolean }) {
  const router = useRouter();
  return (
    <View style={styles.header}>
      <BackButton color="#919399" />
      {hasLesson && (
        <Pressable
          role="button"
          onPress={() =>
            router.navigate({ pathname: '/school/[id]/deadlines/what-do-deadlines-mean', params: { id: schoolId } })
          }
          style={styles.lesson}
        >
          <NovariText type="body" size="smmd" weight="medium" color={ColorIndex.buttonBlue}>
            What do these dates mean?
          </NovariText>
        </Pressable>
      )}
    </View>
  );
}

const UpdateButton = ({ disabled, onPress }: { disabled: boolean; onPress: () => void }) => (
  <View>
    {!disabled && (
      <GradientView colors={['#BEE4FF', '#FEB58C']} locations={[0.04, 1]} {...GRADIENT} style={styles.gradient} />
    )}
    <Button
      type="transparent"
      size="md"
      title="Update reminders"
      disabled={disabled}
      onPress={onPress}
      style={styles.update}
      textStyle={{ color: disabled ? ColorIndex.grey2 : ColorIndex.black1 }}
    />
  </View>
);

const styles = StyleSheet.create(({ colors, radius, spacing }) => ({
  page: { flex: 1, backgroundColor: colors.brand.white },
  content: { gap: spacing.sm, paddingHorizontal: spacing.sm },
  header: { minHeight: 42, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  lesson: {
    justifyContent: 'center',
    minHeight: 42,
    paddingHorizontal: spacing.sm,
    borderRadius: radius.mdlg,
    backgroundColor: ColorIndex.blue50,
  },
  centred: { textAlign: 'center' },
  website: { alignSelf: 'center', paddingVertical: spacing.xxs },
  gradient: { position: 'absolute', top: 0, left: 0, right: 0, height: 56, borderRadius: 16 },
  update: { width: '100%', borderColor: 'transparent', backgroundColor: 'transparent' },
}));
