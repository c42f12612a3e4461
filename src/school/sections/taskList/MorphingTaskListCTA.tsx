/*
 * Fixes the words, picture and sizes of the task list's call to action, while the caller supplies
 * its state, press handler and timing.
 */
import type { ComponentProps } from 'react';
import { MorphingCallToAction } from '@/school/cards/MorphingCallToAction';

type Props = Pick<ComponentProps<typeof MorphingCallToAction>, 'isExpanded' | 'onPress' | 'transitionConfig'>;

export const MorphingTaskListCTA = (props: Props) => (
  <MorphingCallToAction
    title="View All Tasks"
    description={'Check all your pending and\ncompleted tasks for this school'}
    picture="toDoList"
    lift={92}
    height={90}
    {...props}
  />
);
