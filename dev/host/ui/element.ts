import { styles } from './styles';

type Tags = HTMLElementTagNameMap;
type Child = Node | string | null | undefined | false;

/** Makes an element with these properties and children. */
export function element<Tag extends keyof Tags>(
  tag: Tag,
  properties: Partial<Tags[Tag]> = {},
  ...children: Child[]
): Tags[Tag] {
  const made = Object.assign(document.createElement(tag), properties);
  made.append(...children.filter((child) => child !== null && child !== undefined && child !== false));
  return made;
}

let layer: HTMLElement | undefined;

/** Everything that the host shows lies in one layer over the app, out of reach of the page's styles. */
export function hostLayer(): HTMLElement {
  if (!layer) {
    layer = element('div', { className: 'layer' });
    const host = element('div', { id: 'stand-in-host' });
    host.attachShadow({ mode: 'open' }).append(element('style', { textContent: styles }), layer);
    document.body.append(host);
  }
  return layer;
}

export function avatar(image: string | undefined, size: number): HTMLElement {
  const style = `width:${size}px;height:${size}px`;
  const picture = image ? element('img', { src: image, alt: '' }) : element('div');
  picture.className = 'round';
  picture.style.cssText = style;
  return picture;
}
