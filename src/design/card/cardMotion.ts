/** The box of a view in the window. */
export type CardBounds = { x: number; y: number; width: number; height: number };

/** Where the full-screen panel starts so that it lies over the card: moved from the window's middle, and smaller. */
export function panelOverCard(card: CardBounds, window: { width: number; height: number }) {
  return {
    translateX: card.x + card.width / 2 - window.width / 2,
    translateY: card.y + card.height / 2 - window.height / 2,
    scale: card.width / window.width,
  };
}

const DISTANCE_TO_CLOSE = 100;
const DISTANCE_TO_FADE = 200;

/** Whether letting go after this drag closes the card. */
export function closesCard(drag: number): boolean {
  'worklet';
  return drag > DISTANCE_TO_CLOSE;
}

/** What a drag downwards takes from the panel's size and the backdrop's darkness, as factors. */
export function draggedLook(drag: number) {
  'worklet';
  const progress = Math.min(drag / DISTANCE_TO_FADE, 1);
  return { panelScale: 1 - 0.1 * progress, backdropOpacity: 0.95 * (1 - progress) };
}
