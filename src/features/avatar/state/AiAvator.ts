import { Record, type RecordOf } from 'immutable';

export interface AiAvatorFields {
  _id: string;
  user_id: string;
  /** the photo that it is made from */
  original_image_url: string;
  /** `type` of its style */
  style: string;
  /**
   * "waiting", "generating", "success" or "failed"; for couples also "ready_to_generate", "waiting_partner" or
   * "timeout"
   */
  generate_status: string;
  is_free: boolean;
  cost_dim: number;
  create_time: string;
  month_key: string;
  generate_time: string;
  generated_image_url: string;
  req_id: string;
  /** why it failed */
  error_message: string;
  initiator_user_id: string;
  initiator_image_url: string;
  partner_user_id: string;
  partner_image_url: string;
  partner_upload_time: string;
  /** a couple photo that only the two see */
  hide: boolean | number;
  /** For the picture viewer; only couple photos have these two. */
  url: string;
  defaultUrl: string;
}

/** A picture that the server makes, or has made, of the user or of the user and a partner. */
export const AiAvator = Record<AiAvatorFields>(
  {
    _id: '',
    user_id: '',
    original_image_url: '',
    style: '',
    generate_status: '',
    is_free: false,
    cost_dim: 0,
    create_time: '',
    month_key: '',
    generate_time: '',
    generated_image_url: '',
    req_id: '',
    error_message: '',
    initiator_user_id: '',
    initiator_image_url: '',
    partner_user_id: '',
    partner_image_url: '',
    partner_upload_time: '',
    hide: false,
    url: '',
    defaultUrl: '',
  },
  'AiAvator',
);
export type AiAvator = RecordOf<AiAvatorFields>;

export interface AIAvatorStyleFields {
  type: string;
  name: string;
  /** pictures that show the style */
  ex_woman: string;
  ex_man: string;
  prompt: string;
}

export const AIAvatorStyle = Record<AIAvatorStyleFields>(
  { type: '', name: '', ex_woman: '', ex_man: '', prompt: '' },
  'AIAvatorStyle',
);
export type AIAvatorStyle = RecordOf<AIAvatorStyleFields>;

export interface AIAvatorConfigFields {
  monthly_free_used: number;
  monthly_free_remaining: number;
  monthly_generated: number;
  /** pictures that the user holds; no more than `max_saved_avatars` */
  total_generated: number;
  total_saved: number;
  /** offered as the next photo */
  last_uploaded_image?: string | null;
  last_status: string;
  free_usage_info?: unknown;
  /** the next picture costs nothing */
  has_free: boolean;
  /** otherwise it costs so many diamonds */
  cost_if_not_free: number;
  max_saved_avatars: number;
  monthly_vip_free_count: number;
}

/** How many pictures of a kind the user may have made, and for what price. */
export const AIAvatorConfig = Record<AIAvatorConfigFields>(
  {
    monthly_free_used: 0,
    monthly_free_remaining: 0,
    monthly_generated: 0,
    total_generated: 0,
    total_saved: 0,
    last_uploaded_image: undefined,
    last_status: '',
    free_usage_info: undefined,
    has_free: true,
    cost_if_not_free: 0,
    max_saved_avatars: 0,
    monthly_vip_free_count: 0,
  },
  'AIAvatorConfig',
);
export type AIAvatorConfig = RecordOf<AIAvatorConfigFields>;
