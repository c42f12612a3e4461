import { webappClient } from '@/core/http/webappClient';
import type { PortalTaskInput, PortalTasksResponse, TaskUpdate } from './PortalTask';
import type { InstitutionalTasksResponse } from './useGetTasksForInstitutionalProfileQuery';

/** The next one first; what has no day comes last, and a day keeps the order in which its tasks came. */
const byDay = <Task>(tasks: Task[], getDay: (task: Task) => string | null | undefined): Task[] => {
  const day = (task: Task) => getDay(task)?.slice(0, 10) || 'none';
  return [...tasks].sort((first, second) => day(first).localeCompare(day(second)));
};

/** The student's tasks, which the web-app API keeps. Lists come in the order of their days. */
export const taskService = {
  getTasks: async (): Promise<PortalTasksResponse> => {
    const { data } = await webappClient.get<PortalTasksResponse>('/tasks');
    return { ...data, tasks: byDay(data.tasks, ({ due_date }) => due_date) };
  },
  updateTasks: async (update: TaskUpdate) => (await webappClient.patch<unknown>('/tasks', update)).data,
  getTasksForInstitutionProfile: async (inunId: string): Promise<InstitutionalTasksResponse> => {
    const path = `/school/${encodeURIComponent(inunId)}/tasks`;
    const { data } = await webappClient.get<InstitutionalTasksResponse>(path);
    return { ...data, tasks: data.tasks && byDay(data.tasks, ({ dueDate }) => dueDate) };
  },
  createTask: async (task: PortalTaskInput) => (await webappClient.post<unknown>('/tasks', task)).data,
  updateTask: async (task: PortalTaskInput) => (await webappClient.put<unknown>('/tasks', task)).data,
};
