/** Where the schools' data comes from. The texts are markdown. */
export const ABOUT_DATA = [
  {
    id: '1',
    title: "Peterson's Data",
    content:
      "One of the longest-standing collections of facts about colleges in the United States, with what schools publish of themselves in the Common Data Set. The data belongs to Peterson's. See [petersons.com](https://www.petersons.com)",
  },
  {
    id: '2',
    title:
      'Integrated Postsecondary Education Data System (IPEDs) from the National Center for Education Statistics (NCES)',
    content:
      'The government’s list of accredited colleges in the U.S., with their majors and much else about each of them. See [nces.ed.gov/ipeds](https://nces.ed.gov/ipeds)',
  },
  {
    id: '3',
    title: 'The Office of Postsecondary Education',
    content:
      'Tells how fairly student athletics are funded, what a campus is like, and what financial aid students receive. See [ope.ed.gov](https://ope.ed.gov)',
  },
  {
    id: '4',
    title: 'Campus Pride Index',
    content:
      'Our certified partner for how welcoming colleges are to LGBTQ students, measured the same way all over the country. The data belongs to Campus Pride. See [campusprideindex.org](https://www.campusprideindex.org)',
  },
  {
    id: '5',
    title: 'PayScale, Inc.',
    content:
      'Its yearly college salary report shows what graduates of each field earn, as alumni of more than 4,000 colleges and universities report it. The data belongs to PayScale. See [payscale.com](https://www.payscale.com)',
  },
  {
    id: '6',
    title: 'US Census Bureau',
    content: 'Who lives in the county around a college, and how that is changing.',
  },
  {
    id: '7',
    title: 'Living Wage',
    content:
      'A university’s calculator of what life costs in a place, from rent to groceries. The data belongs to its authors. See [livingwage.mit.edu](https://livingwage.mit.edu)',
  },
  {
    id: '8',
    title: 'Other Sources',
    content: 'Credible pages on the web about a school, the area around it, and what becomes of its graduates.',
  },
];
