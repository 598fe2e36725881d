/** The launch screen is part of `public/index.html`. It covers the page until the app says so, as the native host's does. */
export function hideLaunchScreen(): void {
  document.getElementById('launch-screen')?.remove();
}
