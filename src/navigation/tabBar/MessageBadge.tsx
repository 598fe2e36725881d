import { RedHot } from '@/components/RedHot';
import { tabBadgeNumber } from '@/message/state/unreadCounts';
import { useAppSelector } from '@/store/connect';
import { scaleSizeW } from '@/utils/screen';

/** Stands alone, so that a message draws nothing else of the bar again. */
export function MessageBadge() {
  const count = useAppSelector(tabBadgeNumber);
  const digits = Math.min(String(count).length, 3);
  return (
    <RedHot
      number={count}
      style={{ position: 'absolute', top: scaleSizeW(4), right: scaleSizeW(45 - 15 * (digits - 1)) }}
    />
  );
}
