export interface RoomCard {
  room_id: string;
  child_type?: string;
  level?: string;
  /** what is played there: the child type of a voice room, the level of any other */
  type?: string;
  code?: string;
}

export interface FamilyCard {
  gid: string | number;
  gName?: string;
  image?: string;
}

export interface WeddingPartner {
  id: string;
  name?: string;
  image?: string;
  sex?: number;
}

export interface GoldenWedding {
  groom?: WeddingPartner;
  bride?: WeddingPartner;
  /** goes to the host's decoration view as it came */
  wedding_ring?: unknown;
}

/** What the author attached to a post, all in one object. */
export type AddonData = Partial<RoomCard & FamilyCard> & { golden_wedding?: GoldenWedding };

export interface AddonCards {
  roomInfo?: RoomCard;
  groupInfo?: FamilyCard;
  goldenWeddingInfo?: GoldenWedding;
}

/** The author's client may have put anything there: only texts and numbers count. */
const plainFields = (addon: AddonData): AddonData =>
  Object.fromEntries(
    Object.entries(addon).filter(([, value]) => ['string', 'number'].includes(typeof value)),
  );

/** The cards that a post carries, from the server's attachment data. */
export function formateAddonData(addon?: AddonData | null): AddonCards {
  const cards: AddonCards = {};
  if (!addon) return cards;
  const { room_id, child_type, level, code, gid, gName, image } = plainFields(addon);
  const wedding = addon.golden_wedding;
  if (room_id)
    cards.roomInfo = { room_id, child_type, level, type: level === 'audio' ? child_type : level, code };
  if (gid) cards.groupInfo = { gid, gName, image: typeof image === 'string' ? image : undefined };
  if (typeof wedding === 'object' && wedding) cards.goldenWeddingInfo = wedding;
  return cards;
}

/** The room that a user is live in, from the online-status text; null when in none. */
export function formateRoomInfo(status?: string | null): { type: string; id: string } | null {
  if (!status) return null;
  const [game, , id, type, childType] = String(status).split(':');
  if (game === '0') return null;
  if (type === 'audio') return { type: childType, id };
  return type && id ? { type, id } : null;
}
