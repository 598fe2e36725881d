/*
 * Style builders that scale sizes from design units, so callers pass unscaled numbers and must not
 * scale them again.
 */
import type { TextStyle } from 'react-native';
import { scaleSizeW, setSpText, sized } from '@/core/utils/screen';

export const round = (diameter: number) => ({ ...sized(diameter), borderRadius: scaleSizeW(diameter / 2) });

/** White type of a size in design units, unless another colour is given. */
export const typed = (size: number, color = '#FFFFFF'): TextStyle => ({
  fontSize: setSpText(size),
  lineHeight: setSpText(size * 1.36),
  color,
});

/**
 * An omitted colour reaches `typed` as undefined, so its white default still applies.
 */
export const bold = (size: number, color?: string): TextStyle => ({
  ...typed(size, color),
  fontWeight: 'bold',
});

/** The words on a picture. */
export const lettering = (size: number, shadow: string): TextStyle => ({
  ...typed(size),
  fontWeight: '900',
  textShadowColor: shadow,
  textShadowOffset: { width: 0, height: 2 },
  textShadowRadius: 3,
});

/**
 * `as const` keeps the literal types that style props demand; plain strings would be widened.
 */
export const inRow = { flexDirection: 'row', alignItems: 'center' } as const;
export const spread = { ...inRow, justifyContent: 'space-between' } as const;

export const defaultAvatar: number = require('@assets/img/ic_default_user.png');

/**
 * An empty address counts as none and gives the default picture, like null and undefined.
 */
export const avatarSource = (uri?: string | null) => (uri ? { uri } : defaultAvatar);
