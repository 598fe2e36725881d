import { useRef } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import type { IsInFront } from '@/core/api/apiTypes';
import { callApi, type ResponseOf } from '@/core/api/callApi';
import { toast } from '@/core/host/toast';
import { tranlationText } from '@/core/language/tranlation';
import { useAppDispatch } from '@/core/store/connect';
import { onPress } from '@/core/utils/press';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { digitsOf } from '@/core/utils/values';
import { TextField, type TextFieldHandle } from '@/ui/controls/TextField';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { radii } from '@/ui/theme/theme';
import { night } from '../parts/NightPage';
import { openFamily } from './FamilyList';

const HINT = '请输入家族ID';

/** Opens a family by its number. */
export function FamilyLookup() {
  const dispatch = useAppDispatch();
  const field = useRef<TextFieldHandle>(null);
  const typed = useRef('');

  const lookUp = () => {
    field.current?.blur();
    const gid = typed.current;
    if (!gid) return toast(HINT);
    dispatch(
      callApi({
        api: `/group/find/gid/${gid}`,
        method: 'GET',
        body: {},
        loading: true,
        success: ({ data }: ResponseOf<'/group/find/gid/'>, isInFront: IsInFront) =>
          isInFront() && openFamily(data?.group),
      }),
    );
  };
  return (
    <View style={styles.box}>
      <TextField
        ref={field}
        inputMode="numeric"
        maxLength={10}
        placeholder={tranlationText(HINT)}
        placeholderTextColor={night.faint}
        underlineColorAndroid="transparent"
        style={styles.field}
        keep={digitsOf}
        onChangeText={(digits) => {
          if (typed.current && !digits) field.current?.blur();
          typed.current = digits;
        }}
      />
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={tranlationText('搜索')}
        onPress={() => onPress(lookUp)}
      >
        <Text style={styles.glyph}>{iconGlyphs.search}</Text>
      </Pressable>
    </View>
  );
}

const HEIGHT = scaleSizeW(72);

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    marginHorizontal: scaleSizeW(30),
    marginVertical: scaleSizeW(8),
    paddingLeft: scaleSizeW(30),
    borderRadius: radii.round,
    backgroundColor: night.field,
  },
  field: {
    flex: 1,
    minWidth: 0,
    height: HEIGHT,
    padding: 0,
    fontSize: setSpText(28),
    color: night.text,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  glyph: {
    paddingHorizontal: scaleSizeW(28),
    fontFamily: 'iconfont',
    fontSize: setSpText(36),
    lineHeight: HEIGHT,
    color: night.text,
  },
});
