import { useRef } from 'react';
import { Pressable, StyleSheet, Text, TextInput, View } from 'react-native';
import type { IsInFront } from '@/core/api/apiTypes';
import { callApi, type ResponseOf } from '@/core/api/callApi';
import { pathSegment } from '@/core/api/queryText';
import { toast } from '@/core/host/toast';
import { tranlationText } from '@/core/language/tranlation';
import { useAppDispatch } from '@/core/store/connect';
import { onPress } from '@/core/utils/press';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { radii } from '@/ui/theme/theme';
import { night } from '../parts/NightPage';
import { openFamily } from './FamilyList';

const HINT = '请输入家族ID';

/** Opens a family by its number. */
export function FamilyLookup() {
  const dispatch = useAppDispatch();
  const field = useRef<TextInput>(null);
  const typed = useRef('');

  const lookUp = () => {
    field.current?.blur();
    const gid = pathSegment(typed.current.trim());
    // A path that holds "http" would be taken for a full address.
    if (!gid || gid.includes('http')) return toast(HINT);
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
      <TextInput
        ref={field}
        inputMode="numeric"
        maxLength={10}
        placeholder={tranlationText(HINT)}
        placeholderTextColor={night.faint}
        underlineColorAndroid="transparent"
        style={styles.field}
        onChangeText={(text) => {
          typed.current = text;
          if (!text) field.current?.blur();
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
