/*
 * The common ground of the detail cards: the props each receives, translated text, a button and
 * shared styles. Cards compose these inside a plate that the dialog supplies.
 */
import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import type { ServerRecord } from '@/core/platform/hostTypes';
import { scaleSizeW } from '@/core/utils/screen';
import { textOf } from '@/core/utils/values';
import type { OnClick } from '../lobby/commands';
import { inks, writing } from '../parts/look';
import { Plate } from '../parts/Plate';
import type { FellowStatus } from '../state/requests';

export interface CardProps {
  /**
   * Straight from the server, so cards must cope with absent fields; the dialog passes an empty
   * record when it has none.
   */
  data: ServerRecord;
  extraData?: FellowStatus | null;
  /**
   * Acts at once and leaves the dialog open.
   */
  onClick: OnClick;
  /** Closes the dialog, and then acts. */
  leaveFor: OnClick;
}

interface WordsProps {
  /** Of the app or of the server; translated here. */
  text: unknown;
  /**
   * One by default, with longer text cut off; 0 means no limit.
   */
  lines?: number;
  style: StyleProp<TextStyle>;
}

export const Words = ({ text, lines = 1, style }: WordsProps) => (
  <Text numberOfLines={lines} style={style}>
    {tranlationText(textOf(text))}
  </Text>
);

interface CardButtonProps {
  text: string;
  source?: number;
  onPress: () => void;
}

/**
 * The size is fixed whatever picture is given, and the label keeps to one line, so a long
 * translation is cut rather than widening the button.
 */
export const CardButton = ({ text, source, onPress }: CardButtonProps) => (
  <Plate source={source ?? require('@assets/img/xiuxian/jon_room_bg.png')} size={[210, 60]} onPress={onPress}>
    <Words text={text} style={writing(25, inks.dark, '600')} />
  </Plate>
);

export const cardStyles = StyleSheet.create({
  /** Fills the card, from the top. */
  body: { ...StyleSheet.absoluteFill, alignItems: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', gap: scaleSizeW(14) },
  title: { ...writing(32, inks.gold, '700'), maxWidth: scaleSizeW(360) },
  text: writing(25, inks.dark),
  paragraph: { ...writing(25, inks.dark), width: scaleSizeW(430), textAlign: 'center' },
});
