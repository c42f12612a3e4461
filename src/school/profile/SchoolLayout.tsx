/*
 * Takes a school's id from the route, loads the school's data and lays a stack of pages beneath
 * SchoolBase, which shares the data with all of them. A spinner stands in while the data loads,
 * and a notice with a way back when there is no such school. The `index` page is drawn as soon as
 * the school itself is there, while the other pages wait until the shared context says that it is
 * complete.
 */
import { Stack } from 'expo-router';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { NovariButton } from '@/design/buttons/NovariButton';
import { LateSpinner } from '@/design/surfaces/LateSpinner';
import { NovariText } from '@/design/text/NovariText';
import { useSerializedNavigation } from '@/shell/navigation/useSerializedNavigation';
import { SchoolBase } from './SchoolBase';
import { useSchoolData } from './SchoolContext';
import { useSchoolLayoutData } from './useSchoolLayoutData';

/** Milliseconds */
const SPINNER_DELAY = 300;

/** Loads a school once for all of its pages. They lie on a stack, so that the first one waits beneath the others. */
export function SchoolLayout() {
  const { params, getDeserializedParams } = useSerializedNavigation<{ entityId: string | number }>();
  // The id may come as text or as a number; Number makes "123" and 123 the same id, and so the
  // same key below.
  const inunId = Number(getDeserializedParams().entityId || params.id);
  // Another id mounts a new School, so the state of its loading hook starts afresh.
  return <School key={inunId} inunId={inunId} />;
}

function School({ inunId }: { inunId: number }) {
  const { school, quizData, gamesData, strapiData, tasksData, isLoading, ...data } = useSchoolLayoutData(inunId);

  // This check has to come first: while loading goes on, a missing school doesn't yet mean that
  // there is none.
  if (isLoading) return <LateSpinner after={SPINNER_DELAY} />;
  if (!school) return <SchoolUnavailable />;
  return (
    <SchoolBase
      schoolId={school.INUN_ID}
      initialData={school}
      zadEzud={quizData}
      games={gamesData}
      cmsData={strapiData}
      isComplete={data.isComplete}
      isContentAwaited={data.isContentAwaited}
      tasks={tasksData}
      derivedData={data.derivedData}
      userFastTrackData={data.userFastTrackData}
      applicationData={data.applicationData}
      setForceSchoolDataReload={data.setForceSchoolDataReload}
    >
      <Stack
        screenOptions={{ headerShown: false }}
        screenLayout={({ route, children }) =>
          // the school's first page can begin with what there is
          route.name === 'index' ? children : <WhenComplete>{children}</WhenComplete>
        }
      />
    </SchoolBase>
  );
}

/**
 * A component of its own because it reads the context, which exists only beneath SchoolBase and
 * not in School itself. The page isn't mounted before the data is complete, so its hooks and first
 * states can start from all of it.
 */
function WhenComplete({ children }: { children: ReactNode }) {
  return useSchoolData().isComplete ? children : <LateSpinner after={SPINNER_DELAY} />;
}

function SchoolUnavailable() {
  const { goBack } = useSerializedNavigation();
  return (
    <View style={styles.unavailable}>
      <NovariText type="display" size="xs" weight="bold" role="heading" style={styles.text}>
        This school is no longer available
      </NovariText>
      <NovariText type="body" size="md" weight="regular" style={styles.text}>
        It may have been removed or is temporarily unavailable.
      </NovariText>
      <NovariButton type="secondary" color="color" size="sm" title="Go back" onPress={() => goBack('/')} />
    </View>
  );
}

const styles = StyleSheet.create(({ spacing }) => ({
  unavailable: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.sm,
    paddingHorizontal: spacing.lg,
  },
  text: { textAlign: 'center' },
}));
