/** What to say to a student about an answer, as Liquid templates by question key. */
export const messageTemplates: Record<string, string> = {
  graduation_year: 'Class of {{ answer }}, nice!',
  currently_in_high_school: `
    {% if answer %}
      Great, you are right on time.
    {% else %}
      No problem, it's never too late.
    {% endif %}`,
};
