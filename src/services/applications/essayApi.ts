/*
 * Fetches essay prompts by portal or by school and checks each answer against a schema before
 * handing it on. The schemas also give the exported types, so a changed field changes both. Failed
 * requests and answers of the wrong shape leave the fetch functions alike, as an `EssayApiError`
 * naming the endpoint. The health check runs both fetches and turns their errors into plain
 * results.
 */
import { z } from 'zod';
import { RequestError } from '@/core/http/RequestError';
import { webappClient } from '@/core/http/webappClient';
import { DEFAULT_ESSAY_SCHOOL_INUN_ID } from '@/core/settings/config';

/**
 * Nullable is not optional: a field may be null but must be present, or parsing fails. Fields not
 * listed here are stripped from the result.
 */
const EssayApiResponseSchema = z.object({
  id: z.number(),
  title: z.string(),
  prompt: z.string(),
  deadline: z.string().nullable(),
  forSchool: z.string().nullable(),
  documentId: z.string(),
  word_count: z.number().nullable(),
  character_count: z.number().nullable(),
  is_supplemental: z.boolean(),
  condition_detail: z.string().nullable(),
  requirement_type: z.string(),
  supplemental_slot: z.number(),
});

/**
 * Either list may be absent without failing the parse, so callers that need both can check with
 * `hasAllEssays`.
 */
const PortalEssaysApiResponseSchema = z.object({
  portals: z
    .array(
      z.object({
        app: z.string(),
        schools: z.array(z.string()),
        essays: z.array(EssayApiResponseSchema),
        essay_count: z.number(),
      }),
    )
    .optional(),
  school_supplemental_essays: z
    .array(
      z.object({
        inun_id: z.number(),
        school_name: z.string(),
        supplemental_essays: z.array(EssayApiResponseSchema),
        supplemental_count: z.number(),
      }),
    )
    .optional(),
});

const ApplicationPortalSchema = z.object({
  id: z.number(),
  documentId: z.string(),
  portal_name: z.string(),
  portal_deadline: z.string().nullable(),
  application_essays: z.array(EssayApiResponseSchema),
});

/**
 * Stricter than the essay lists above: a null `regular_deadline` or `interview`, for example,
 * rejects the whole answer, not just this school.
 */
const SchoolRequirementsSchema = z.object({
  id: z.number(),
  ea_1: z.string().nullable(),
  ea_2: z.string().nullable(),
  ed_1: z.string().nullable(),
  ed_2: z.string().nullable(),
  essays: z.object({
    id: z.number(),
    application_portal: ApplicationPortalSchema,
    supplemental_essays: z.array(EssayApiResponseSchema),
  }),
  school: z.string().nullable(),
  inun_id: z.number(),
  priority: z.string().nullable(),
  forSchool: z.string(),
  interview: z.string(),
  documentId: z.string(),
  essay_type: z.string(),
  app_portals: z.array(z.object({ id: z.number(), portal: z.string() })),
  publishedAt: z.string(),
  counselor_rec: z.boolean(),
  essay_optional: z.boolean(),
  enrollment_year: z.number(),
  app_fee_domestic: z.number(),
  regular_deadline: z.string(),
  rolling_deadline: z.boolean(),
  teacher_rec_count: z.number(),
  supplemental_count: z.number(),
  additional_deadlines: z.array(z.unknown()),
  app_fee_international: z.number(),
  additional_internal_notes: z.string().optional(),
});

/**
 * Only a school's own essays carry its `inun_id`; portal essays keep the common shape.
 */
const SchoolEssaysApiResponseSchema = z.object({
  schools: z.array(
    z.object({
      inun_id: z.number(),
      school_name: z.string(),
      requirements: SchoolRequirementsSchema,
      supplemental_essays: z.array(EssayApiResponseSchema.extend({ inun_id: z.number() })),
      nested_portal_essays: z.array(ApplicationPortalSchema),
    }),
  ),
});

