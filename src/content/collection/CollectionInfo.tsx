/*
 * Draws the centred heading of a collection: a badge, the name, and a line with the member count
 * and the number saved. While isLoading is set, three skeleton bars stand in for those parts. It
 * fetches nothing: CollectionScreen passes in the record and the count, and uses the result as the
 * header of its list.
 */
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import type { EntityCollection } from '@/core/cms/EntityCollection';
import { BadgeV2 } from '@/design/surfaces/BadgeV2';
import { Skeleton } from '@/design/surfaces/Skeleton';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';

type Props = { data?: EntityCollection | null; isLoading: boolean; savedCount: number };

function countMembers({ attributes }: EntityCollection): string {
  const { category, schools, providers } = attributes;
  // The category alone decides which list is counted, so a "Colleges" record with 3 schools and 2
  // providers reads "3 schools". A missing list counts as 0.
  return category === 'Colleges' ? `${schools?.length ?? 0} schools` : `${providers?.length ?? 0} providers`;
}

/** What the collection is, and how far the student has come with it. */
export function CollectionInfo({ data, isLoading, savedCount }: Props) {
  if (isLoading) {
    return (
      <View style={styles.column}>
        <Skeleton width={58} height={20} />
        <Skeleton width={180} height={20} />
        <Skeleton width={100} height={20} />
      </View>
    );
  }
  // From here on data may still be null: the name and the count are then blank, while the saved
  // number still shows. The texts in the row double as React keys, so they have to differ from
  // each other.
  return (
    <View style={styles.column}>
      <BadgeV2 label="Collection" color="darkgray" size="sm" containerStyle={styles.centered} />
      <NovariText
        type="body"
        size="lg"
        weight="bold"
        color={lightTheme.colors.black}
        role="heading"
        style={styles.name}
      >
        {data?.attributes.name}
      </NovariText>
      <View style={styles.row}>
        {[data ? countMembers(data) : '', '•', `${savedCount} saved`].map((text) => (
          <NovariText key={text} type="label" size="sm" weight="medium" color={lightTheme.colors.neutrals[500]}>
            {text}
          </NovariText>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create(({ spacing }) => ({
  column: { alignItems: 'center', gap: spacing.xs, paddingTop: spacing.xs },
  centered: { alignSelf: 'center' },
  name: { textAlign: 'center' },
  row: { flexDirection: 'row', gap: spacing.xs },
}));
