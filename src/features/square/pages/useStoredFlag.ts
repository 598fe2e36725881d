import { DB } from '@/core/storage';
import { useOnRefocus } from '@/ui/hooks/useOnRefocus';

/** Another screen leaves "true" under `key` when it has changed this one's list. Null listens to nothing. */
export function useStoredFlag(key: string | null, onRaised: () => void): void {
  useOnRefocus(async () => {
    if (!key || !(await DB.get(key))) return;
    DB.put(key, 'false');
    onRaised();
  });
}
