import { isRecord, textOf } from '@/core/utils/values';

const fields = (names: string) => new Set(names.trim().split(/\s+/));

/** The fields that hold words, in whichever answer and at whatever depth they stand. */
const wordFields = fields(`
  name nick_name short_name own_name user_name gName song_name pet_name gift_name title title_name own_title_name
  text desc desc_short description introduction signature remark note tag_name theme activity_type last_msg_text
  btn_text old_price new_price rate_off
`);

/** Likewise those that hold the address of a picture, a sound or a page. */
const addressFields = fields(`
  url image img avatar icon new_icon user_image group_avatar gift_image song_img default_img cover_url thumbnail_url
  customize_url origin_url defaultUrl
`);

/** Those that the app hands to the host unread, whose form is the host's to know. */
const hostFields = fields('table_info app_config skinMap new_skin');

/** The host draws these answers and gets them whole: what their fields hold is between it and the service. */
const forTheHost = /\/(nexus\/list|honor\/info|props\/badge\/get_show_data)/;

/** Among rows a null is nothing; among texts, numbers or lists it may keep a place. */
const isListOfRows = (list: unknown[]) => list.every((entry) => entry === null || isRecord(entry));

/** The fields of a news item's `data` are the placeholders of its text, which may be called anything. */
const isPlaceholders = (owner: object, field: string) => field === 'data' && 'event_time' in owner;

function mend(value: unknown): unknown {
  if (Array.isArray(value)) return (isListOfRows(value) ? value.filter(isRecord) : value).map(mend);
  if (!isRecord(value)) return value;
  for (const field in value) {
    const held = value[field];
    if (held === null || typeof held === 'string' || hostFields.has(field)) continue;
    if (isPlaceholders(value, field) && isRecord(held)) Object.values(held).forEach(mend);
    else if (wordFields.has(field)) value[field] = textOf(held);
    else value[field] = addressFields.has(field) ? '' : mend(held);
  }
  return value;
}

/**
 * The body of an answer of the service, which hands on unchecked what other users' clients wrote. Afterwards no row
 * of a list is null, and words and addresses are texts, null or missing. Throws when the body is no JSON.
 */
export function parseAnswer<Body = unknown>(text: string, url = ''): Body {
  const body: Body = JSON.parse(text);
  if (!forTheHost.test(url.split('?')[0])) mend(body);
  return body;
}
