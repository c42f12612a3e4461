/*
 * Shows the saved entries with their filters and owns the four sheets that the cards and the sort
 * button open. useData supplies one table, which the filter chips, the sort sheet and the list
 * share, so a change made in one shows in the others. Card presses arrive through the actions
 * object, which navigates, presents a sheet through its ref, or removes a school directly. Each
 * time the page gains focus, the reminders are read again at once and the saved list a little
 * later, if it is not fresh.
 */
import { useFocusEffect, useRouter } from 'expo-router';
import { useCallback, useMemo, useRef } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import {
  UpdateApplicationProgressBottomSheet,
  type UpdateApplicationProgressHandle,
} from '@/applications/status/UpdateApplicationProgressBottomSheet';
import { queryClient } from '@/core/queryCache/queryClient';
import { SCHOOL_REMOVAL_CONFIRMATION_DISABLED_KEY } from '@/core/storage/storageKeys';
import { useStoredState } from '@/core/storage/useStoredState';
import { IconIndex } from '@/design/assets/IconIndex';
import { PressToScale } from '@/design/buttons/PressToScale';
import type { SheetHandle } from '@/design/sheets/Sheet';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { savedListDeadlineUtils } from '@/services/reminders/savedListDeadlineUtils';
import { usePushPermissionCheck } from '@/services/reminders/usePushPermissionCheck';
import { useScheduledReminders } from '@/services/reminders/useScheduledReminders';
import { useGetSavedSchoolsQuery } from '@/services/schools/useGetSavedSchoolsQuery';
import { useNavigateToSchoolProfile } from '@/services/schools/useNavigateToSchoolProfile';
import { useRemoveSavedSchoolMutation } from '@/services/schools/useRemoveSavedSchoolMutation';
import { NovariHeaderWithSearch } from '../NovariHeaderWithSearch';
import { Filters, Sort } from './Filters';
import type { CardActions } from './InstitutionCard';
import { ManageDeadlinesBottomSheet, type ManageDeadlinesHandle } from './ManageDeadlinesBottomSheet';
import {
  RemoveSavedSchoolBottomSheet,
  type RemoveSavedSchoolHandle,
  tellRemovalFailed,
} from './RemoveSavedSchoolBottomSheet';
import { SchoolList } from './SchoolList';
import { SortAndFilterBottomSheet } from './SortAndFilterBottomSheet';
import { useData } from './useData';

/** The cards come first: to read a long list again takes a moment, in which nothing is drawn (ms). */
const AFTER_CARDS = 500;
/** At the app's start it has been read already (ms). */
const JUST_READ = 5000;

