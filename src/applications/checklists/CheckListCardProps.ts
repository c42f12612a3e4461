import type { UserChecklist } from '@/services/applications/UserChecklist';

export type CheckListCardProps = {
  checkList: UserChecklist;
  /** Ends when the checklist has been read again. */
  onTaskChanged: (checklistId: string, taskId: string, completed: boolean) => Promise<void>;
  onViewTasksPress: (checkList: UserChecklist) => void;
};
