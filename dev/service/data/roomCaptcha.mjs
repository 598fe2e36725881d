import { codes, fail } from '../lib/answers.mjs';

/** The users who have passed a captcha and not yet opened a room with it. Every FM room takes one. */
export const passedCaptchas = (state) => state.part('passed captchas', () => new Set());

export const captchaDemand = () => fail(codes.captchaNeeded, '请先完成安全验证', { type: 'slide' });
