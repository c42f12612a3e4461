/*
 * Combines the bulletins from a query with the ids in useBulletinStore that the student has
 * dismissed. The filtering happens at render, so closing a card takes it off the list at once, and
 * a local switch brings the full list back. Until there is data, the section is a skeleton while
 * loading and a retry message otherwise.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { LoadFailure } from '@/design/surfaces/LoadFailure';
import { Skeleton } from '@/design/surfaces/Skeleton';
import { NovariText } from '@/design/text/NovariText';
import { Bulletin } from './Bulletin';
import { Section } from './Section';
import { useBulletinStore } from './useBulletinStore';
import { useGetBulletinBannersQuery } from './useGetBulletinBannersQuery';

/** The editors' news. What the student puts away is one press away. */
export function BulletinSection() {
  const { data: bulletins, isLoading, refetch } = useGetBulletinBannersQuery();
  const dismissedBanners = useBulletinStore((store) => store.dismissedBanners);
  // Kept in component state, so the switch is off again after a remount, whereas the dismissed ids
  // live in the store.
  const [showsDismissed, setShowsDismissed] = useState(false);

  if (isLoading) {
    return (
      <View style={styles.body}>
        <Skeleton width="100%" height={130} />
      </View>
    );
  }

  // Tests for data and not for an error; an empty array passes and goes on to the list.
  if (!bulletins) {
    return (
      <Section title="News" hideHeaderButtonText>
        <LoadFailure text="We couldn't load the news." onRetry={refetch} />
      </Section>
    );
  }

  // With bulletins a, b and c and b dismissed, unread holds a and c. The lengths 2 and 3 differ,
  // so the header button appears. Stored ids that match no current bulletin change nothing here.
  const unread = bulletins.filter(({ documentId }) => !dismissedBanners.includes(documentId));
  const shown = showsDismissed ? bulletins : unread;
  return (
    <Section
      title="News"
      headerButtonText={showsDismissed ? 'Hide dismissed' : 'Show dismissed'}
      hideHeaderButtonText={unread.length === bulletins.length}
      customPressBehavior={() => setShowsDismissed((old) => !old)}
    >
      <View style={styles.body}>
        {shown.map((bulletin) => (
          <Bulletin key={`bulletin-${bulletin.documentId}`} bulletin={bulletin} />
        ))}
        {shown.length === 0 && (
          <NovariText type="body" size="md" weight="regular">
            No unread news - click above to view dismissed
          </NovariText>
        )}
      </View>
    </Section>
  );
}

const styles = StyleSheet.create(({ spacing }) => ({
  body: { gap: spacing.sm, paddingHorizontal: spacing.sm },
}));
