/*
 * Takes the provider's id from the route, loads the record and puts it into a context around the
 * stack of pages. The pages below read it from there and need no query for it. Until there is a
 * record the stack isn't drawn, so a page can count on finding one.
 */
import { useLocalSearchParams } from 'expo-router';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { BackButton } from '@/design/detail/BackButton';
import { GeneralLoadingText } from '@/design/surfaces/GeneralLoadingText';
import { LottieSpinner } from '@/design/surfaces/LottieSpinner';
import { lightTheme } from '@/design/theme/lightTheme';
import type { EmergingPathwayPayload } from '@/services/entities/EmergingPathwayPayload';
import { PlainStack } from '@/shell/layouts/PlainStack';
import { EmergingPathway } from './EmergingPathway';
import { useGetLocalInstitutionByIdQuery } from './useGetLocalInstitutionByIdQuery';

/** Everything below "/institution/<id>": the provider's record is read here, once for all of its pages. */
export function EmergingPathwayLayout() {
  const { id } = useLocalSearchParams<{ id: string | string[] }>();
  // The router may give a parameter as a list; then its first entry counts. The query takes a
  // string, so a missing id becomes an empty one.
  const provider_id = (Array.isArray(id) ? id[0] : id) ?? '';
  const { data: provider, isPending } = useGetLocalInstitutionByIdQuery({ provider_id });

  // This must come before the test for a provider: while the query is pending there is no data
  // either, and the waiting page would show instead of the spinner.
  if (isPending) return <LottieSpinner />;
  // The query has ended without a record. The stack isn't there to lead back, so this page brings
  // its own button.
  if (!provider) {
    return (
      <View style={styles.waiting}>
        <GeneralLoadingText />
        <BackButton color={lightTheme.colors.brand.boldPurple} style={styles.back} />
      </View>
    );
  }
  return (
    <EmergingPathway id={provider_id} initialData={provider.entityPayload as EmergingPathwayPayload}>
      <PlainStack />
    </EmergingPathway>
  );
}

const styles = StyleSheet.create(({ colors, spacing }, { insets }) => ({
  waiting: { flex: 1, justifyContent: 'center', backgroundColor: colors.brand.white },
  back: { position: 'absolute', top: insets.top + spacing.xs, left: spacing.sm },
}));
