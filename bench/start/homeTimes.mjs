import { signIn } from '../../dev/device/drawEveryScreen.mjs';
import { accounts } from '../../dev/service/data/accounts.mjs';
import { median } from '../measure.mjs';
import { openCold } from './openCold.mjs';

const LOADS = 7;

/** Runs in the page before its scripts: the user signed in before. Reports when the home has its friends and rooms. */
function signInAndWatch(user) {
  localStorage.setItem('userInfo', JSON.stringify(user));
  localStorage.setItem('LAUNCHER_CONFIG', JSON.stringify({ show_at: 1 }));
  const report = console.debug.bind(console, 'drawn');
  const observer = new MutationObserver(() => {
    if (
      !document.querySelector('[data-testid="hot-room"]') ||
      !document.body.textContent.includes('在线狼友')
    )
      return;
    observer.disconnect();
    requestAnimationFrame(() => report('home', performance.now()));
  });
  observer.observe(document, { subtree: true, childList: true });
}

/** From the start of the app to a full home. The two accounts take turns, so that a busy machine slows both. */
export async function homeTimes(browser, address, loads = LOADS) {
  const users = await Promise.all(
    [accounts.ordinary, accounts.heavy].map((account) => signIn(new URL(address).origin, account)),
  );
  const times = users.map(() => []);
  for (let load = 0; load < loads; load++) {
    for (const [index, user] of users.entries()) {
      const before = (page) => page.addInitScript(signInAndWatch, user);
      times[index].push((await openCold(browser, address, ['home'], { before })).home);
    }
  }
  const [yardstick, value] = times.map(median);
  return {
    name: 'sign-in to a drawn home, the heavy account beside the ordinary',
    goal: 'at most 1.3 times',
    value,
    yardstick,
    unit: 'ms',
  };
}
