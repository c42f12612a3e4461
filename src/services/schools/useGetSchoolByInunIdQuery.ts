import { type UseQueryOptions, useQuery } from '@tanstack/react-query';
import { schoolAttributesSchema } from '@/core/sync/columnDescriptors';
import { SchemaAttributesHandler } from '@/core/sync/SchemaAttributesHandler';
import type { SchoolRecord } from '@/services/entities/SchoolRecord';
import type { RemoteSchool } from './api/RemoteSchool';
import { schoolService } from './api/schoolService';

/** A school as the main API knows it, with its attributes as fields too. */
export type FetchedSchool = RemoteSchool & Partial<SchoolRecord>;

const handler = new SchemaAttributesHandler(schoolAttributesSchema);

/** For pages that need the main API's own record; a school's other pages have theirs from the device. */
export function useGetSchoolByInunIdQuery(
  { inunId }: { inunId: number },
  options?: Partial<UseQueryOptions<FetchedSchool | undefined>>,
) {
  return useQuery({
    queryKey: ['fetched_school', inunId],
    queryFn: async () => {
      const school = await schoolService.getSchoolById({ schoolId: inunId });
      return handler.toTypedData<FetchedSchool>([{ ...school, ...school.attributes }])[0];
    },
    ...options,
  });
}
