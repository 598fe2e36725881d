/*
 * Keeps a request for a picture as state, so an effect can answer it after the render that it came
 * with. The image's events decide whether that effect captures, waits or rejects.
 */
import { useEffect, useRef, useState } from 'react';
import type { View } from 'react-native';
import { captureView } from '@/core/platform/viewCapture';
import { useEvent } from '@/ui/hooks/useEvent';

/** For a background that neither loads nor fails. */
const PATIENCE = 20_000;

interface Wish {
  resolve: (address: string) => void;
  reject: (reason: unknown) => void;
}

/** Captures the canvas once the changes asked for with it are drawn and its background has loaded. */
export function useCapture(background: string | null | undefined) {
  const canvas = useRef<View>(null);
  const [wish, setWish] = useState<Wish | null>(null);
  const [attempt, setAttempt] = useState(0);
  const [ended, setEnded] = useState<{ key: string; isLoaded: boolean }>();
  const key = `${attempt} ${background}`;
  // A result under an earlier key doesn't count, so a new background starts as undecided.
  const outcome = ended?.key === key ? ended.isLoaded : undefined;
  const isLoaded = background ? outcome : true;

  useEffect(() => {
    if (!wish) return;
    const fail = () => wish.reject(new Error("The poster's background has not loaded"));
    if (isLoaded) {
      const frame = requestAnimationFrame(() => {
        Promise.resolve(canvas).then(captureView).then(wish.resolve, wish.reject);
      });
      // Also drops the frame when the canvas unmounts.
      return () => cancelAnimationFrame(frame);
    }
    // A known failure rejects right away, an undecided one after 20 seconds.
    const timer = setTimeout(fail, isLoaded === false ? 0 : PATIENCE);
    return () => clearTimeout(timer);
  }, [wish, isLoaded]);

  return {
    canvas,
    /** The background's `key` and its listeners. */
    key,
    onLoad: useEvent(() => setEnded({ key, isLoaded: true })),
    onError: useEvent(() => setEnded({ key, isLoaded: false })),
    capture() {
      // The new attempt changes the key, so a failed background loads once more.
      if (isLoaded === false) setAttempt(attempt + 1);
      return new Promise<string>((resolve, reject) => setWish({ resolve, reject })).finally(() =>
        setWish(null),
      );
    },
  };
}
