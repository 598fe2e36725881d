import { useState } from 'react';
import { Keyboard, Pressable, StyleSheet, Text } from 'react-native';
import { AVATAR_SIZE, pickPicture } from '@/core/host/pictures';
import { tranlationText } from '@/core/language/tranlation';
import { onPress } from '@/core/utils/press';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { OptionModalView } from '@/ui/dialog/OptionModalView';
import { useAfterClose } from '@/ui/dialog/useAfterClose';
import { FastImage } from '@/ui/pictures/FastImage';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { textStyles } from '@/ui/theme/theme';
import { night } from '../parts/NightPage';

/** The new family's icon, from the camera or the album. */
export function IconPicker({ path, onPick }: { path: string; onPick: (path: string) => void }) {
  const [isChoosing, setChoosing] = useState(false);
  const afterClose = useAfterClose();

  const open = () => {
    Keyboard.dismiss();
    setChoosing(true);
  };
  const pick = async (usesCamera: boolean) => {
    const picture = await pickPicture(usesCamera ? 'camera' : 'photo_album', AVATAR_SIZE, {
      quiet: usesCamera,
    });
    if (picture) onPick(picture.path);
  };
  return (
    <>
      <Pressable accessibilityRole="button" onPress={() => onPress(open)} style={styles.picker}>
        <FastImage
          source={path ? { uri: path } : require('@assets/img/group/create_icon.png')}
          style={styles.icon}
        >
          {path ? null : <Text style={styles.glyph}>{iconGlyphs.addPicture}</Text>}
        </FastImage>
        <Text style={styles.caption}>{tranlationText('上传家族图标')}</Text>
      </Pressable>
      <OptionModalView
        visible={isChoosing}
        optionArray={[tranlationText('拍照'), tranlationText('从相册选择')]}
        onClose={() => setChoosing(false)}
        onAnimationEnd={afterClose.onAnimationEnd}
        selectItemFunc={(index) => {
          afterClose.hold(() => pick(index === 0));
          setChoosing(false);
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({
  picker: { alignSelf: 'center', alignItems: 'center', gap: scaleSizeW(18), marginVertical: scaleSizeW(30) },
  icon: {
    width: scaleSizeW(176),
    height: scaleSizeW(176),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: scaleSizeW(20),
  },
  glyph: { fontFamily: 'iconfont', fontSize: setSpText(68), color: night.text },
  caption: { ...textStyles.note, color: night.lilac },
});
