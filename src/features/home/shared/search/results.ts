import { type FoundRoom, getCoverSource } from '@/features/voiceRoom/shared/roomCover';
import type { SignedInUser } from '@/socialData/serverUser';
import type { PictureSource } from '@/ui/pictures/CachedImage';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';

interface FoundUser {
  id: string;
  uid?: number | string;
  name?: string;
  image?: string;
  is_friend?: boolean;
  special_id_info?: { sid?: string } | null;
}

export interface FoundFamily {
  _id?: string;
  gid?: number | string;
  name?: string;
  image?: string;
  level?: number;
  sended_join_require?: boolean;
  [field: string]: unknown;
}

interface FoundCrowd {
  crowd_id?: string;
  cid?: number | string;
  name?: string;
  image?: string;
  is_member?: boolean;
  [field: string]: unknown;
}

export type SearchResult =
  | { kind: 'room'; data: FoundRoom }
  | { kind: 'user'; data: FoundUser }
  | { kind: 'family'; data: FoundFamily }
  | { kind: 'crowd'; data: FoundCrowd };

export interface Findings {
  searchRooms?: FoundRoom[];
  searchUser?: FoundUser[];
  searchGroup?: FoundFamily[];
  searchCrowd?: FoundCrowd[];
}

/** Everything that was found, in the order of the list. */
export function readResults(answer: Findings | null | undefined): SearchResult[] {
  const read = <Kind extends SearchResult['kind'], Data>(kind: Kind, list: Data[] | undefined) =>
    (Array.isArray(list) ? list : []).filter(Boolean).map((data) => ({ kind, data }));
  return [
    ...read('room', answer?.searchRooms),
    ...read('user', answer?.searchUser),
    ...read('family', answer?.searchGroup),
    ...read('crowd', answer?.searchCrowd),
  ];
}

export interface ResultLook {
  source: PictureSource | null;
  placeholder: PictureSource;
  name?: string;
  id?: string | number;
  glyph: string;
  /** The Chinese source text; without one there is no button. */
  button?: string;
  isDone?: boolean;
}

const userPicture = require('@assets/img/ic_default_user.png');
const familyPicture = require('@assets/img/ico_family_default.png');

export function describeResult({ kind, data }: SearchResult, user: SignedInUser | null): ResultLook {
  if (kind === 'room') {
    const { source, name } = getCoverSource(data);
    const glyph = iconGlyphs.roomNumber;
    return { source, placeholder: userPicture, name, id: data.room_id, glyph, button: '进入房间' };
  }
  const source = data.image ? { uri: data.image } : null;
  const look = { source, placeholder: userPicture, name: data.name };
  switch (kind) {
    case 'user':
      return {
        ...look,
        id: data.special_id_info?.sid || data.uid,
        glyph: iconGlyphs.person,
        button: data.id === user?.id ? undefined : data.is_friend ? '已添加' : '添加好友',
        isDone: data.is_friend,
      };
    case 'family':
      return {
        ...look,
        placeholder: familyPicture,
        id: data.gid,
        glyph: iconGlyphs.family,
        button: user?.group ? undefined : data.sended_join_require ? '等待审核' : '申请加入',
        isDone: data.sended_join_require,
      };
    case 'crowd':
      return {
        ...look,
        id: data.cid,
        glyph: iconGlyphs.groupChat,
        button: data.is_member ? '进入群聊' : '加入群聊',
      };
  }
}
