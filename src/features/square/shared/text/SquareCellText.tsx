import { memo, useState } from 'react';
import {
  Pressable,
  type StyleProp,
  StyleSheet,
  Text,
  type TextProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { clippedLines } from '@/core/platform/clippedLines';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { momentListType } from '@/features/square/state/records';
import { customSpring } from '@/ui/theme/customSpring';
import { BLUE_COLOR_MENTION, colors, textStyles } from '@/ui/theme/theme';
import { RuleText, type RuleTextProps } from './RuleText';
import { type AtUsers, useAtUsersString } from './useAtUsersString';

interface SquareCellTextProps extends RuleTextProps {
  atUsers?: AtUsers;
  needFold?: boolean | null;
  /** The whole text, however long. */
  noShowFold?: boolean;
  /** The block itself takes no tap; what is marked in it does. */
  isDetailCell?: boolean;
  /** "goodVoice" is small, and stays folded. */
  squareListType?: string;
  style?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  onPressCell?: () => void;
  onPressAtUsers?: () => void;
}

const FOLDED_LINES = 5;

/** What a post says, followed by whom it mentions; a long text is folded. */
export const SquareCellText = memo(function SquareCellText(props: SquareCellTextProps) {
  const { text, needFold, noShowFold, isDetailCell, onPressCell, onPressAtUsers, onPressCopyText } = props;
  const [folded, setFolded] = useState(true);
  const suffix = useAtUsersString(props.atUsers);
  if (!text && !suffix) return null;

  const isSmall = props.squareListType === momentListType.goodVoice;
  const mayFold = Boolean(needFold) && !noShowFold;
  // The fold control begins with dots of its own; the small style has no control.
  const limit = isSmall
    ? { numberOfLines: FOLDED_LINES }
    : clippedLines(FOLDED_LINES, textStyles.body.lineHeight);
  const fold: Pick<TextProps, 'numberOfLines' | 'style'> | undefined = mayFold && folded ? limit : undefined;
  const toggleFold = () => {
    customSpring();
    setFolded(!folded);
  };
  return (
    <View style={[styles.container, props.containerStyle]}>
      <Pressable
        accessible={false}
        onPress={isDetailCell ? undefined : onPressCell}
        onLongPress={onPressCopyText}
      >
        <Text {...fold} style={[styles.body, isSmall && styles.small, props.style, fold?.style]}>
          <RuleText {...props} />
          {suffix ? (
            <Text
              suppressHighlighting
              onPress={onPressAtUsers}
              onLongPress={onPressCopyText}
              style={styles.marked}
            >
              {suffix}
            </Text>
          ) : null}
        </Text>
      </Pressable>
      {mayFold && !isSmall ? (
        <Pressable accessibilityRole="button" hitSlop={8} onPress={toggleFold} style={styles.fold}>
          <Text style={[styles.body, styles.marked]}>
            {folded ? `... ${tranlationText('全部')}` : ` ${tranlationText('收起')} `}
          </Text>
        </Pressable>
      ) : null}
    </View>
  );
});

const styles = StyleSheet.create({
  container: { alignSelf: 'stretch' },
  body: { ...textStyles.body, writingDirection: 'ltr' },
  small: { fontSize: setSpText(24), lineHeight: setSpText(36), color: colors.secondary },
  marked: { color: BLUE_COLOR_MENTION },
  fold: { alignSelf: 'flex-start', marginTop: scaleSizeW(6) },
});
