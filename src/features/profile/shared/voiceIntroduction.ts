import { sendMessage } from '@/core/host/rnToNativeUtils';
import { toast } from '@/core/host/toast';
import { takeSoundTurn } from '@/core/platform/soundTurn';
import type { SignedInUser } from '@/socialData/serverUser';

/** From this game level on a user may record a voice introduction. */
export const VOICE_INTRODUCTION_LEVEL = 50;

export type VoiceIntroductionState = 'locked' | 'disabled' | 'rejected' | 'inReview' | 'approved' | 'none';

const states = new Map<unknown, VoiceIntroductionState>([
  [-1, 'rejected'],
  [0, 'disabled'],
  [1, 'approved'],
  [2, 'inReview'],
]);

export function voiceIntroductionState(user: SignedInUser | null): VoiceIntroductionState {
  if ((user?.game?.level ?? 0) < VOICE_INTRODUCTION_LEVEL) return 'locked';
  return states.get(user?.voice_introduce?.status) ?? 'none';
}

const notices: Partial<Record<VoiceIntroductionState, string>> = {
  locked: '当前等级不足',
  disabled: '因涉嫌违规，语音介绍功能已被禁用）',
  rejected: '您上段音频涉嫌违规，请重新录制',
};

/** Opens the host's recorder or player, or tells why not. Answers whether one of them was opened. */
export function openVoiceIntroduction(user: SignedInUser | null): boolean {
  const state = voiceIntroductionState(user);
  const notice = notices[state];
  if (notice) toast(notice);
  if (state === 'locked' || state === 'disabled' || state === 'inReview') return false;
  takeSoundTurn();
  sendMessage({
    action: state === 'approved' ? 'ACTION_PAGE_PLAY_PTT' : 'ACTION_PAGE_RECORD_PTT',
    params: user?.voice_introduce ?? null,
  });
  return true;
}
