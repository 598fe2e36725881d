/*
 * Defines the immutable records for a topic and for a tab of topics, with a default for every
 * field. A record built from partial data therefore has all its fields, and `isSubject` tells a
 * finished topic record from other values.
 */
import { Record, type RecordOf } from 'immutable';
import type { Count } from './Moment';

export interface SubjectFields {
  created_at: string | number | null;
  desc: string | null;
  desc_short: string | null;
  name: string | null;
  posts: Count | null;
  recommend: unknown;
  sort: unknown;
  /** 1 for a live topic */
  status: number | null;
  updated_at: string | number | null;
  /** When empty, `img_tmp_url` is shown instead. */
  img1_url: string;
  /** the picture of a share */
  img2_url: string;
  /** the same as `_id` */
  id: string | null;
  _id: string | null;
  img_tmp_url: string | null;
  /**
   * Both the list and a single entry may be null, so check each before reading `url`.
   */
  image_list: ({ url?: string } | null)[] | null;
  mark: { is_official?: boolean; is_new?: boolean; is_hot?: boolean } | null;
  isSubscribe: boolean;
  subscribeCount: number;
}

/** A topic. */
export const Subject = Record<SubjectFields>(
  {
    created_at: null,
    desc: null,
    desc_short: null,
    name: null,
    posts: null,
    recommend: null,
    sort: null,
    status: null,
    updated_at: null,
    img1_url: '',
    img2_url: '',
    id: null,
    _id: null,
    img_tmp_url: null,
    image_list: null,
    mark: null,
    isSubscribe: false,
    subscribeCount: 0,
  },
  'Subject',
);

export type Subject = RecordOf<SubjectFields>;

/**
 * Tests how the value was made, not its shape: a plain object with the same fields gives false
 * until it has gone through `Subject(...)`.
 */
export const isSubject = (value: unknown): value is Subject => value instanceof Subject;

export interface SubjectTabFields {
  _id: string;
  name: string;
  /** the tab of all topics */
  is_all: boolean;
}

export const SubjectTab = Record<SubjectTabFields>({ _id: '', name: '', is_all: false }, 'SubjectTab');
export type SubjectTab = RecordOf<SubjectTabFields>;
