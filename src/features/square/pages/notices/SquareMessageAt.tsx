import type { SquareNotice } from '@/features/square/state/records';
import { NoticeList } from './NoticeList';
import { SquareMessageLikeItem } from './SquareMessageLikeItem';

declare global {
  interface RouteParams {
    SquareMessageAt: undefined;
  }
}

const renderNotice = (notice: SquareNotice) => (
  <SquareMessageLikeItem notice={notice} type="SquareMessageAt" />
);

export default function SquareMessageAt() {
  return <NoticeList kind="mentions" renderRow={renderNotice} />;
}
