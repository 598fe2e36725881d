import { MINUTE } from '@/constants/time';

const NAME_LENGTH = 6;

/** How many treasures are left today, or in how many milliseconds there are new ones. */
export function treasureText(left: number, untilRefill: number): string {
  if (left !== 0) return `E宇宙今日剩余宝藏${left}份`;
  const minutes = Math.floor(Math.max(untilRefill, 0) / MINUTE);
  const hours = Math.floor(minutes / 60);
  const wait = `${hours ? `${hours}小时` : ''}${minutes % 60 ? `${minutes % 60}分钟` : ''}`;
  return wait ? `宝藏被挖空了，${wait}后再来吧～` : '宝藏被挖空了，稍后再来吧～';
}

/** The name as far as it fits the card, and what follows it. */
export function titleOf(name: string | null): { shown: string; suffix: string } {
  const characters = [...(name ?? '')];
  return {
    shown: characters.slice(0, NAME_LENGTH).join(''),
    suffix: characters.length > NAME_LENGTH ? '...星主' : '星主',
  };
}
