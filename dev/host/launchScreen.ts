import { builtInLaunchImage } from '@/login/launcher/builtInLaunchImage';

let picture: HTMLImageElement | undefined;

/** Covers the page until the app says that its own launch picture stands, as the native host does. */
export function showLaunchScreen(): void {
  picture = document.createElement('img');
  picture.src = String(builtInLaunchImage(window.innerHeight / window.innerWidth));
  picture.alt = '';
  picture.style.cssText = 'position:fixed;inset:0;width:100%;height:100%;object-fit:cover';
  document.body.append(picture);
}

export function hideLaunchScreen(): void {
  picture?.remove();
}
