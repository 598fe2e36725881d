import { useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Constant } from '@/constants/constant';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW, sized } from '@/core/utils/screen';
import { PillButton } from '@/ui/controls/PillButton';
import { TcModal } from '@/ui/dialog/TcModal';
import { FastImage } from '@/ui/pictures/FastImage';
import { card, dimmingMask, textStyles } from '@/ui/theme/theme';
import { type Look, pictureOf } from './ThemeTile';

interface PreviewThemeModalProps {
  visible?: boolean;
  theme?: Look;
  /** The theme's type or the style's key that is in use. */
  localTheme?: string;
  title?: string;
  /** Of the button that puts it on. */
  confirmText?: string;
  onPress?: (kind: 'dress' | 'unload') => void;
  onClose?: () => void;
}

export function PreviewThemeModal(props: PreviewThemeModalProps) {
  const { visible, onPress, onClose } = props;
  // Its owner forgets the item at the tap; the card must not change on its way out.
  const shown = useRef(props);
  if (visible) shown.current = props;
  const { theme, localTheme = Constant.THEME_NORMAL, title, confirmText } = shown.current;
  const isInUse = theme !== undefined && String(theme.type) === String(localTheme);
  return (
    <TcModal visible={visible} onClose={onClose} maskStyle={dimmingMask}>
      <View style={styles.card}>
        <Text style={textStyles.title}>{tranlationText(title || '界面拥有个性主题')}</Text>
        <FastImage
          source={theme && pictureOf(theme, 'preview_image')}
          resizeMode="contain"
          style={styles.preview}
        />
        <PillButton
          size="medium"
          text={isInUse ? '卸下' : confirmText || '装扮'}
          onPress={() => onPress?.(isInUse ? 'unload' : 'dress')}
          style={styles.button}
        />
      </View>
    </TcModal>
  );
}

const styles = StyleSheet.create({
  card: {
    ...card,
    width: scaleSizeW(580),
    minHeight: scaleSizeW(894),
    paddingVertical: scaleSizeW(32),
    alignItems: 'center',
    gap: scaleSizeW(16),
  },
  preview: { width: scaleSizeW(378), height: scaleSizeW(701) },
  button: sized(230, 66),
});
