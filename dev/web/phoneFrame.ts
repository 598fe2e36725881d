const PHONE = { width: 375, height: 812 };
/** Free on each side of it, for its edge. */
const MARGIN = 16;

/** Shows the app in a phone of its own on a wide page, with the page's guide beside it. Answers whether it did. */
export function mountPhoneFrame(): boolean {
  if (window.self !== window.top || window.innerWidth <= 600) return false;
  const frame = document.createElement('iframe');
  frame.src = location.href;
  frame.title = 'app';
  frame.allow = 'autoplay; clipboard-write';
  const width = PHONE.width;
  const height = Math.min(PHONE.height, window.innerHeight - 2 * MARGIN);
  frame.width = String(width);
  frame.height = String(height);
  // The app lays itself out once. In a window that has become too small for it, the phone is drawn smaller.
  window.addEventListener('resize', () => {
    const room = [window.innerWidth / (width + 2 * MARGIN), window.innerHeight / (height + 2 * MARGIN)];
    frame.style.scale = String(Math.min(1, ...room));
  });
  const guide = document.querySelector<HTMLTemplateElement>('#guide')?.content ?? '';
  document.body.className = 'framed';
  // The guide is in English, and Chrome would offer to translate it.
  document.documentElement.lang = 'en';
  document.body.replaceChildren(frame, guide);
  return true;
}
