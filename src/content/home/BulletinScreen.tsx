/*
 * Stacks the sections of the home tab below a search header that stays in place while they scroll.
 * The screen loads nothing itself and hands no data down to the sections. Only the school
 * suggestions get their Section frame, with its title and "View all" link, from here;
 * BulletinSection, for one, brings its own.
 */
import { router } from 'expo-router';
import { ScrollView, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { NovariHeaderWithSearch } from '@/lists/NovariHeaderWithSearch';
import { BulletinSection } from './BulletinSection';
import { CheckInSection } from './CheckInSection';
import { ResourcesSection } from './ResourcesSection';
import { SchoolsYouMayLikeSection } from './SchoolsYouMayLikeSection';
import { Section } from './Section';

/** The home tab: what is new, and what the student could do next. */
export function BulletinScreen() {
  return (
    <View style={styles.page}>
      <NovariHeaderWithSearch />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <BulletinSection />
        <Section
          title="Schools you may like"
          headerButtonText="View all"
          customPressBehavior={() => router.navigate('/schools/recs')}
        >
          <SchoolsYouMayLikeSection />
        </Section>
        <CheckInSection />
        <ResourcesSection />
      </ScrollView>
    </View>
  );
}

/**
 * The paddings and the gap belong to the scrolled content, so the space at the bottom appears only
 * at the end of the scroll.
 */
const styles = StyleSheet.create(({ colors, spacing }) => ({
  page: { flex: 1, backgroundColor: colors.brand.white },
  content: { gap: spacing.md, paddingTop: spacing.sm, paddingBottom: spacing['2xl'] },
}));
