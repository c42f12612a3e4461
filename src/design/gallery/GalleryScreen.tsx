import { Redirect, useLocalSearchParams } from 'expo-router';
import { Component, type ComponentType, type ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { config } from '@/core/settings/config';
import { NovariText } from '@/design/text/NovariText';

type Section = { title: string; Gallery: ComponentType };

/** Every `*.gallery.tsx` file of the app, found by the bundler: a new one needs no entry anywhere. */
const files = require.context('../..', true, /\.gallery\.tsx$/);

/**
 * The developers' shop window: each component with its variants, on one page.
 * "?only=button" shows the sections whose title holds that word.
 */
export function GalleryScreen() {
  const { only = '' } = useLocalSearchParams<{ only?: string }>();
  if (config.channel !== 'develop') return <Redirect href="/" />;

  const sections = files
    .keys()
    .map((key): Section => files(key).default)
    .filter(({ title }) => title.toLowerCase().includes(only.toLowerCase()))
    .sort((a, b) => a.title.localeCompare(b.title));

  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      {sections.map(({ title, Gallery }) => (
        <View key={title} style={styles.section}>
          <NovariText type="display" size="sm" weight="bold">
            {title}
          </NovariText>
          <SectionBoundary>
            <Gallery />
          </SectionBoundary>
        </View>
      ))}
    </ScrollView>
  );
}

/** One broken section doesn't take the others with it. */
class SectionBoundary extends Component<{ children: ReactNode }, { error?: Error }> {
  override state: { error?: Error } = {};

  static getDerivedStateFromError(error: Error) {
    return { error };
  }

  override render() {
    const { error } = this.state;
    if (!error) return this.props.children;
    return (
      <NovariText type="body" size="sm">
        {String(error.stack ?? error)}
      </NovariText>
    );
  }
}

const styles = StyleSheet.create((theme) => ({
  page: { flex: 1, backgroundColor: theme.colors.brand.white },
  content: { padding: theme.spacing.sm, paddingBottom: theme.spacing['3xl'], gap: theme.spacing.lg },
  section: { gap: theme.spacing.sm },
}));
