import { type Ref, useImperativeHandle, useRef } from 'react';
import { Pressable, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { StyleSheet } from 'react-native-unistyles';
import { BrazeCustomEvents } from '@/core/analytics/BrazeCustomEvents';
import type { ApplicationResource } from '@/core/cms/ApplicationResource';
import { IconIndex } from '@/design/assets/IconIndex';
import { NovariButton } from '@/design/buttons/NovariButton';
import { Sheet, type SheetHandle } from '@/design/sheets/Sheet';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';

const { black, neutrals } = lightTheme.colors;
export type ResourceHandle = SheetHandle<ApplicationResource>;

type Props = { ref?: Ref<ResourceHandle>; onResourcePress: (resource: ApplicationResource) => void };

export function ResourceBottomSheet({ ref, onResourcePress }: Props) {
  const sheet = useRef<ResourceHandle>(null);
  const close = () => sheet.current?.close();
  useImperativeHandle(ref, () => ({ present: (resource) => sheet.current?.present(resource), close }));
  const { bottom } = useSafeAreaInsets();

  const view = (resource: ApplicationResource) => {
    const { title, platform, tag } = resource.attributes;
    BrazeCustomEvents.resourceViewed({
      resourceId: resource.id,
      resourceTitle: title ?? '',
      platform: platform ?? '',
      tag: tag ?? '',
    });
    onResourcePress(resource);
  };

  return (
    <Sheet<ApplicationResource> ref={sheet}>
      {(resource) => (
        <View style={[styles.content, { paddingBottom: Math.max(bottom, lightTheme.spacing.md) }]}>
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
          <NovariButton
            type="primary"
            size="xl"
            fullWidth
            title="View resource"
            IconTrailing={IconIndex.v2.ArrowRight}
            onPress={() => view(resource)}
          />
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
