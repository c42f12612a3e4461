/*
 * Draws the icon that matches a field's status, or nothing while `show` is falsy; a missing status
 * counts as "normal", which has the help icon.
 */
import { IconIndex } from '@/design/assets/IconIndex';
import type { FieldStatus } from './NovariInputV2.types';

const icons = {
  success: IconIndex.v2.InputSuccess,
  error: IconIndex.v2.InputError,
  normal: IconIndex.v2.InputHelp,
};

type Props = { status?: FieldStatus; show?: boolean; color?: string };

export function NovariInputV2Icon({ status = 'normal', show, color }: Props) {
  const StatusIcon = icons[status];
  return show ? <StatusIcon color={color} /> : null;
}
