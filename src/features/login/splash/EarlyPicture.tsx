import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { storageKeys } from '@/constants/storageKeys';
import { hideLaunchScreen } from '@/core/host/rnToNativeUtils/launchScreen';
import { files } from '@/core/platform/files';
import { keyValueStore } from '@/core/platform/storage';
import { parseJson } from '@/core/utils/parseJson';
import { LauncherTool } from '@/features/login/launcher/LauncherTool';
import { hasCards, type LauncherConfig } from '@/features/login/launcher/launcherConfig';
import { CachedImage, type PictureSource } from '@/ui/pictures/CachedImage';
import { findLaunchImage } from './launchImage';

/** The early picture, until the splash screen has taken over. */
let standing: { remove: () => void; shownAt?: number } | undefined;

/** For how many milliseconds people have been looking at the early picture. */
export const earlyPictureTime = () => (standing?.shownAt ? Date.now() - standing.shownAt : 0);

/** Takes away what covers the splash screen: the early picture, or still the host's launch screen. */
export function uncoverSplash(): void {
  hideLaunchScreen();
  standing?.remove();
}

/** Answers how to do so later: by then, another start may have a picture of its own, which stays. */
export function uncoverSplashLater(): () => void {
  const own = standing;
  return () => {
    if (standing === own) uncoverSplash();
  };
}

/**
 * The picture that the splash screen is going to show, drawn before the store and the screens exist.
 * `onDone`: it is on the screen, or there is none and the host's launch screen stays.
 */
export function EarlyPicture({ onDone }: { onDone: () => void }) {
  const [source, setSource] = useState<PictureSource | null>(null);
  useEffect(() => {
    const own = {
      remove() {
        if (standing === own) standing = undefined;
        setSource(null);
      },
    };
    standing = own;
    findPicture().then((found) => {
      if (found === null) onDone();
      else if (standing === own) setSource(found);
    }, onDone);
    return own.remove;
  }, [onDone]);

  const onLoad = () => {
    if (standing) standing.shownAt ??= Date.now();
    hideLaunchScreen();
    onDone();
  };
  if (source === null) return null;
  return (
    <View style={styles.cover}>
      <CachedImage source={source} style={StyleSheet.absoluteFill} onLoad={onLoad} onError={onDone} />
    </View>
  );
}

/** None for the layouts with cards, which need the app's texts and sizes. */
async function findPicture(): Promise<PictureSource | null> {
  const stored = await keyValueStore.get(storageKeys.LAUNCHER_CONFIG);
  const config = parseJson<LauncherConfig>(stored) ?? null;
  if (hasCards(config)) return null;
  const { path } = await findLaunchImage(config);
  return path ? { uri: files.addressOf(path) } : LauncherTool._getDefaultLauncher();
}

const styles = StyleSheet.create({ cover: { ...StyleSheet.absoluteFill, pointerEvents: 'none' } });
