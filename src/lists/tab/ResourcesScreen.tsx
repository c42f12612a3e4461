/*
 * Lists application resources as cards, two to a row, and opens the chosen one in the in-app
 * browser. A press on a card presents the resource in the sheet through a ref, and the sheet's
 * button calls back into open with the resource and a way to close. One sheet serves all cards, so
 * it stands beside the scroll view and not inside a card. While the query is pending a spinner
 * replaces the page, sheet included.
 */
import { useRef, useState } from 'react';
import { Pressable, ScrollView, useWindowDimensions, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { CONTEXTUAL_TIKO_HEADER_HEIGHT } from '@/assistant/CONTEXTUAL_TIKO_HEADER_HEIGHT';
import { BACKPACK_HANDLE_HEIGHT } from '@/backpack/backpackConstants';
import type { ApplicationResource } from '@/core/cms/ApplicationResource';
import { useGetStrapiApplicationResourcesQuery } from '@/core/cms/useGetStrapiApplicationResourcesQuery';
import { NovariImageCloudinary } from '@/design/images/NovariImageCloudinary';
import { BrandGradient } from '@/design/surfaces/BrandGradient';
import { DOWN } from '@/design/surfaces/deg';
import { GradientView } from '@/design/surfaces/GradientView';
import { LottieSpinner } from '@/design/surfaces/LottieSpinner';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { openInAppBrowser } from '@/platform/openAddress';
import { ResourceBottomSheet, type ResourceHandle } from './ResourceBottomSheet';

const { white } = lightTheme.colors.brand;

/** Guides and templates for applications. */
export function ResourcesScreen() {
  const { data: resources, isPending } = useGetStrapiApplicationResourcesQuery();
  // Null until the sheet is mounted, hence the optional call on a card's press.
  const sheet = useRef<ResourceHandle>(null);

  // The sheet stays up while the browser is being opened, and closes once that call has answered.
  // A false answer is logged and closes the sheet just the same. A resource without an address
  // leaves before either step, with the sheet still open.
  const open = async ({ attributes }: ApplicationResource, close: () => void) => {
    const address = attributes.resource?.data?.attributes.url;
    if (!address) return;
    if (!(await openInAppBrowser(address))) {
      console.error(`There was an error opening the web browser for ${address}`);
    }
    close();
  };

  // Past this line, missing resources mean that loading has failed, and the message below is
  // shown. An empty list is not a failure: it gives a page without cards and without the message.
  if (isPending) return <LottieSpinner />;
  return (
    <View style={styles.page}>
      <ScrollView contentContainerStyle={styles.cards}>
        {resources?.map((resource) => (
          <ResourceCard key={resource.id} resource={resource} onPress={() => sheet.current?.present(resource)} />
        ))}
        {!resources && (
          <NovariText
            type="body"
            size="md"
            weight="regular"
            color={lightTheme.colors.neutrals[600]}
            style={styles.unreachable}
          >
            We couldn't load the resources. Check your connection, then come back.
          </NovariText>
        )}
      </ScrollView>
      <ResourceBottomSheet ref={sheet} onResourcePress={open} />
    </View>
  );
}

function ResourceCard({ resource, onPress }: { resource: ApplicationResource; onPress: () => void }) {
  const { title, tag, thumbnail } = resource.attributes;
  const address = thumbnail?.data?.attributes.url;
  // Starts from whether there is an address and turns false when the picture fails to load. Both
  // cases end at the brand gradient, so the white text has a coloured ground without a photo too.
  const [hasPicture, setHasPicture] = useState(Boolean(address));
  // In a window 400 wide a side is 176: two cards take 352 and leave 48 for the gap, and a third
  // no longer fits. The side is also the minimum height, so a card is square until its text needs
  // more.
  const side = 0.44 * useWindowDimensions().width;
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed }) => [styles.card, { width: side, minHeight: side }, pressed && styles.pressed]}
    >
      {hasPicture ? (
        <>
          <NovariImageCloudinary
            uri={address}
            contentFit="cover"
            style={StyleSheet.absoluteFill}
            onError={() => setHasPicture(false)}
          />
          <GradientView colors={SHADE} {...DOWN} style={StyleSheet.absoluteFill} />
        </>
      ) : (
        <BrandGradient style={StyleSheet.absoluteFill} />
      )}
      <NovariText type="body" size="md" weight="bold" color={white} numberOfLines={2} adjustsFontSizeToFit>
        {title}
      </NovariText>
      <NovariText type="body" size="sm" weight="regular" color={white}>
        {tag}
      </NovariText>
    </Pressable>
  );
}

/**
 * Darkens the photo from 20 to 83 per cent black, as the white title and tag lie at the lower end
 * of the card.
 */
const SHADE = ['rgba(0, 0, 0, 0.2)', 'rgba(0, 0, 0, 0.83)'];

const styles = StyleSheet.create(({ colors, opacity, radius, spacing }) => ({
  page: { flex: 1, backgroundColor: colors.brand.white },
  cards: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: spacing.xs,
    paddingTop: CONTEXTUAL_TIKO_HEADER_HEIGHT,
    paddingBottom: BACKPACK_HANDLE_HEIGHT,
  },
  card: {
    justifyContent: 'flex-end',
    gap: spacing.xxs,
    padding: spacing.sm,
    borderRadius: radius.mdlg,
    overflow: 'hidden',
  },
  pressed: { opacity: opacity[80] },
  unreachable: { padding: spacing.lg, textAlign: 'center' },
}));
