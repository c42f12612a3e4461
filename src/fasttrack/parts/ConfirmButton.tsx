import { IconIndex } from '@/design/assets/IconIndex';
import { NovariButton } from '@/design/buttons/NovariButton';

type Props = { title: string; onPress: () => void; disabled?: boolean };

export function ConfirmButton(props: Props) {
  return <NovariButton {...props} type="primary" size="xl" fullWidth IconTrailing={IconIndex.v2.ArrowRight} />;
}
