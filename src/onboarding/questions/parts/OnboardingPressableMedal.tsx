/*
 * Puts a small picture into a ChoiceChip and fixes its role to checkbox; the state of the choice
 * passes straight through from the owner.
 */
import { ThiingsIndex } from '@/design/assets/ThiingsIndex';
import { NovariImage } from '@/design/images/NovariImage';
import { ChoiceChip } from './ChoiceChip';

type Props = {
  title: string;
  icon: keyof typeof ThiingsIndex;
  selected: boolean;
  onPress: () => void;
};

/** A chip with a picture, of which any number can be chosen. */
export function OnboardingPressableMedal({ title, icon, selected, onPress }: Props) {
  // The picture is a child of the chip, which places it before the label.
  return (
    <ChoiceChip role="checkbox" label={title} selected={selected} onPress={onPress}>
      <NovariImage source={ThiingsIndex[icon]} contentFit="contain" style={picture} />
    </ChoiceChip>
  );
}

const picture = { width: 22, height: 22 };
