import { httpClient } from '@/core/http/httpClient';

export type PrepareStep = { link: string; header: string; text: string };

/** Pages that help a student to prepare for the school. */
export async function getPrepareSteps({ schoolId }: { schoolId: string | number }): Promise<{
  response: PrepareStep[];
}> {
  const { data } = await httpClient.get<{ response: PrepareStep[] }>(
    `user/school/prepare/${encodeURIComponent(schoolId)}`,
  );
  return data;
}
