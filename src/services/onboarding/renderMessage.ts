import { Liquid } from 'liquidjs';

/** What to say to a student about an answer, as Liquid templates by question key. */
const templates: Record<string, string> = {
  graduation_year: 'Class of {{ answer }}, nice!',
  currently_in_high_school: `
    {% if answer %}
      Great, you are right on time.
    {% else %}
      No problem, it's never too late.
    {% endif %}`,
};

const engine = new Liquid({ trimTagLeft: true, trimTagRight: true });

export function renderMessage(questionKey: string, answer: unknown): string {
  const template = templates[questionKey];
  if (template === undefined) throw new Error(`No message template found for question: ${questionKey}`);
  return engine.parseAndRenderSync(template, { answer });
}
