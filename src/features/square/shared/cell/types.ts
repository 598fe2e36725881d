import type { Ref } from 'react';
import type { View } from 'react-native';
import type { HandleData } from '@/features/square/state/momentActions';
import type { Moment, Subject } from '@/features/square/state/records';

export interface InlinePlayer {
  /** Stops the embedded video and shows its thumbnail again. */
  removeYoutubeIframe(): void;
}

/** What a list asks of a cell that enters or leaves the view. */
export interface PostCellHandle extends Partial<InlinePlayer> {
  /** Loads the pictures again that had failed. */
  checkoutReload(): void;
}

/** What a cell tells its screen. Tourists and quick second taps are stopped before. */
export interface PostCallbacks {
  onPressCell?: (handle: HandleData) => void;
  /** `isIgnorable`: the post is pinned here, so the reader may ask not to see it again. */
  onPressMore?: (handle: HandleData, view: View | null, isIgnorable: boolean) => void;
  onPressMessage?: (handle: HandleData & { needReply: true }) => void;
  onPressPraise?: (handle: HandleData) => void;
  onPressGift?: (handle: HandleData) => void;
  onPressEdit?: (handle: HandleData) => void;
  onPressSend?: (handle: HandleData) => void;
  /** Without it the cell shows no follow button. */
  onPressConcernButton?: (handle: HandleData) => void;
  /** These two come from the video cell only. */
  onPressCollect?: (handle: HandleData) => void;
  onPressShare?: (handle: HandleData, view?: View | null) => void;
  /** The more button of a deleted post. */
  onPressRemoveFavorite?: (post: Moment) => void;
  playMusic?: (post: Moment) => void;
  /** State 1: the cell has opened its embedded player. */
  onYoutubeStateChange?: (state: number, post: Moment, player: InlinePlayer) => void;
}

export interface PostCellProps extends PostCallbacks {
  ref?: Ref<PostCellHandle>;
  moment: Moment;
  index?: number;
  /** A key of `momentListType`. */
  squareListType?: string;
  /** The list shows which posts are pinned and featured; true when left out. */
  showSetTop?: boolean;
  /** Never offer "not interested". */
  ignoreDisable?: boolean;
  /** The cell heads the post's own page. */
  isDetailCell?: boolean;
  noShowFold?: boolean;
  /** On the user's own page a song tells whether it is published. */
  isSelf?: boolean;
  /** On somebody's page the post that its author pinned is marked. */
  isPersonalList?: boolean;
  showRoomInfo?: boolean;
  showGroupInfo?: boolean;
  /** The topic of the page that the cell stands on: it doesn't open itself. */
  pageSubject?: Subject | null;
}
