import { useWindowDimensions } from 'react-native';
import { NovariText } from '@/design/text/NovariText';

/** The name on a card. One too long for two lines of large letters stands there whole, in smaller ones. */
export function ScholarshipName({ name, color }: { name: string; color?: string }) {
  const isLong = name.length > useWindowDimensions().width / 14;
  return isLong ? (
    <NovariText type="body" size="md" weight="bold" color={color}>
      {name}
    </NovariText>
  ) : (
    <NovariText type="display" size="sm" weight="bold" color={color} numberOfLines={2}>
      {name}
    </NovariText>
  );
}
