import { useEffect, useRef, useState } from 'react';

const HINT_TIME = 3000;

/** The bubble that asks for the agreement: shown for three seconds, however often it is asked for. */
export function useAgreementHint(): [isShown: boolean, show: () => void] {
  const [isShown, setShown] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  const show = () => {
    if (timer.current !== undefined) return;
    setShown(true);
    timer.current = setTimeout(() => {
      timer.current = undefined;
      setShown(false);
    }, HINT_TIME);
  };
  return [isShown, show];
}
