import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { textOf } from '@/core/utils/values';
import type { NewsletterMessage, TemplateValue } from './NewsQueue';

type Values = NewsletterMessage['data'];

interface RichTextMessageProps {
  template?: unknown;
  values?: Values;
  onVariablePress?: (key: string, value: TemplateValue) => void;
  containerStyle?: StyleProp<TextStyle>;
  textStyle?: StyleProp<TextStyle>;
  variableStyle?: StyleProp<TextStyle>;
  numberOfLines?: number;
}

/** Literal texts at the even places, the keys of placeholders between them. */
const split = (template: unknown) => (typeof template === 'string' ? template.split(/\{(\w+)\}/) : []);
const isKey = (place: number) => place % 2 === 1;
const valueFor = (values: Values, key: string) => (values && Object.hasOwn(values, key) ? values[key] : null);

export const getText = (template: unknown, values: Values): string =>
  split(template)
    .map((part, place) => (isKey(place) ? (valueFor(values, part)?.name ?? `{${part}}`) : part))
    .join('');

export const getVariables = (template: unknown): string[] => [
  ...new Set(split(template).filter((_, place) => isKey(place))),
];

/** A text whose `{key}` placeholders are filled with coloured values, some of which can be tapped. */
export function RichTextMessage(props: RichTextMessageProps) {
  const { template, values, onVariablePress, textStyle, variableStyle, numberOfLines = 1 } = props;
  const variable = (key: string, place: number) => {
    const value = valueFor(values, key);
    const color = value?.color || StyleSheet.flatten(textStyle)?.color || '#000';
    const onPress = value?.clickable && onVariablePress ? () => onVariablePress(key, value) : undefined;
    return (
      <Text key={place} testID={`news-${key}`} onPress={onPress} style={[variableStyle, value && { color }]}>
        {value ? textOf(value.name) : `{${key}}`}
      </Text>
    );
  };
  return (
    <Text numberOfLines={numberOfLines} style={[textStyle, props.containerStyle]}>
      {split(template).map((part, place) => (isKey(place) ? variable(part, place) : part))}
    </Text>
  );
}
