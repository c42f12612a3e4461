import { useGetLocalInstitutionByIdQuery } from '@/institutions/useGetLocalInstitutionByIdQuery';
import type { UserPrompt } from '@/services/prompts/UserPrompt';
import { useGetLocalSchoolByInunIdQuery } from '@/services/schools/useGetLocalSchoolByInunIdQuery';

/** Who pays for a card. Nothing for other kinds of sponsors, or while the record is on its way. */
export function useSponsor(sponsored: UserPrompt['sponsored']) {
  const { entity_id = '', entity_type } = sponsored ?? {};
  const isSchool = entity_type === 'school';
  const school = useGetLocalSchoolByInunIdQuery({ inunId: Number(entity_id) }, { enabled: isSchool });
  const institution = useGetLocalInstitutionByIdQuery(
    { provider_id: entity_id },
    { enabled: entity_type === 'institution' },
  );
  return isSchool ? school.data : institution.data;
}
