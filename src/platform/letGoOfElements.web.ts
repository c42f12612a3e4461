import { UnistylesRuntime } from 'react-native-unistyles';

/** The elements that have a style: as many as were added and not taken away, without keeping them in memory. */
class Elements {
  size = 0;
  private readonly known = new WeakSet<object>();

  add(element: object): void {
    if (this.known.has(element)) return;
    this.known.add(element);
    this.size += 1;
  }

  delete(element: object): void {
    if (this.known.delete(element)) this.size -= 1;
  }
}

class ElementsByStyle extends Map<string, Elements> {
  override get(style: string): Elements {
    const elements = super.get(style) ?? new Elements();
    this.set(style, elements);
    return elements;
  }
}

/**
 * The styling kit notes each element with its styles, and forgets it when the element tells that it goes. A `ScrollView`
 * that was drawn twice doesn't tell: it stayed in memory for good, and its whole page with it.
 */
export function letGoOfElements(): void {
  const { services } = UnistylesRuntime as unknown as { services: { registry: { stylesCounter: object } } };
  services.registry.stylesCounter = new ElementsByStyle();
}
