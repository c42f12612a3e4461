/** The five steps of the slider for "onboarding_financial_need", which stores the `value`. */
export const financialDefinitions = [
  {
    value: 'NONE',
    label: 'I have no need for financial aid',
    text: 'You are confident that you will not apply for financial aid when you apply to college',
  },
  {
    value: 'THINKING',
    label: 'I have low need for financial aid',
    text: 'You may apply for some sort of financial aid, but it is not a critical aspect of your search',
  },
  {
    value: 'IMPORTANT',
    label: 'I have moderate need for financial aid',
    text: 'You will apply for financial aid, and you will consider the difference in costs between schools when deciding where to attend',
  },
  {
    value: 'VERY_IMPORTANT',
    label: 'I have high need for financial aid',
    text: 'You will need financial aid to attend college, and the cost of attending will be a very important factor in your final choice',
  },
  {
    value: 'NECESSARY',
    label: 'I have critical need for financial aid',
    text: 'You are unsure if you can go to college because of cost, and priority #1 is full reduction in the cost of attendance',
  },
] as const;
