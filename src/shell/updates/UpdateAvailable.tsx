/*
 * Fills the page with a request to update and a single button, which hands the store's address to
 * `openAddress`. It takes no props, keeps no state and offers no way to dismiss it, so it stays
 * for as long as its parent renders it.
 */
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { storeListingUrl } from '@/core/settings/config';
import { ImageIndex } from '@/design/assets/ImageIndex';
import { NovariButton } from '@/design/buttons/NovariButton';
import { NovariImage } from '@/design/images/NovariImage';
import { BrandGradient } from '@/design/surfaces/BrandGradient';
import { NovariText } from '@/design/text/NovariText';
import { openAddress } from '@/platform/openAddress';

/** The only way on is the store: the back end no longer serves this version. */
export function UpdateAvailable() {
  return (
    <BrandGradient style={fill}>
      <View style={styles.page}>
        <View style={styles.message}>
          <NovariImage source={ImageIndex.BrandAvatarDogTransparent} style={styles.avatar} />
          <NovariText type="display" size="md" style={styles.text}>
            Update your app!
          </NovariText>
          <NovariText type="body" size="md" weight="medium" style={styles.text}>
            Looks like your app is not up to date. Install our latest update to continue your search :)
          </NovariText>
        </View>
        <NovariButton
          title="Install Updates"
          type="secondary"
          size="xl"
          color="gray"
          onPress={() => openAddress(storeListingUrl)}
        />
      </View>
    </BrandGradient>
  );
}

/**
 * Needs neither theme nor insets, so a plain constant will do.
 */
const fill = { flex: 1 } as const;

/**
 * The insets are added to the inner page and not to the gradient, so the colour reaches the
 * screen's edges while text and button keep clear of them. `message` takes the height that is left
 * over, which pushes the button to the bottom.
 */
const styles = StyleSheet.create((theme, { insets }) => ({
  page: {
    flex: 1,
    paddingTop: insets.top + theme.spacing.md,
    paddingBottom: insets.bottom + theme.spacing.md,
    paddingHorizontal: theme.spacing.md,
  },
  message: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: theme.spacing.sm },
  avatar: { width: 80, height: 80 },
  text: { color: theme.colors.brand.white, textAlign: 'center' },
}));
