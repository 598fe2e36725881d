import { useEffect, useState } from 'react';

/**
 * Mounts a dialog, hidden, when it is first wanted and shows it right after: it costs the app's start nothing
 * and still moves in.
 */
export function useOnDemand(wanted: boolean): { mounted: boolean; visible: boolean } {
  const [mounted, setMounted] = useState(false);
  useEffect(() => {
    if (wanted) setMounted(true);
  }, [wanted]);
  return { mounted: mounted || wanted, visible: mounted && wanted };
}
