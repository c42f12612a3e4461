/*
 * Collects a school's places in all seven rankings into one cached result. The hook takes
 * `schoolService` from the provider and passes it to `rankEverything`, which starts the rankings
 * together and returns them under fixed names.
 */
import { type UseQueryOptions, useQuery } from '@tanstack/react-query';
import { getKey } from '@/core/queryCache/rqUtils';
import { useNovariPowerSync } from '@/services/provider/useNovariPowerSync';
import type { DerivedSchoolData } from './SchoolRanking';
import type { SchoolService } from './SchoolService';

/** A school's places among the student's saved schools. */
export function useGetDerivedSchoolData(inunId: number, options?: Partial<UseQueryOptions<DerivedSchoolData>>) {
  const { schoolService } = useNovariPowerSync();
  // Options are spread last, so a caller can replace even the key and the query function.
  return useQuery({
    queryKey: useGetDerivedSchoolData.getKey(inunId),
    queryFn: () => rankEverything(schoolService, inunId),
    ...options,
  });
}

useGetDerivedSchoolData.getKey = (inunId?: number): readonly unknown[] => getKey(['school', 'derived-data'], inunId);

async function rankEverything(service: SchoolService, inunId: number): Promise<DerivedSchoolData> {
  // Results are matched to names by position alone, so both lists must keep the same order. If one
  // ranking fails, the whole query fails and no partial result is returned.
  const [
    diversityRanking,
    graduationRateRanking,
    costRanking,
    numberOfTeamsRanking,
    earlyCareerSalaryRanking,
    midCareerSalaryRanking,
    jobSatisfactionRanking,
  ] = await Promise.all([
    service.getDiversityRanking(inunId),
    service.getGraduationRateRanking(inunId),
    service.getCostRanking(inunId),
    service.getNumberOfTeamsRanking(inunId),
    service.getEarlyCareerSalaryRanking(inunId),
    service.getMidCareerSalaryRanking(inunId),
    service.getJobSatisfactionRanking(inunId),
  ]);
  return {
    diversityRanking,
    graduationRateRanking,
    costRanking,
    numberOfTeamsRanking,
    earlyCareerSalaryRanking,
    midCareerSalaryRanking,
    jobSatisfactionRanking,
  };
}
