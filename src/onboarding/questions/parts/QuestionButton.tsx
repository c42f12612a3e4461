/*
 * Wraps the primary button and picks its title by whether an answer is being edited or given for
 * the first time.
 */
import { IconIndex } from '@/design/assets/IconIndex';
import { NovariButton } from '@/design/buttons/NovariButton';

type Props = {
  onPress: () => void;
  disabled?: boolean;
  isEditing?: boolean;
  hasArrow?: boolean;
};

/** The button with which every question ends. */
export function QuestionButton({ onPress, disabled, isEditing = false, hasArrow = true }: Props) {
  // The arrow is there unless hasArrow is false, also when the title is Save.
  return (
    <NovariButton
      type="primary"
      size="xl"
      title={isEditing ? 'Save' : 'Next'}
      IconTrailing={hasArrow ? IconIndex.v2.ArrowRight : undefined}
      disabled={disabled}
      onPress={onPress}
    />
  );
}
