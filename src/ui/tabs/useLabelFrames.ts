import { useEffect, useRef, useState } from 'react';
import type { Text, View } from 'react-native';
import type { LabelFrame } from './types';

/**
 * Measures the labels of a tab bar inside the view `box`, once they are laid out: after mounting and
 * whenever their number changes. The list has fewer frames than labels when one can't be measured.
 */
export function useLabelFrames(count: number) {
  const box = useRef<View>(null);
  const labels = useRef<(Text | null)[]>([]);
  const [frames, setFrames] = useState<readonly LabelFrame[]>([]);

  useEffect(() => {
    labels.current.length = count;
    let isCurrent = true;
    const timer = setTimeout(() => {
      measureAll(labels.current, box.current, (measured) => {
        if (isCurrent) setFrames(measured);
      });
    }, 0);
    return () => {
      isCurrent = false;
      clearTimeout(timer);
    };
  }, [count]);

  return {
    box,
    frames,
    labelRef: (index: number) => (label: Text | null) => {
      labels.current[index] = label;
    },
  };
}

function measureAll(
  labels: readonly (Text | null)[],
  box: View | null,
  onMeasured: (frames: LabelFrame[]) => void,
): void {
  const frames: (LabelFrame | undefined)[] = [];
  let waiting = labels.length;
  const take = (index: number, frame?: LabelFrame) => {
    frames[index] = frame;
    waiting--;
    if (waiting === 0) onMeasured(frames.filter((known) => known !== undefined));
  };
  labels.forEach((label, index) => {
    if (!label || !box) {
      take(index);
      return;
    }
    label.measureLayout(
      box,
      (x, y, width, height) => take(index, { x, y, width, height }),
      () => take(index),
    );
  });
}
