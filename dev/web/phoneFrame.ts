const PHONE = { width: 375, height: 812 };

/** Shows the app in a phone of its own on a wide page, with the page's guide beside it. Answers whether it did. */
export function mountPhoneFrame(): boolean {
  if (window.self !== window.top || window.innerWidth <= 600) return false;
  const frame = document.createElement('iframe');
  frame.src = location.href;
  frame.title = 'app';
  frame.allow = 'autoplay; clipboard-write';
  frame.width = String(PHONE.width);
  frame.height = String(Math.min(PHONE.height, window.innerHeight - 32));
  const guide = document.querySelector<HTMLTemplateElement>('#guide')?.content ?? '';
  document.getElementById('root')?.remove();
  document.body.className = 'framed';
  document.body.append(frame, guide);
  return true;
}