export type PortalEssays = z.infer<typeof PortalEssaysApiResponseSchema>;
export type SchoolEssays = z.infer<typeof SchoolEssaysApiResponseSchema>;
export type SchoolRequirements = z.infer<typeof SchoolRequirementsSchema>;

const API_CONFIG = {
  endpoints: {
    portalEssays: '/application-requirements/essays/by-portal',
    schoolEssays: '/application-requirements/essays/by-school',
  },
};
type Endpoint = keyof typeof API_CONFIG.endpoints;

export class EssayApiError extends Error {
  override readonly name = 'EssayApiError';
  readonly endpoint: Endpoint;
  /** Missing when the server didn't answer, or answered something that is no list of essays. */
  readonly statusCode?: number;

  constructor(message: string, endpoint: Endpoint, statusCode?: number) {
    super(message);
    this.endpoint = endpoint;
    this.statusCode = statusCode;
  }
}

/** Every application portal with its essay prompts, and every school with its own. */
export async function fetchEssaysByPortal(): Promise<PortalEssays> {
  try {
    const { data } = await webappClient.get(API_CONFIG.endpoints.portalEssays);
    // Stays inside the `try`, so that a schema mismatch is converted to an `EssayApiError` as
    // well.
    return PortalEssaysApiResponseSchema.parse(data);
  } catch (error) {
    throw toEssayApiError(error, 'portalEssays', 'portal essays');
  }
}

/**
 * Empty lists count as present, and null or undefined gives false. It looks only at the two lists,
 * not at their entries.
 */
export function hasAllEssays(answer: unknown): answer is Required<PortalEssays> {
  const { portals, school_supplemental_essays } = (answer ?? {}) as PortalEssays;
  return Array.isArray(portals) && Array.isArray(school_supplemental_essays);
}

/** What one school asks of an applicant, with all essay prompts. */
export async function fetchEssaysBySchool(inunId: number): Promise<SchoolEssays> {
  try {
    const { data } = await webappClient.get(API_CONFIG.endpoints.schoolEssays, { params: { inun_id: inunId } });
    return SchoolEssaysApiResponseSchema.parse(data);
  } catch (error) {
    throw toEssayApiError(error, 'schoolEssays', 'school essays', ` for ${inunId}`);
  }
}

function toEssayApiError(error: unknown, endpoint: Endpoint, what: string, whose = ''): EssayApiError {
  // A `RequestError` without a response falls through to the next branch and is reported without a
  // status.
  if (error instanceof RequestError && error.response) {
    const { status } = error.response;
    // For school 123 and status 500 this reads "Failed to fetch school essays for 123: 500". A
    // status of 0 is shown as "Unknown status" but still passed on as 0.
    return new EssayApiError(`Failed to fetch ${what}${whose}: ${status || 'Unknown status'}`, endpoint, status);
  }
  if (error instanceof Error) {
    // Turns "portal essays" into "Portal essays" to begin the sentence.
    const subject = what.charAt(0).toUpperCase() + what.slice(1);
    return new EssayApiError(`${subject} API request failed: ${error.message}`, endpoint);
  }
  // Reached when something other than an `Error` was thrown, such as a bare string.
  return new EssayApiError(`Unknown error occurred while fetching ${what}`, endpoint);
}

type Health = { status: 'ok' } | { status: 'error'; error: string };

export async function checkEssayApiHealth(): Promise<{ portal: Health; school: Health }> {
  // Turns a rejection into a value, so a failing portal request doesn't keep the school from being
  // probed.
  const probe = (request: Promise<unknown>): Promise<Health> =>
    request.then(
      () => ({ status: 'ok' }),
      (error: EssayApiError) => ({ status: 'error', error: error.message }),
    );
  // The probes run one after the other: the school request starts only once the portal request has
  // settled.
  const portal = await probe(fetchEssaysByPortal());
  const school = await probe(fetchEssaysBySchool(DEFAULT_ESSAY_SCHOOL_INUN_ID));
  return { portal, school };
}
