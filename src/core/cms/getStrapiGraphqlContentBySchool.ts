/*
 * Asks the content service over GraphQL for the school with a given `inun_id` and returns the
 * first match, or null. The query text is assembled once, when the module loads; a call adds just
 * its variables, the filter and the publication status. `queryGraphQL` sends it and unwraps the
 * answer, and `contentFetcher` wraps the whole reader; `useGetAdditionalData` takes the `orThrow`
 * form of the result.
 */
import { config } from '@/core/settings/config';
import type { CmsSchoolRecord } from './CmsSchoolRecord';
import { contentFetcher } from './contentFetcher';
import { gql, queryGraphQL } from './queryGraphQL';

/**
 * Spliced into the query as plain text, so one field the schema doesn't know makes the service
 * refuse the whole query, not just one picture.
 */
const namedFile = 'alternativeText caption ext formats height mime name previewUrl size url width';
const galleryFile = 'formats height mime previewUrl size url width';

/**
 * Majors stop at the first 100, since no second page is requested. Gallery media can be of several
 * types, so the fields are chosen by type in fragments.
 */
const getSchoolByInunId = gql`
  query getSchoolByInunId($filters: SchoolFiltersInput, $status: PublicationStatus) {
    schools(status: $status, filters: $filters) {
      inun_id
      logo { ${namedFile} }
      school_major {
        majors(pagination: { pageSize: 100 }) { id display_title school_major_code }
      }
      fast_track {
        acceptance_criterion { class_standing_modifier criterion_type id minimum_threshold modifier_minimum }
        acceptance_video { ${namedFile} }
        documentId
        eligible_grades
        for_school
        requested_data { data_type id is_required name }
        scholarship_points_criterion { criterion_type id maxValue minValue points class_standing_modifier }
        scholarship_tiers { amount display_name id points_threshold }
      }
      media_gallery {
        forSchool
        media {
          ... on ComponentFeaturedContentFeaturedContent {
            id
            category
            cta { display_text url }
            featured
            slides { subtitle media { ${galleryFile} } }
            title
            name
          }
          ... on ComponentMediaRawMedia {
            id
            featured
            title
            sub_title
            media_file { ${galleryFile} }
          }
        }
      }
    }
  }
`;

/** What the content service knows of a school; null when it knows nothing. Only production keeps to what is published. */
export const getStrapiGraphqlContentBySchool = contentFetcher(
  async (inunId: number | string) => {
    const data = await queryGraphQL<{ schools: CmsSchoolRecord[] }>(getSchoolByInunId, {
      filters: { inun_id: { eq: inunId } },
      status: config.channel === 'production' ? 'PUBLISHED' : 'DRAFT',
    });
    // A missing `schools` counts as a failure, while an empty list is a valid answer: `{ schools:
    // [] }` passes this check and ends as null.
    if (!data?.schools) throw new Error('The answer holds no schools');
    const [school] = data.schools;
    console.info(
      school ? `School ${inunId} has CMS graphql data!` : `School ${inunId} does not have any CMS graphql data.`,
    );
    return school ?? null;
  },
  { failure: 'GraphQL query for school failed: ', fallback: null },
);
