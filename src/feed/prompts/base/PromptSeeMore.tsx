/*
 * A small primary button whose look is fixed here; title, action and disabled state are the
 * caller's.
 */
import { NovariButton } from '@/design/buttons/NovariButton';

type Props = { title: string; onPress: () => void; disabled?: boolean };

export function PromptSeeMore({ title, onPress, disabled }: Props) {
  return <NovariButton size="sm" type="primary" title={title} onPress={onPress} disabled={disabled} />;
}
