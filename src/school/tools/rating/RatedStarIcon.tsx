import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { usePartnerColors } from '@/school/cards/usePartnerColors';

const { boldPurple, white } = lightTheme.colors.brand;

type Props = {
  /** The student's stars, 1 to 5. */
  rating: number;
  color: string;
};

/** A star that holds the student's rating. */
export function RatedStarIcon({ rating, color }: Props) {
  const { isPartnered, backgroundColor, foregroundColor } = usePartnerColors('glass');
  return (
    <View style={styles.box}>
      <IconIndex.v2.RateStarFilled width={30} height={30} color={color} />
      <View style={[styles.badge, { backgroundColor: isPartnered ? backgroundColor : boldPurple }]}>
        <NovariText type="body" size="sm" weight="bold" color={isPartnered ? foregroundColor : white}>
          {rating}
        </NovariText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create(({ radius }) => ({
  // it takes no more room than the icons beside it, or its label would stand lower than theirs
  box: { width: 24, height: 24, marginVertical: -2, alignItems: 'center', justifyContent: 'center' },
  badge: {
    position: 'absolute',
    minWidth: 18,
    height: 18,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
  },
}));
