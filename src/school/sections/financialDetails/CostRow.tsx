/*
 * Draws one line of a cost list, with the label at the left and the amount at the right, in a
 * closed and an open look. The picture folds away as the row opens and the description unfolds.
 * Both stay mounted and animate their size and opacity, so that the row can move between its looks
 * instead of swapping content.
 */
import { View } from 'react-native';
import Animated from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { ThiingsIndex, type ThiingsKey } from '@/design/assets/ThiingsIndex';
import { NovariImage } from '@/design/images/NovariImage';
import { cssTransition } from '@/design/motion/cssTransition';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { plainStyle } from '@/design/theme/plainStyle';

type Props = {
  label: string;
  amount: string;
  /** Only in the closed card. */
  picture?: ThiingsKey;
  /** Only in the open one. */
  description?: string;
  /**
   * A row inside a wrapper that folds by itself can pass a constant true and keep its open look
   * throughout.
   */
  isExpanded: boolean;
  /**
   * Has an effect only while the row is closed; an open row shows each amount in regular weight.
   */
  isStrong?: boolean;
};

const { brand, neutrals } = lightTheme.colors;

export function CostRow({ label, amount, picture, description, isExpanded, isStrong = false }: Props) {
  return (
    <View style={[styles.row, isExpanded && styles.openRow]}>
      {picture && (
        <Animated.View
          style={[
            circle,
            cssTransition(['opacity', 'width', 'marginRight'], {
              opacity: isExpanded ? 0 : 1,
              width: isExpanded ? 0 : 42,
              marginRight: isExpanded ? 0 : 14,
            }),
          ]}
        >
          <NovariImage source={ThiingsIndex[picture]} contentFit="contain" style={styles.picture} />
        </Animated.View>
      )}
      <View style={styles.texts}>
        <NovariText type="body" size="md" weight="regular">
          {label}
        </NovariText>
        {description && (
          <Animated.View
            aria-hidden={!isExpanded}
            style={[
              { overflow: 'hidden' },
              cssTransition(['opacity', 'height'], {
                opacity: isExpanded ? 1 : 0,
                height: isExpanded ? 'auto' : 0,
              }),
            ]}
          >
            <NovariText type="body" size="sm" weight="regular" color={neutrals[400]}>
              {description}
            </NovariText>
          </Animated.View>
        )}
      </View>
      <NovariText
        type="body"
        size={isExpanded ? 'lg' : 'xl'}
        weight={isStrong && !isExpanded ? 'bold' : 'regular'}
        color={brand.boldPurple}
      >
        {amount}
      </NovariText>
    </View>
  );
}

/**
 * It has no width here because the transition sets it: 42 when closed, which makes a circle with
 * the height, and 0 when open. The hidden overflow clips the picture, which stays 40 wide while
 * the circle narrows.
 */
const circle = plainStyle({
  height: 42,
  alignItems: 'center',
  justifyContent: 'center',
  borderRadius: lightTheme.radius.full,
  overflow: 'hidden',
  backgroundColor: brand.lightBlue,
});

/**
 * openRow comes after row in the style list and so replaces its centring: beside an unfolded
 * description the amount stays level with the label at the top.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  openRow: { alignItems: 'flex-start' },
  picture: { width: 40, height: 40 },
  texts: { flex: 1, paddingRight: 12 },
});
