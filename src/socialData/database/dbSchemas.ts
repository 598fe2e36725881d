/**
 * What the device's database holds. Each schema lists its fields once; the columns, the types of a read and
 * of a write come from it. A nested record lives in columns of its row ("game_level") and goes with it.
 */

export const SCHEMA_VERSION = 16;

/**
 * Rows on a device sit in tables of these names, and the tests write some of them out in SQL:
 * under a changed name the stored rows would not be found.
 */
export const FRIEND_KEY = 'friend_key';
export const FAMILY_KEY = 'Tab_Family';
export const MESSAGE_KEY_V2 = 'message_key_v2';

/**
 * Without `optional` a field is not null: where an older file lacks the column, its rows read as
 * "" for text and 0 for integers, while an optional field reads as null.
 */
export type Field =
  | { type: 'text' | 'integer' | 'boolean' | 'date'; optional?: true; default?: string | number | false }
  /** An optional record is absent as a whole. */
  | { type: 'record'; schema: RecordSchema; optional?: true };

/**
 * The columns of a nested record take their prefix from the field, not from this `name`: `game`
 * with the schema "game_key" gives "game_level".
 */
interface RecordSchema {
  name: string;
  fields: { readonly [name: string]: Field };
}

/**
 * `primaryKey` has to be one of `fields`; its type is a plain string, so the compiler does not
 * check that.
 */
export interface TableSchema extends RecordSchema {
  primaryKey: string;
}

/**
 * `as const` keeps the literal types: widened to string, `type` would no longer fit `Field`.
 */
const text = { type: 'text' } as const;
const integer = { type: 'integer' } as const;
const optionalText = { type: 'text', optional: true } as const;
const optionalInteger = { type: 'integer', optional: true } as const;
const count = { type: 'integer', default: 0 } as const;
const flag = { type: 'boolean', default: false } as const;

export const GameSchema: RecordSchema = {
  name: 'game_key',
  fields: { experience: count, win: count, lose: count, escape: count, level: count },
};

export const VipSchema: RecordSchema = {
  name: 'vip_key',
  fields: {
    active: flag,
    appType: { type: 'text', default: '' },
    lvl: count,
    nameColor: { type: 'text', default: '' },
  },
};

/**
 * A friend's row holds `sid` twice, written together: here as a number, and as text in its own
 * `sid` column, which the search reads.
 */
export const SpecialSchema: RecordSchema = { name: 'Special_Info', fields: { sid: count, lv: count } };

export const MsgExtraSchema: RecordSchema = { name: 'msg_extra_key', fields: { gift_msg: count } };

/**
 * One status text fills four columns: "2:1700:55" is kept whole in `status` and gives
 * `game_status` 2, `update_time` "1700" and `room_id` "55". Code that writes one of them has to
 * keep the others in step. `update_time` is text, so comparing it with numbers takes a cast.
 */
export const FriendSchema: TableSchema = {
  name: FRIEND_KEY,
  primaryKey: 'id',
  fields: {
    id: text,
    image: text,
    name: text,
    sex: integer,
    status: optionalText,
    uid: optionalText,
    game_status: optionalInteger,
    room_id: optionalText,
    signature: optionalText,
    update_time: optionalText,
    remark: optionalText,
    inTop: optionalInteger,
    petHomeLv: { ...optionalInteger, default: 0 },
    game: { type: 'record', schema: GameSchema },
    vipInfo: { type: 'record', schema: VipSchema },
    nameEffect: optionalText,
    sid: optionalText,
    special_id_info: { type: 'record', schema: SpecialSchema, optional: true },
  },
};

/**
 * The key is `conversation_id`, while `id` is the peer's and need not be unique; a search by peer
 * therefore takes the first row.
 */
export const MessageV2Schema: TableSchema = {
  name: MESSAGE_KEY_V2,
  primaryKey: 'conversation_id',
  fields: {
    id: text,
    image: text,
    name: text,
    sex: text,
    time: { type: 'date', optional: true },
    message_type: text,
    message: text,
    unreadNumber: integer,
    conversation_id: text,
    vipInfo: { type: 'record', schema: VipSchema },
    extra: { type: 'record', schema: MsgExtraSchema },
    last_updatetime: optionalText,
    crowd_name: optionalText,
    crowd_image: optionalText,
    is_disable: flag,
    is_top: flag,
    crowd_binding: optionalText,
  },
};

export const FamilyMessageSchema: TableSchema = {
  name: FAMILY_KEY,
  primaryKey: 'id',
  fields: {
    id: text,
    time: { type: 'date' },
    message: text,
    unreadNumber: integer,
    extra: { type: 'record', schema: MsgExtraSchema },
  },
};
