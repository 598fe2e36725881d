import { MINUTE } from '@/constants/time';
import type { PetLog } from '../state/PetLog';
import { durationText } from '../state/petRules';
import type { LogKind } from './usePetRecords';

/** A plain text is translated; counts are not. */
export type Piece =
  | string
  | { kind: 'avatar' | 'gift' }
  | { kind: 'icon'; uri: string }
  | { kind: 'count' | 'times'; text: string };

const avatar: Piece = { kind: 'avatar' };
const gift: Piece = { kind: 'gift' };
const times = (count: number): Piece => ({ kind: 'times', text: `x${count}` });

/** What the pet says about an entry of one of its logs; nothing for an entry that is not of this log. */
export function logLine(log: PetLog, list: LogKind): Piece[] {
  const { child_type, count, extra } = log;
  if (log.text) return [log.text];
  const isDiary = list === 'grow';
  const giver = isDiary && log.user_image ? [avatar] : [];
  const gifts = count > 1 ? [gift, times(count)] : [gift];

  switch (log.type) {
    case 'export': {
      if (isDiary) return [];
      if (!extra?.leave_time) return [`我被召唤到${child_type}房间`];
      const minutes = Math.ceil((extra.leave_time - (log.time ?? extra.leave_time)) / MINUTE);
      return [`我在${child_type}房间停留了${minutes}分钟`];
    }
    case 'feed':
    case 'save': {
      const food = `份宠物${child_type === 'dim' ? '肉' : '粮食'}`;
      return isDiary ? [...giver, '喂了我', { kind: 'count', text: String(count) }, food] : [];
    }
    case 'gift':
      return [...giver, '送了我', ...gifts];
    case 'send_gift':
      return ['我帮主人赠送给', avatar, ...gifts];
    case 'merge':
      return isDiary ? [`我融合了${count}张`, gift] : [];
    case 'boined':
      return ['我长大啦，主人快带我四处逛逛吧'];
    case 'grow_up':
      return ['我成熟啦，主人喜欢我的新形象吗'];
    case 'hatching':
      return [`我出生啦，还有${durationText(extra?.hatch_duration)}就长大了`];
    case 'level_gift': {
      const shown = Array.isArray(extra?.gifts) ? extra.gifts.slice(0, 3) : [];
      return [
        '我获得了',
        ...shown.flatMap((entry): Piece[] =>
          entry?.icon ? [{ kind: 'icon', uri: entry.icon }, times(entry.count || 1)] : [],
        ),
      ];
    }
    default:
      return [];
  }
}

/** The experience that an entry brought, and whether the day's limit cut it short; null when it was worth none. */
export function experienceOf({ exp, extra }: PetLog): { gain: string; isCapped: boolean } | null {
  if (!extra?.real_exp) return null;
  if (!exp) return { gain: '', isCapped: true };
  const multi = extra.multi || 1;
  return { gain: `+${exp / multi}${multi > 1 ? `x${multi}` : ''}`, isCapped: exp < extra.real_exp };
}
