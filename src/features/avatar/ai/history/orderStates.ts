import { RED_COLOR_11 } from '@/ui/theme/theme';
import type { AiAvator } from '../../state/AiAvator';

export interface StatusStyle {
  /** One colour, or the two of a gradient. */
  backgroundColors: readonly string[];
  textColor: string;
  /** On the pill. */
  text: string;
  /** Under the result. */
  status: string;
}

const tinted = (rgb: string) => ({ backgroundColors: [`rgba(${rgb}, 0.2)`], textColor: `rgb(${rgb})` });

const inProgress: StatusStyle = { ...tinted('106, 91, 255'), text: '照片生成中', status: '生成中' };

const avatarStates = new Map<string, StatusStyle>([
  ['failed', { ...tinted('255, 113, 88'), text: '生成失败', status: '失败' }],
  ['success', { ...tinted('39, 206, 24'), text: '已完成', status: '生成结果' }],
]);

const coupleStates = new Map<string, StatusStyle>([
  ...avatarStates,
  ['timeout', { ...tinted('255, 182, 55'), textColor: '#ffab47', text: '申请时间超时', status: '申请超时' }],
  [
    'waiting_partner',
    {
      backgroundColors: ['rgba(255, 73, 116, 0.4)', 'rgba(255, 184, 137, 0.4)'],
      textColor: RED_COLOR_11,
      text: '等待对方合照',
      status: '等待生成',
    },
  ],
]);

export const getGenerateStatusStyle = (status: string, isCouple = false): StatusStyle =>
  (isCouple ? coupleStates : avatarStates).get(status) ?? inProgress;

/** The viewer may have invited or have been invited. "" for a photo that is not there. */
export function getSelfUploadedImage(order: AiAvator, viewerId: string): string {
  if (order.initiator_user_id === viewerId) return order.initiator_image_url;
  return order.partner_user_id && order.partner_user_id === viewerId ? order.partner_image_url : '';
}

export function getOtherUploadedImage(order: AiAvator, viewerId: string): string {
  if (order.initiator_user_id !== viewerId) return order.initiator_image_url;
  return order.partner_user_id && order.partner_user_id !== viewerId ? order.partner_image_url : '';
}

/** The id under which the uploaded photo of an order enters the history of avatars. */
export const originalIdOf = ({ _id, req_id, create_time }: AiAvator): string =>
  req_id || `${_id}_${new Date(create_time).getTime()}`;
