/*
 * A small "Go" button whose accessible label adds the section's name, because the visible word is
 * the same for each section.
 */
import { NovariButton } from '@/design/buttons/NovariButton';

type Props = {
  /** Name of the section that it leads to. */
  section: string;
  onPress: () => void;
};

export function GoButton({ section, onPress }: Props) {
  return (
    <NovariButton
      type="secondary"
      size="sm"
      color="brand-gradient"
      title="Go"
      aria-label={`Go to ${section}`}
      textStyle={{ fontSize: 12 }}
      onPress={onPress}
    />
  );
}
