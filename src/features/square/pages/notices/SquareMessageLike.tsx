import type { SquareNotice } from '@/features/square/state/records';
import { NoticeList } from './NoticeList';
import { SquareMessageLikeItem } from './SquareMessageLikeItem';

declare global {
  interface RouteParams {
    SquareMessageLike: undefined;
  }
}

const renderNotice = (notice: SquareNotice) => <SquareMessageLikeItem notice={notice} />;

export default function SquareMessageLike() {
  return <NoticeList kind="likes" renderRow={renderNotice} />;
}
