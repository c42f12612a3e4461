/*
 * Prints a counter from its two props as they come, so an index counted from 0 would read "0/5"; a
 * total of 0 or 1 gives nothing.
 */
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';

/** "Recommendation 2/5", when there are several. */
export function RecommendationTitle({ currentItem, totalItems }: { currentItem: number; totalItems: number }) {
  if (totalItems <= 1) return null;
  return (
    <NovariText type="body" size="lg" weight="bold" color={lightTheme.colors.brand.solidBlack}>
      Recommendation {currentItem}/{totalItems}
    </NovariText>
  );
}
