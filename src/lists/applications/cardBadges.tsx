/*
 * Shows a student's own estimate and the state of an application as coloured badges that open a
 * menu to change them, and a plain badge with an essay count. Both editable badges read the same
 * stored status by `inunId` through `useStatus` and hand their wording, colour and values to
 * `BadgeDropdown`. A pick goes back through `change` to the mutation; neither badge keeps a copy,
 * so what it shows comes from the query.
 */
import { tellStatusFailed } from '@/applications/status/UpdateApplicationProgressBottomSheet';
import { type Icon, IconIndex } from '@/design/assets/IconIndex';
import { BadgeV2, type BadgeV2Props } from '@/design/surfaces/BadgeV2';
import { PopupMenu } from '@/inputs/menu/PopupMenu';
import {
  type StatusChange,
  useGetApplicationStatusQuery,
  useUpdateApplicationStatusMutation,
} from '@/services/applications/applicationStatusQueries';
import {
  type ApplicationChance,
  type ApplicationProgress,
  applicationChances,
  applicationProgresses,
} from '@/services/applications/SavedSchoolApplicationStatus';

type Color = BadgeV2Props['color'];

const chanceColors: Record<ApplicationChance, Color> = {
  'Wild Card': 'red',
  Reach: 'yellow',
  Target: 'purple',
  Safety: 'green',
};
/**
 * Being a `Record` over the progress type, this map stops compiling when a new progress value has
 * no colour.
 */
const progressColors: Record<ApplicationProgress, Color> = {
  'In Progress': 'lightblue',
  Applied: 'lightblue',
  Accepted: 'green',
  Waitlisted: 'yellow',
  Rejected: 'red',
  Attending: 'green',
};

type Props = { inunId: string; schoolName: string };

/** How likely the student thinks it is to get in. */
export function ChancesBadge({ inunId, schoolName }: Props) {
  // The chance is also the dropdown's `key`, so a changed value mounts a new menu instead of
  // updating the open one.
  const { chance, change } = useStatus(inunId);
  return (
    <BadgeDropdown
      key={chance}
      name={`Chances, ${schoolName}`}
      badgeProps={{ label: chance ?? 'Chances', color: chance ? chanceColors[chance] : 'gray' }}
      values={applicationChances}
      onSelect={(value) => change({ chance: value })}
    />
  );
}

/** How far the application has come. */
export function ProgressBadge({ inunId, schoolName }: Props) {
  const { progress, change } = useStatus(inunId);
  return (
    <BadgeDropdown
      key={progress}
      name={`Status, ${schoolName}`}
      badgeProps={{
        label: progress ?? 'Status',
        color: progress ? progressColors[progress] : 'gray',
        IconLeading: progress === 'Attending' ? IconIndex.v2.ThumbUp : undefined,
      }}
      values={applicationProgresses}
      onSelect={(value) => change({ progress: value })}
    />
  );
}

export const EssayCountBadge = ({ numberOfEssays }: { numberOfEssays: number }) => (
  <BadgeV2 size="md" color="gray" label={`${numberOfEssays} total supplemental essays`} />
);

function useStatus(inunId: string) {
  const { data: status } = useGetApplicationStatusQuery(inunId);
  const { mutate } = useUpdateApplicationStatusMutation({ onError: tellStatusFailed });
  // Null and an empty string both become undefined here, because the badges fall back to their
  // grey label with `??`, which would let an empty string through.
  return {
    chance: status?.chance || undefined,
    progress: status?.progress || undefined,
    // Carries just the field that was picked, `{ chance }` or `{ progress }`, not the whole
    // status.
    change: (applicationStatus: StatusChange['applicationStatus']) => mutate({ inunId, applicationStatus }),
  };
}

type DropdownProps<Value extends string> = {
  name: string;
  badgeProps: Pick<BadgeV2Props, 'color' | 'IconLeading'> & { label: string };
  values: readonly Value[];
  onSelect: (value: Value) => void;
};

function BadgeDropdown<Value extends string>({ name, badgeProps, values, onSelect }: DropdownProps<Value>) {
  return (
    <PopupMenu
      aria-label={`${name}: ${badgeProps.label}`}
      items={values.map((value) => ({ key: value, label: value }))}
      onSelect={({ key }) => onSelect(key as Value)}
    >
      <BadgeV2 size="md" {...badgeProps} IconTrailing={ChevronDown} />
    </PopupMenu>
  );
}

/**
 * A left chevron turned 270 degrees clockwise points down. The style comes after the spread props
 * and so replaces one passed in.
 */
const turned = { transform: [{ rotate: '270deg' }] };
const ChevronDown: Icon = (props) => <IconIndex.v2.ChevronLeft {...props} style={turned} />;
