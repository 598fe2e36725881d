import { useAppSelector } from '@/core/store/connect';
import { scaleSizeW } from '@/core/utils/screen';
import { tabBadgeNumber } from '@/features/message/state/unreadCounts';
import { RedHot } from '@/ui/controls/RedHot';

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
