/*
 * Gathers what one school asks of an applicant and shows it as a column of cards. The route's id
 * picks the requirements, and readApplication turns them into the values that the cards share. If
 * loading ends without a row for the school, its own record supplies the name and a single card
 * says that the requirements are unknown. The sheets are opened through refs from the cards'
 * callbacks.
 */
import { useLocalSearchParams, useRouter } from 'expo-router';
import { useCallback, useMemo, useRef } from 'react';
import { ScrollView, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { NovariBottomSheetModal, type NovariBottomSheetModalHandle } from '@/design/sheets/NovariBottomSheetModal';
import type { SheetHandle } from '@/design/sheets/Sheet';
import { LottieSpinner } from '@/design/surfaces/LottieSpinner';
import { NovariText } from '@/design/text/NovariText';
import type { UserChecklist } from '@/services/applications/UserChecklist';
import { useGetApplicationRequirements } from '@/services/applications/useGetApplicationRequirements';
import { useAwaitsFirstSync } from '@/services/provider/useAwaitsFirstSync';
import { usePushPermissionCheck } from '@/services/reminders/usePushPermissionCheck';
import { useGetLocalSchoolByInunIdQuery } from '@/services/schools/useGetLocalSchoolByInunIdQuery';
import { BackRow } from '../BackRow';
import { CheckList } from '../checklists/CheckList';
import { Deadlines } from './Deadlines';
import { LearnMoreDeadlinesBottomSheet } from './LearnMoreDeadlinesBottomSheet';
import { describeMissingEssays, isForPortals, readApplication } from './readApplication';
import {
  ApplicationFees,
  ApplicationMethod,
  CounselorRecommendation,
  EssayPrompts,
  TeacherRecommendation,
  TestingPolicy,
  TestScores,
  UnknownRequirements,
} from './requirementCards';

/** All that it takes to apply to one school. */
export function ApplicationScreen() {
  const { id } = useLocalSearchParams<{ id: string }>();
  const router = useRouter();
  const { data, isPending, isFetching } = useGetApplicationRequirements({ inun_id: Number(id) });
  const awaitsFirstSync = useAwaitsFirstSync(isFetching, 'catalogue');
  // Memoized so that portals keeps its identity between renders; isForThisSchool depends on it and
  // would otherwise be a new function each time.
  const application = useMemo(() => readApplication(data), [data]);
  const { row, portals } = application;
  // without requirements the school's own record still tells its name
  const isUnknown = !isPending && !row;
  // Asked for only once the requirements have loaded without a row, so a school with requirements
  // doesn't cost a second query.
  const { data: school } = useGetLocalSchoolByInunIdQuery({ inunId: Number(id) }, { enabled: isUnknown });
  const name = row?.NAME ?? school?.NAME;
  const { checkPushPermissions, permissionSheets } = usePushPermissionCheck();
  const learnMoreSheet = useRef<SheetHandle>(null);
  const messageSheet = useRef<NovariBottomSheetModalHandle>(null);
  const isForThisSchool = useCallback((checkList: UserChecklist) => isForPortals(checkList, portals), [portals]);

  // With essays the button leads to the prompts; without them it opens a message that says why
  // there are none, so a press is answered either way.
  const openPrompts = () => {
    if (row && application.hasEssays) {
      router.navigate({ pathname: '/application/[id]/essay-prompts', params: { id: String(row.inun_id) } });
      return;
    }
    messageSheet.current?.present({ title: 'Essay requirements', ...describeMissingEssays(row) });
  };

  // Stands below all the hooks, because React needs them to run in the same order on each render.
  // A row that is already on the device is shown at once; only without one does the first sync
  // hold the page back, so that "unknown" isn't shown too early.
  if (isPending || (awaitsFirstSync && !row)) return <LottieSpinner />;
  // The sheets stay outside the ScrollView and mounted from the start, since present() is called
  // on their refs and does nothing while a ref is empty.
  return (
    <View style={styles.page}>
      <BackRow title="Applications" />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.cards}>
        {name && (
          <NovariText type="body" size="lg" weight="bold" role="heading">
            {name}
          </NovariText>
        )}
        {isUnknown ? (
          <UnknownRequirements />
        ) : (
          <>
            <CheckList type="half-size" exact checkListFindFn={isForThisSchool} />
            <ApplicationMethod portals={portals} />
            <Deadlines
              row={row}
              onLearnMore={() => learnMoreSheet.current?.present()}
              checkPushPermissions={checkPushPermissions}
            />
            <EssayPrompts count={application.essayCount} onPress={openPrompts} />
            <TestingPolicy {...application} />
            {application.areScoresAdvised && <TestScores />}
            <ApplicationFees {...application} />
            <CounselorRecommendation {...application} />
            <TeacherRecommendation {...application} />
          </>
        )}
      </ScrollView>
      <LearnMoreDeadlinesBottomSheet ref={learnMoreSheet} />
      <NovariBottomSheetModal ref={messageSheet} />
      {permissionSheets}
    </View>
  );
}

/**
 * The bottom inset belongs to the scrolled content, not to the page: cards can pass beneath the
 * system bar, yet the last one can be scrolled clear of it.
 */
const styles = StyleSheet.create(({ colors, spacing }, rt) => ({
  page: { flex: 1, paddingTop: rt.insets.top + spacing.xs, backgroundColor: colors.brand.white },
  cards: { gap: spacing.sm, padding: spacing.sm, paddingBottom: rt.insets.bottom + spacing.lg },
}));
