/*
 * Presents one application resource in a sheet, with its title, its description and a button to
 * view it. The parent opens it through the ref by handing over a resource, and Sheet passes that
 * resource on to the render function together with close. Pressing the button first reports the
 * view to analytics and then calls onResourcePress. What opening means is left to the parent.
 */
import type { Ref } from 'react';
import { Pressable, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { BrazeCustomEvents } from '@/core/analytics/BrazeCustomEvents';
import type { ApplicationResource } from '@/core/cms/ApplicationResource';
import { IconIndex } from '@/design/assets/IconIndex';
import { NovariButton } from '@/design/buttons/NovariButton';
import { Sheet, SheetFoot, type SheetHandle } from '@/design/sheets/Sheet';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';

const { black, neutrals } = lightTheme.colors;
export type ResourceHandle = SheetHandle<ApplicationResource>;

type Props = {
  ref?: Ref<ResourceHandle>;
  /**
   * Gets close along with the resource, because the button doesn't close the sheet by itself: it
   * stays open until the receiver calls close.
   */
  onResourcePress: (resource: ApplicationResource, close: () => void) => void;
};

export function ResourceBottomSheet({ ref, onResourcePress }: Props) {
  const view = (resource: ApplicationResource, close: () => void) => {
    const { title, platform, tag } = resource.attributes;
    // Reported on the press and not when the sheet appears, so someone who only reads the
    // description isn't counted. It comes before the handler, so the event is sent even if the
    // page then fails to open. A missing title, platform or tag goes out as an empty string.
    BrazeCustomEvents.resourceViewed({
      resourceId: resource.id,
      resourceTitle: title ?? '',
      platform: platform ?? '',
      tag: tag ?? '',
    });
    onResourcePress(resource, close);
  };

  return (
    <Sheet<ApplicationResource> ref={ref}>
      {(resource, close) => (
        <View style={styles.content}>
          <View style={styles.header}>
            <NovariText type="body" size="lg" weight="bold" role="heading" color={black} style={styles.title}>
              {resource.attributes.title}
            </NovariText>
            <Pressable role="button" aria-label="Close" hitSlop={12} onPress={close}>
              <IconIndex.v2.Close width={18} height={18} color={neutrals[400]} />
            </Pressable>
          </View>
          <NovariText type="body" size="md" weight="regular" color={neutrals[600]}>
            {resource.attributes.description}
          </NovariText>
          <SheetFoot>
            <NovariButton
              type="primary"
              size="xl"
              fullWidth
              title="View resource"
              IconTrailing={IconIndex.v2.ArrowRight}
              onPress={() => view(resource, close)}
            />
          </SheetFoot>
        </View>
      )}
    </Sheet>
  );
}

const styles = StyleSheet.create(({ spacing }) => ({
  content: { gap: spacing.sm, paddingHorizontal: spacing.sm },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: spacing.sm },
  title: { flexShrink: 1 },
}));
