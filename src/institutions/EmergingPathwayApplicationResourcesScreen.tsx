/*
 * Lists a provider's links as cards below a short introduction. The record comes from the context
 * that the layout above fills, so the screen loads nothing itself and takes no props. Each link's
 * address, header and text become one card, in the order of the record.
 */
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { SchoolDetailsCommonSection } from '@/design/detail/SchoolDetailsCommonSection';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { ApplicationResource } from '@/school/tools/links/ApplicationResource';
import { ToolPage } from '@/school/tools/ToolPage';
import { useEmergingPathwayData } from './EmergingPathwayContext';

/** Steps that lead closer to a provider's programs. */
export function EmergingPathwayApplicationResourcesScreen() {
  // The hook throws when no provider stands above, so this screen must be drawn below the
  // institution's layout.
  const { name, resource_links } = useEmergingPathwayData().emergingPathway;
  // A record without links still gets the title and the introduction; only the list of cards stays
  // empty.
  return (
    <ToolPage title="Useful Links">
      <SchoolDetailsCommonSection title={name}>
        <NovariText type="body" size="md" weight="regular" color={lightTheme.colors.neutrals[600]}>
          Follow the steps below to start to see if this institution fits what you’re looking for.
        </NovariText>
      </SchoolDetailsCommonSection>
      <View style={styles.cards}>
        {resource_links?.map(({ url, header, link_text }, index) => (
          <ApplicationResource
            // biome-ignore lint/suspicious/noArrayIndexKey: two steps may lead to the same page
            key={`${url}-${index}`}
            mode="light"
            Icon={IconIndex.v2.Bookmark}
            uri={url}
            title={header}
            description={link_text}
          />
        ))}
      </View>
    </ToolPage>
  );
}

const styles = StyleSheet.create(({ spacing }) => ({ cards: { gap: spacing.sm } }));
