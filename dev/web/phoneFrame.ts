const PHONE = { width: 375, height: 812 };

/** Shows the app in a phone of its own on a wide page. Answers whether it did. */
export function mountPhoneFrame(): boolean {
  if (window.self !== window.top || window.innerWidth <= 600) return false;
  const frame = document.createElement('iframe');
  frame.src = location.href;
  frame.title = 'app';
  frame.allow = 'autoplay; clipboard-write';
  frame.width = String(PHONE.width);
  frame.height = String(Math.min(PHONE.height, window.innerHeight - 32));
  frame.style.cssText = 'border:0;border-radius:36px;box-shadow:0 24px 80px #6f63d955,0 0 0 10px #26243a';
  document.body.style.cssText =
    'margin:0;min-height:100vh;display:flex;align-items:center;justify-content:center;background:linear-gradient(135deg,#e9e6ff,#ffeefb)';
  document.getElementById('root')?.remove();
  document.body.append(frame);
  return true;
}
