import type { RefObject } from 'react';
import type { View } from 'react-native';
import type { HandleData } from '@/features/square/state/momentActions';
import type { Moment, Subject } from '@/features/square/state/records';
import type { PagedListHandle } from '@/ui/list/types';
import type { PostCallbacks } from '../cell/types';
import type { PostScreenName } from './postScreens';

export interface PostListHandle extends PagedListHandle {
  /** Brings the post to the top, or `viewOffset` points below it; false when the list no longer holds it. */
  scrollToPost(postId: string | null, viewOffset?: number): boolean;
}

export interface PostActionOptions {
  screenName: PostScreenName;
  /** The screen's key in the slices that hold a page for each open screen. */
  pageKey?: string;
  /** The kind of a common list. */
  listType?: string;
  /** The personal page of the signed-in user. */
  isOwnPage?: boolean;
  /** The topic of a topic's page: a pin can be limited to it. */
  subject?: Subject | null;
  /** The list that is shown now. */
  list?: () => Pick<PostListHandle, 'scrollToPost' | 'scrollToOffset'> | null | undefined;
  /** How far below the list's top a shared post comes to stand, where a header lies over the list. */
  frameOffset?: () => number;
  /** Before a post is opened. */
  onOpen?: () => void;
  /** The service has taken a comment on the post. */
  onCommented?: () => void;
  onDeleted?: () => void;
  onSelfUnpinned?: () => void;
  /** An embedded video has been started. */
  onVideoPlay?: (post: Moment) => void;
}

/** The dialog that is open, with what it acts on. */
export type PostDialog =
  | {
      dialog: 'share';
      post?: Moment;
      operations: readonly string[];
      /** At the tap. */
      onChoose?: (key: string) => void;
      /** When the sheet has gone after a choice. */
      onClosed: (key: string) => void;
    }
  | { dialog: 'report' | 'pin' | 'ignore' | 'unfollow'; target: HandleData };

export interface PostDialogsHandle {
  open(dialog: PostDialog): void;
}

type OnSomeScreens = 'onPressConcernButton' | 'onPressRemoveFavorite';
type Offered = Exclude<keyof PostCallbacks, 'onPressEdit' | 'onPressSend' | OnSomeScreens>;

export interface PostActions {
  /** For the cells; a screen's own buttons may call them too. */
  cell: Required<Pick<PostCallbacks, Offered>> & Pick<PostCallbacks, OnSomeScreens>;
  /** Opens the report dialog on a post or a comment. */
  report(target: HandleData): void;
  /** `view` is the topic's header, for channels that share a picture of the screen. */
  shareTopic(subject: Subject, view?: View | null): void;
  /** The sheet with the channels only; `share` runs when it has closed. */
  chooseChannel(share: (channel: string) => void): void;
  closeVideo(): void;
  /** These two are for `PostDialogs`. */
  dialogs: RefObject<PostDialogsHandle | null>;
  getOptions(): PostActionOptions;
}
