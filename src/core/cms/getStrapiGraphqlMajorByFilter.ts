/*
 * Searches the content service for majors by a piece of their title. Two filters work together:
 * one picks the entry without a school, the other narrows the majors inside that entry.
 */
import type { CmsMajor } from './CmsSchoolRecord';
import { contentFetcher } from './contentFetcher';
import { gql, queryGraphQL } from './queryGraphQL';

const getMajorsByFilter = gql`
  query Majors(
    $majorfilters: ComponentSchoolMajorsFiltersInput
    $schoolMajorsFilters: SchoolMajorFiltersInput
    $pagination: PaginationArg
  ) {
    schoolMajors(filters: $schoolMajorsFilters, pagination: $pagination) {
      majors(filters: $majorfilters, pagination: $pagination) { id display_title school_major_code }
    }
  }
`;

/** The majors whose title holds the text. The list that belongs to no school is the list of all majors. */
export const getStrapiGraphqlMajorByFilter = contentFetcher(
  async (text: string) => {
    // `containsi` ignores case, so "bio" finds "Biology". The one `pagination` variable limits
    // both the outer entries and the majors within, so at most 100 majors come back.
    const data = await queryGraphQL<{ schoolMajors: { majors: CmsMajor[] }[] }>(getMajorsByFilter, {
      schoolMajorsFilters: { school: { inun_id: null } },
      majorfilters: { display_title: { containsi: text } },
      pagination: { pageSize: 100 },
    });
    if (!data?.schoolMajors) throw new Error('The answer holds no majors');
    // When no entry lacks a school, the result is an empty list and not an error.
    return data.schoolMajors[0]?.majors ?? [];
  },
  { failure: 'GraphQL query for major failed: ', fallback: null },
);
