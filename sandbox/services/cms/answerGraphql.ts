/*
 * Answers GraphQL queries from content held in memory. QueryReader cuts the text into tokens and
 * reads them from front to back into a tree of fields, whose arguments already hold the variables'
 * values. answerGraphql then finds the entries for each top field, and pick walks tree and value
 * together to copy what was asked. Lists that are narrowed go through selectEntries, and values
 * through toFlat, so that nothing comes out wrapped.
 */
import { type Selection, selectEntries } from './selectEntries.ts';
import { toFlat } from './toVersion4.ts';

type Variables = Record<string, unknown>;
/**
 * The key is the name in the answer, the name the one in the content: `number: inun_id` gives key
 * number and name inun_id. With onlyFor it is an inline fragment, which has no names of its own.
 */
type Field = { key: string; name: string; args: Record<string, unknown>; fields?: Field[]; onlyFor?: string };
type Content = Record<string, { documentId: string; [field: string]: unknown }[]>;

const lists: Record<string, string> = {
  schools: 'schools',
  schoolMajors: 'school-majors',
  bulletins: 'bulletins',
  checkInQuestionSets: 'check-in-question-sets',
};

/** Answers a query: only the fields that it asks for. A query that can't be read throws. */
export function answerGraphql(query: string, variables: Variables, content: Content): Variables {
  const answer: Variables = {};
  for (const field of new QueryReader(query, variables).read()) {
    if (field.name === 'lesson') {
      // An id that no lesson has ends as null, by way of pick.
      const lesson = content.lessons?.find(({ documentId }) => documentId === field.args.documentId);
      answer[field.key] = pick(lesson, field.fields);
    } else {
      const list = content[lists[field.name] ?? ''];
      if (!list) throw new Error(`Cannot query field "${field.name}" on type "Query".`);
      answer[field.key] = pick(selectEntries(list, field.args as Selection).entries, field.fields);
    }
  }
  return answer;
}

function pick(value: unknown, fields?: Field[]): unknown {
  if (value === null || value === undefined) return null;
  if (!fields) return toFlat(value);
  if (Array.isArray(value)) return value.map((entry) => pick(entry, fields));
  const source = toFlat(value) as Record<string, unknown> | null;
  if (!source) return null;
  const picked: Record<string, unknown> = {};
  for (const field of fields) {
    if (field.onlyFor) {
      // A fragment's fields land beside the others, and only when the value is of the type it asks
      // for.
      if (field.onlyFor === source.__typename) Object.assign(picked, pick(source, field.fields));
      continue;
    }
    const found = source[field.name];
    // Arguments on a nested list narrow it. Without them it stays whole, where selectEntries would
    // cut it to a page of 25.
    const isNarrowed = Array.isArray(found) && Object.keys(field.args).length > 0;
    picked[field.key] = pick(isNarrowed ? selectEntries(found, field.args as Selection).entries : found, field.fields);
  }
  return picked;
}

/** Reads the part of GraphQL that clients of a content service use: one query with variables and inline fragments. */
class QueryReader {
  private readonly tokens: string[];
  private readonly variables: Variables;
  private position = 0;

  constructor(query: string, variables: Variables) {
    // Spaces and commas match nothing and so drop out. The three dots are tried before words,
    // since a word may hold dots and `...on` would otherwise be one token.
    this.tokens = query.replace(/#.*/g, '').match(/"(?:[^"\\]|\\.)*"|\.\.\.|[\w.-]+|[{}()[\]:$!=@]/g) ?? [];
    // A copy, because readVariable writes defaults into it.
    this.variables = { ...variables };
  }

  read(): Field[] {
    if (this.take('query')) {
      // Steps over the query's name, which may be missing.
      if (this.next !== '(' && this.next !== '{') this.position += 1;
      if (this.take('(')) while (!this.take(')')) this.readVariable();
    }
    const fields = this.readFields();
    if (this.next !== undefined) throw new Error(`Syntax Error: Unexpected "${this.next}".`);
    return fields;
  }

  private get next(): string | undefined {
    return this.tokens[this.position];
  }

  private take(token: string): boolean {
    const isNext = this.next === token;
    if (isNext) this.position += 1;
    return isNext;
  }

  private expect(token: string): void {
    if (!this.take(token)) throw new Error(`Syntax Error: Expected "${token}", found "${this.next ?? 'the end'}".`);
  }

  private word(): string {
    const word = this.next;
    if (!word || !/^\w+$/.test(word)) throw new Error(`Syntax Error: Expected a name, found "${word ?? 'the end'}".`);
    this.position += 1;
    return word;
  }

  private readVariable(): void {
    this.expect('$');
    const name = this.word();
    this.expect(':');
    // Skips the type, which isn't checked: `[String!]!` is five tokens, and the loop ends at '=',
    // '$' or ')'.
    while (/^[\w[\]!]+$/.test(this.next ?? '') && this.tokens[this.position] !== '$') this.position += 1;
    if (this.take('=')) {
      const fallback = this.readValue();
      // The default counts where the caller gave nothing or null. Fields are read after this, so
      // their arguments see it.
      this.variables[name] ??= fallback;
    }
  }

  private readFields(): Field[] {
    const fields: Field[] = [];
    this.expect('{');
    while (!this.take('}')) {
      if (this.take('...')) {
        this.expect('on');
        const onlyFor = this.word();
        fields.push({ key: '', name: '', args: {}, onlyFor, fields: this.readFields() });
        continue;
      }
      const key = this.word();
      const name = this.take(':') ? this.word() : key;
      const args = this.take('(') ? this.readPairs(')') : {};
      fields.push({ key, name, args, fields: this.next === '{' ? this.readFields() : undefined });
    }
    return fields;
  }

  /**
   * Reads arguments up to ')' and objects up to '}' in the same way.
   */
  private readPairs(end: string): Record<string, unknown> {
    const pairs: Record<string, unknown> = {};
    while (!this.take(end)) {
      const name = this.word();
      this.expect(':');
      const value = this.readValue();
      // a variable that was not given leaves its argument out
      if (value !== undefined) pairs[name] = value;
    }
    return pairs;
  }

  private readValue(): unknown {
    if (this.take('$')) return this.variables[this.word()];
    if (this.take('{')) return this.readPairs('}');
    if (this.take('[')) {
      const list: unknown[] = [];
      while (!this.take(']')) list.push(this.readValue());
      return list;
    }
    const token = this.next ?? '';
    this.position += 1;
    // numbers, texts, true, false and null read as JSON; what remains is a name from a list, such as PUBLISHED
    return /^(-?\d|"|true$|false$|null$)/.test(token) ? JSON.parse(token) : token;
  }
}