/** Everything that the student has saved, as a tab's page or as a page of its own. */
export function MySchoolListScreen({ hasTikoHeader = false }: { hasTikoHeader?: boolean }) {
  const { table, isLoading, refetch } = useData();
  // Switched off as a query of its own, so that mounting does not start a read; the focus effect
  // below calls its refetch instead.
  const { refetch: readReminders } = useScheduledReminders({ enabled: false });
  const { checkPushPermissions, permissionSheets } = usePushPermissionCheck();
  const { navigateToSchoolProfile } = useNavigateToSchoolProfile();
  const { mutateAsync: remove } = useRemoveSavedSchoolMutation();
  // Stored on the device and false until the student ticks the box in the removal sheet. From then
  // on a school is removed without a question.
  const [isRemovalSilent, setIsRemovalSilent] = useStoredState(SCHOOL_REMOVAL_CONFIRMATION_DISABLED_KEY, false);

  const statusSheet = useRef<UpdateApplicationProgressHandle>(null);
  const sortSheet = useRef<SheetHandle>(null);
  const deadlineSheet = useRef<ManageDeadlinesHandle>(null);
  const removeSheet = useRef<RemoveSavedSchoolHandle>(null);

  // The callback has to be memoised, because the effect runs again whenever it gets a new
  // function, and without that each render of the focused page would start another read.
  useFocusEffect(
    useCallback(() => {
      // one may have rung since
      void readReminders();
      const timer = setTimeout(() => {
        // A query that the cache does not know counts as read at time 0, which makes it old enough
        // to be read below.
        const { dataUpdatedAt = 0 } = queryClient.getQueryState(useGetSavedSchoolsQuery.getKey()) ?? {};
        // A list read 3 seconds ago has an age of 3000, not above 5000, and is left alone; one
        // read 6 seconds ago is fetched again. With cancelRefetch false, a read already under way
        // is joined and not started over.
        if (Date.now() - dataUpdatedAt > JUST_READ) void refetch({ cancelRefetch: false });
      }, AFTER_CARDS);
      // Leaving the page within the half second cancels the pending read of the list. The read of
      // the reminders has started by then and goes on.
      return () => clearTimeout(timer);
    }, [refetch, readReminders]),
  );

  // The handlers keep their identity until one of the dependencies changes. isRemovalSilent must
  // be among them, or a removal right after the box was ticked would still ask.
  const actions = useMemo(
    (): CardActions => ({
      onPress: navigateToSchoolProfile,
      onApplicationPress: (row) => statusSheet.current?.present({ row }),
      // The order matters: permission first, then the present state of the reminders, then the
      // sheet. The sheet copies its rows on mounting, so they have to be complete before it is
      // presented.
      onDeadlinePress: async (deadlines, item) => {
        // Without permission nothing is presented here; what the check itself has to show comes
        // from permissionSheets at the foot of the page.
        if (!(await checkPushPermissions())) return;
        const current = await savedListDeadlineUtils.getAllDeadlinesNotifications(Number(item.entityId), deadlines);
        deadlineSheet.current?.present({ deadlines: current, item });
      },
      onRemoveSchoolPress: (school) => {
        // mutateAsync returns a promise that rejects on failure, so the catch both tells the
        // student and keeps the rejection from going unhandled. The sheet's way does its own
        // telling.
        if (isRemovalSilent) remove(school.entityId).catch(() => tellRemovalFailed(school));
        else {
          // Runs after a removal that succeeded. An unticked box writes nothing, so the stored
          // value is not touched.
          const onRemoveWithPreference = (isDisabled: boolean) => isDisabled && setIsRemovalSilent(true);
          removeSheet.current?.present({ school, onRemoveWithPreference });
        }
      },
    }),
    [navigateToSchoolProfile, checkPushPermissions, remove, isRemovalSilent, setIsRemovalSilent],
  );

  // The sheets are mounted along with the page and wait for present, which is why their refs can
  // be reached from the handlers. While loading, the controls are left out and the list draws its
  // placeholders.
  return (
    <View style={styles.page}>
      {hasTikoHeader ? <NovariHeaderWithSearch /> : <Header />}
      <NovariText type="body" size="xl" weight="bold" role="heading" style={styles.title}>
        My Saves
      </NovariText>
      {!isLoading && (
        <View style={styles.controls}>
          <Filters table={table} />
          <Sort onSortPress={() => sortSheet.current?.present()} />
        </View>
      )}
      <SchoolList rows={table.rows} isLoading={isLoading} {...actions} />

      <UpdateApplicationProgressBottomSheet ref={statusSheet} />
      <SortAndFilterBottomSheet ref={sortSheet} table={table} />
      <RemoveSavedSchoolBottomSheet ref={removeSheet} />
      <ManageDeadlinesBottomSheet ref={deadlineSheet} />
      {permissionSheets}
    </View>
  );
}

/**
 * Stands in for the search header where the screen is a page of its own. If there is no page to go
 * back to, the arrow leads to the schools tab's list, so it never does nothing.
 */
function Header() {
  const router = useRouter();
  return (
    <View style={styles.header}>
      <PressToScale
        aria-label="Go back"
        hitSlop={10}
        onPress={() => (router.canGoBack() ? router.back() : router.dismissTo('/schools/list'))}
      >
        <IconIndex.v2.ChevronLeft width={28} height={28} color={lightTheme.colors.neutrals[500]} />
      </PressToScale>
    </View>
  );
}

/**
 * The top inset is added to the header's padding to keep the arrow below the status bar or notch.
 */
const styles = StyleSheet.create(({ colors, spacing }, rt) => ({
  page: { flex: 1, gap: spacing.sm, backgroundColor: colors.brand.white },
  header: {
    flexDirection: 'row',
    paddingTop: rt.insets.top + spacing.xs,
    paddingHorizontal: spacing.xs,
  },
  title: { paddingHorizontal: spacing.sm },
  controls: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.xs,
    paddingRight: spacing.sm,
  },
}));
