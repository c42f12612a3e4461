/*
 * Wraps the web-app API's task routes and returns the data of each response. Nothing is caught
 * here, so a failed request rejects for the caller. No method uses `this`, which lets the hooks
 * pass them on as bare functions.
 */
import { webappClient } from '@/core/http/webappClient';
import type { InstitutionalTasksResponse, PortalTaskInput, PortalTasksResponse, TaskUpdate } from './PortalTask';

/** The student's tasks, which the web-app API keeps. */
export const taskService = {
  getTasks: async () => (await webappClient.get<PortalTasksResponse>('/tasks')).data,
  updateTasks: async (update: TaskUpdate) => (await webappClient.patch<unknown>('/tasks', update)).data,
  // The id becomes part of the path, so it is encoded: a slash in it would otherwise start a new
  // segment.
  getTasksForInstitutionProfile: async (inunId: string) =>
    (await webappClient.get<InstitutionalTasksResponse>(`/school/${encodeURIComponent(inunId)}/tasks`)).data,
  createTask: async (task: PortalTaskInput) => (await webappClient.post<unknown>('/tasks', task)).data,
  updateTask: async (task: PortalTaskInput) => (await webappClient.put<unknown>('/tasks', task)).data,
};
