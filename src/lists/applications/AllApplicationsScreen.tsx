/*
 * Lists the rows of `useApplicationRows` as photo cards below a small checklist; a press on a card
 * opens that school's application. A spinner stands in while the rows are pending, so the empty
 * state shows only once the list is known to be empty. Each time the screen gains focus, it also
 * sends a hint.
 */
import { useFocusEffect, useRouter } from 'expo-router';
import { useCallback } from 'react';
import { FlatList, View } from 'react-native';
import { CheckList } from '@/applications/checklists/CheckList';
import { useSendScreenMessage } from '@/assistant/useSendScreenMessage';
import { LottieSpinner } from '@/design/surfaces/LottieSpinner';
import { SchoolListEmptyState } from '../saves/SchoolListEmptyState';
import { ApplicationCard } from './ApplicationCard';
import { listStyles } from './listStyles';
import { useApplicationRows } from './useApplicationRows';

/** One card for each school that the student applies to. */
export function AllApplicationsScreen() {
  const router = useRouter();
  const { rows, isPending } = useApplicationRows();
  const send = useSendScreenMessage();
  useFocusEffect(
    useCallback(() => {
      // Stays silent without cards to click. `useCallback` matters here: the effect runs again
      // whenever its callback changes, so a new function at each render would repeat the hint.
      if (rows.length > 0) send({ text: "Click to view a school's application!", priority: 'low' });
    }, [rows, send]),
  );

  return (
    <View style={listStyles.page}>
      {isPending ? (
        <LottieSpinner />
      ) : (
        <FlatList
          data={rows}
          keyExtractor={({ inun_id }) => String(inun_id)}
          renderItem={({ item }) => (
            <ApplicationCard
              item={item}
              onPress={() => router.navigate(`/(authenticated)/(full-screen)/application/${item.inun_id}`)}
            />
          )}
          ListHeaderComponent={<CheckList type="miniature" />}
          ListEmptyComponent={<SchoolListEmptyState />}
          windowSize={5}
          bounces={false}
          contentContainerStyle={listStyles.belowHeader}
        />
      )}
    </View>
  );
}
