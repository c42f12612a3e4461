/*
 * Draws the full-width button that submits a rating.
 */
import { StyleSheet } from 'react-native-unistyles';
import { Button } from '@/design/buttons/Button';
import { lightTheme } from '@/design/theme/lightTheme';

type Props = { rating: number | undefined; isSaving: boolean; onPress: () => void };

/**
 * Without a rating it only turns grey and can still be pressed, so `onPress` must cope with
 * `undefined`. Rating 0 is a real choice and gets the purple.
 */
export function UpdateRatingButton({ rating, isSaving, onPress }: Props) {
  const { brand, neutrals } = lightTheme.colors;
  return (
    <Button
      type={rating === undefined ? neutrals[400] : brand.boldPurple}
      title="Update rating"
      size="md"
      loading={isSaving}
      onPress={onPress}
      style={styles.button}
    />
  );
}

const styles = StyleSheet.create({ button: { width: '100%' } });
