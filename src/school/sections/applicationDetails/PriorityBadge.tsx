import { ThiingsBadge } from '@/design/surfaces/ThiingsBadge';
import type { ApplicationRequirementsRow } from '@/services/applications/ApplicationRequirementsResult';
import { getPriorityBadge } from './applicationDetails';

/** Whether the school takes applications early. */
export const PriorityBadge = ({ requirements }: { requirements: ApplicationRequirementsRow }) => (
  <ThiingsBadge {...getPriorityBadge(requirements)} />
);
