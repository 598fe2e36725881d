import { Record, type RecordOf } from 'immutable';

export interface ChatUserInfoFields {
  uid: string;
  /** 1 male, 2 female, 0 when not given */
  sex: number;
  /** the reader's own name for a friend, where there is one */
  name: string;
  image: string;
  id: string;
  conversation_id: string;
  draft_message: string;
  last_read_at: string | number;
  /** where the chat was opened from */
  where: string;
}

export type ChatUserInfo = RecordOf<ChatUserInfoFields>;

/** One side of a chat, as the host's chat screen needs it. */
export const ChatUserInfo = Record<ChatUserInfoFields>(
  {
    uid: '',
    sex: 0,
    name: '',
    image: '',
    id: '',
    conversation_id: '',
    draft_message: '',
    last_read_at: '',
    where: '',
  },
  'ChatUserInfo',
);

let ownUser = ChatUserInfo();

/** The signed-in user's side; a sign-out keeps it until the next sign-in. */
export const getOwnUser = (): ChatUserInfo => ownUser;

type OwnUserFields = Pick<ChatUserInfoFields, 'image' | 'id' | 'sex' | 'name'>;

export function setOwnUser({ image, id, sex, name }: Partial<OwnUserFields>): void {
  ownUser = ChatUserInfo({ image, id, sex, name });
}
