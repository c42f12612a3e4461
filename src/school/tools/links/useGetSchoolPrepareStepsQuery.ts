import { useQuery } from '@tanstack/react-query';
import { schoolService } from '@/services/schools/api/schoolService';

/** Five minutes (ms). */
const FRESH = 300_000;

/** The pages that help a student to prepare for the school, in their order. */
export function useGetSchoolPrepareStepsQuery({ schoolId }: { schoolId: number }) {
  return useQuery({
    queryKey: ['schoolPrepareStepsQuery', schoolId],
    queryFn: async () => (await schoolService.getPrepareSteps({ schoolId })).response ?? [],
    staleTime: FRESH,
  });
}
