import { UIManager } from 'react-native';

/*
 * A browser takes a page out of the layout while another one covers it, and would tell each of its parts that it has no
 * size any more: when the page came back, all that goes by a size would move to its place anew. On a phone the parts
 * keep theirs, so here nobody is told.
 */
type Measure = (node: Element, callback: (...place: number[]) => void) => void;

const views = UIManager as unknown as { measure: Measure };
const measure = views.measure.bind(views);
views.measure = (node, callback) =>
  measure(node, (...place) => {
    if (node.getClientRects().length > 0) callback(...place);
  });
