/*
 * Draws three stacked buttons for publishing, sharing and editing a private song. It holds no
 * state and sends no request: each press goes straight to a callback, and the parent decides what
 * follows.
 */
import { StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { ReactButton } from '@/ui/controls/ReactButton';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { colors, radii, textStyles } from '@/ui/theme/theme';
import { orange } from './orange';

export interface PublishViewProps {
  /**
   * A press doesn't publish yet: MomentDetail answers it by opening a dialog that asks for
   * confirmation.
   */
  onPressPublish: () => void;
  onPressShare: () => void;
  /**
   * MomentDetail puts the song into the store here before it opens the edit form.
   */
  onPressEdit: () => void;
}

/**
 * The second colour, #FF7470, is rgb(255, 116, 112), the same as the shadow of the publish button,
 * so change the two together.
 */
const salmon = ['#FFA08C', '#FF7470'];

/** Under a song that only its singer can see. */
export function PublishView({ onPressPublish, onPressShare, onPressEdit }: PublishViewProps) {
  return (
    <View style={styles.column}>
      <ReactButton
        colorsArray={salmon}
        gradientDirection="column"
        onPress={onPressPublish}
        style={[styles.button, styles.publish]}
      >
        <Text style={[textStyles.button, styles.publishText]}>{tranlationText('发布到广场')}</Text>
      </ReactButton>
      <ReactButton colorsArray={orange} onPress={onPressShare} style={[styles.button, styles.share]}>
        <Text style={textStyles.button}>{tranlationText('分享')}</Text>
      </ReactButton>
      <ReactButton onPress={onPressEdit} style={[styles.button, styles.edit]}>
        <Text style={styles.glyph}>{iconGlyphs.edit}</Text>
        <Text style={textStyles.body}>{tranlationText('编辑歌曲说明')}</Text>
      </ReactButton>
    </View>
  );
}

/**
 * The publish button is as wide as it is high, 198 by 198, so that round corners can make it a
 * disc. Its text is held to a width of 100 to wrap well inside the edge.
 */
const styles = StyleSheet.create({
  column: { alignItems: 'center', paddingBottom: scaleSizeW(80) },
  button: { alignItems: 'center', justifyContent: 'center', borderRadius: radii.round },
  publish: {
    width: scaleSizeW(198),
    height: scaleSizeW(198),
    marginTop: scaleSizeW(24),
    boxShadow: '0px 6px 18px rgba(255, 116, 112, 0.45)',
  },
  publishText: { width: scaleSizeW(100), textAlign: 'center' },
  share: {
    width: scaleSizeW(262),
    height: scaleSizeW(72),
    marginTop: scaleSizeW(44),
    boxShadow: '0px 4px 12px rgba(250, 130, 50, 0.35)',
  },
  edit: { flexDirection: 'row', gap: scaleSizeW(10), marginTop: scaleSizeW(56) },
  glyph: { fontFamily: 'iconfont', fontSize: setSpText(30), color: colors.text },
});
