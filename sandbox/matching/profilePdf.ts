/*
 * Builds the PDF of a shared profile from the database on each call. The request's row names the
 * student and the chosen options; the query of each chosen part then yields lines of text, which
 * are gathered with a font size each. toPdf sets these lines on pages and writes the objects,
 * their offsets and the trailer by hand, so object numbers and byte positions must agree with each
 * other.
 */
import type { PGlite } from '@electric-sql/pglite';

/**
 * Keyed by the option names in `parts`; a key that is absent counts as not chosen.
 */
type Options = Record<string, boolean>;

/** The parts that a student can choose, each with the query that fills it. */
const parts: [option: string, title: string, lines: string][] = [
  [
    'profile_and_basic_interests',
    'Profile and basic interests',
    `SELECT initcap(replace(question_key, '_', ' ')) || ': ' || CASE jsonb_typeof(answer)
         WHEN 'array' THEN (SELECT string_agg(replace(value, '_', ' '), ', ') FROM jsonb_array_elements_text(answer))
         ELSE answer #>> '{}' END AS line
       FROM (SELECT question_id, answer_value -> 'answer' AS answer FROM user_onboarding_answers WHERE supabase_id = $1) AS a
       JOIN onboarding_questions q ON q.id = a.question_id
       WHERE question_key IN ('graduation_year', 'zip_code', 'campus_setting', 'size_of_school_range') ORDER BY 1`,
  ],
  ['academic_interests', 'Academic interests', interests(`= 'Academic'`)],
  ['career_interests', 'Careers', interests(`= 'Career'`)],
  ['experiential_interests', 'Student life', interests(`NOT IN ('Academic', 'Career')`)],
  ['saved_schools', 'Saved schools', schools('saved_schools', 'NOT m.deleted')],
  [
    'recommended_schools',
    'Recommended schools',
    schools('matched_schools', 'NOT coalesce(m.saved OR m.dismissed, false)'),
  ],
];

/**
 * The argument is the operator and right side of a comparison, put into the SQL as it stands, so
 * it must be a constant of the code and never input.
 */
function interests(ofDomain: string): string {
  return `SELECT prompt_text AS line FROM user_prompts u JOIN prompts_json p USING (prompt_id)
    WHERE supabase_id = $1 AND domain ${ofDomain} AND user_response->>'reaction' IN ('IMPORTANT', 'EXTRA_IMPORTANT')
    ORDER BY u.sort_order`;
}

/** Programs stand on the same lists. */
function schools(table: string, condition: string): string {
  // A row without a programme has a null name there and falls through to the school's name and
  // city; concat_ws leaves out whichever of these is null.
  return `SELECT coalesce(p.payload->>'name', concat_ws(', ', s.payload->>'NAME', s.payload->>'CITY')) AS line
    FROM ${table} m LEFT JOIN schools_json s USING (inun_id) LEFT JOIN institution_providers_json p USING (provider_id)
    WHERE supabase_id = $1 AND ${condition} ORDER BY 1`;
}

/** A profile that a student asked to share, as a PDF; null when there is no such request. */
export async function profilePdf(database: PGlite, requestId: string): Promise<Buffer | null> {
  // The id is compared as text, so one of the wrong shape finds no row instead of failing on a
  // cast. Without a user the name comes back as an empty string, not null.
  const { rows } = await database.query<{ supabase_id: string; selected_options_json: Options; name: string | null }>(
    `SELECT supabase_id, selected_options_json, concat_ws(' ', first_name, last_name) AS name
     FROM user_profile_share LEFT JOIN users ON users.id = supabase_id WHERE user_profile_share.id::text = $1`,
    [requestId],
  );
  const request = rows[0];
  if (!request) return null;
  const lines: [text: string, size: number][] = [[request.name || 'A student on Novari', 24]];
  for (const [option, title, query] of parts) {
    if (!request.selected_options_json[option]) continue;
    const { rows: found } = await database.query<{ line: string }>(query, [request.supabase_id]);
    // A chosen part without rows still gets its title.
    lines.push([title, 15], ...found.map(({ line }): [string, number] => [`-  ${line}`, 11]));
  }
  return toPdf(lines);
}

/** The simplest PDF there is: lines of text on pages of letter size. */
function toPdf(lines: [text: string, size: number][]): Buffer {
  const pages: string[] = [];
  // Starting at 0 makes the first line open a page: 0 - 52.8 is below the margin of 60.
  let top = 0;
  for (const [text, size] of lines) {
    // Titles get more room than entries: size 15 takes 33 points, size 11 takes 17.6.
    const height = size * (size > 12 ? 2.2 : 1.6);
    if (top - height < 60) {
      pages.push('');
      top = 740;
    }
    top -= height;
    // the fonts that every reader has know Latin letters only
    const safe = text.replace(/[\\()]/g, '\\$&').replace(/[^\x20-\xff]/g, '?');
    // The current page is taken off, lengthened by this line and put back.
    pages.push(`${pages.pop()}BT /F1 ${size} Tf 60 ${Math.round(top)} Td (${safe}) Tj ET\n`);
  }

  // Objects 1 to 3 are the catalog, the page list and the font. Each page then takes two numbers,
  // itself and its content: the first 4 and 5, the second 6 and 7.
  const pageIds = pages.map((_, index) => 4 + index * 2);
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    `<< /Type /Pages /Count ${pages.length} /Kids [${pageIds.map((id) => `${id} 0 R`).join(' ')}] >>`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica /Encoding /WinAnsiEncoding >>',
    ...pages.flatMap((content, index) => [
      `<< /Type /Page /Parent 2 0 R /MediaBox [0 0 612 792] /Resources << /Font << /F1 3 0 R >> >> /Contents ${5 + index * 2} 0 R >>`,
      `<< /Length ${content.length} >>\nstream\n${content}endstream`,
    ]),
  ];
  let file = '%PDF-1.4\n';
  // Offsets count characters, which equal bytes only because the text was cut to \xff and is
  // written as latin1.
  const places = objects.map((object, index) => {
    const place = file.length;
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
    return place;
  });
  // Every entry must be exactly 20 bytes long, the space before the line break included.
  const table = places.map((place) => `${String(place).padStart(10, '0')} 00000 n \n`).join('');
  // file.length is read before the text is appended, so it points at "xref".
  file += `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n${table}trailer\n<< /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${file.length}\n%%EOF\n`;
  return Buffer.from(file, 'latin1');
}
