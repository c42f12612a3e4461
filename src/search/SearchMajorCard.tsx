/*
 * Draws one major from the search results as a card: its prompt text, and below it the common
 * careers as badges when the list holds any. A press leads to the major's lesson.
 */
import { router } from 'expo-router';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import type { SearchMajorResult } from '@/inputs/search/SearchSchemas';
import { BadgeRow, SearchCard } from './SearchCard';

export function SearchMajorCard({ item }: { item: SearchMajorResult }) {
  // A missing or empty lesson_id leaves onPress undefined, so the card then has no route to open.
  // The id is encoded because it fills one segment of the path: a slash inside it would otherwise
  // split the route.
  const { lesson_id, prompt_text, commonCareers } = item;
  return (
    <SearchCard
      label={prompt_text}
      onPress={lesson_id ? () => router.navigate(`/lesson/${encodeURIComponent(lesson_id)}`) : undefined}
    >
      <View style={styles.texts}>
        <NovariText type="body" size="md" weight="bold" color={lightTheme.colors.black}>
          {prompt_text}
        </NovariText>
        {commonCareers.length > 0 && (
          <>
            <NovariText type="label" size="sm" weight="medium" color={lightTheme.colors.neutrals[500]}>
              Common Careers
            </NovariText>
            <BadgeRow labels={commonCareers} />
          </>
        )}
      </View>
    </SearchCard>
  );
}

const styles = StyleSheet.create(({ spacing }) => ({
  texts: { flexGrow: 1, flexShrink: 1, flexBasis: 0, gap: spacing.xs },
}));
