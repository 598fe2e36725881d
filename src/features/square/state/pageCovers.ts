type CoverKind = 'default' | 'feed_type_2';

/** A user's choice for one kind of cover. */
interface UserCover {
  /** the system's cover in place of the user's own */
  use_sys?: boolean;
  url?: string | null;
  image_id?: string | null;
}

export interface CoverFields {
  /** the cover of the page with all posts */
  defaultCoverImg: string | null;
  /** the cover of the page with songs */
  audioCoverImg: string | null;
  /** the system's covers */
  defaultBgImgs: Partial<Record<CoverKind, string>> | null;
  userBgImgs: Partial<Record<CoverKind, UserCover>> | null;
}

export const noCovers: CoverFields = {
  defaultCoverImg: null,
  audioCoverImg: null,
  defaultBgImgs: null,
  userBgImgs: null,
};

export type Covers = Pick<CoverFields, 'defaultBgImgs' | 'userBgImgs'>;

function coverOf({ defaultBgImgs, userBgImgs }: Covers, kind: CoverKind): string | null {
  const own = userBgImgs?.[kind];
  return (own && !own.use_sys && own.url) || defaultBgImgs?.[kind] || null;
}

/** The covers of a personal page, from the server's `bgImgs`. */
export function coversOf(covers: Partial<Covers>): CoverFields {
  const { defaultBgImgs = null, userBgImgs = null } = covers;
  const known = { defaultBgImgs, userBgImgs };
  return {
    ...known,
    defaultCoverImg: coverOf(known, 'default'),
    audioCoverImg: coverOf(known, 'feed_type_2'),
  };
}

/** A request for another cover. */
export interface CoverChange {
  /** 2 for the page with songs */
  feed_type: number | null;
  /** "1" or "0" */
  use_sys: string;
  image_id?: string;
  url?: string | null;
}

/** The fields of an own page that change with a request for another cover. */
export function changeCover(
  { defaultBgImgs, userBgImgs }: Covers,
  body: Partial<CoverChange>,
): Partial<CoverFields> {
  if (!userBgImgs) return {};
  const kind: CoverKind = Number(body.feed_type) === 2 ? 'feed_type_2' : 'default';
  const cover: UserCover = { ...userBgImgs[kind], use_sys: body.use_sys === '1' };
  if (body.image_id) {
    cover.image_id = body.image_id;
    cover.url = body.url;
  }
  const shown = (cover.use_sys ? defaultBgImgs?.[kind] : cover.url) ?? null;
  return {
    userBgImgs: { ...userBgImgs, [kind]: cover },
    [kind === 'feed_type_2' ? 'audioCoverImg' : 'defaultCoverImg']: shown,
  };
}
