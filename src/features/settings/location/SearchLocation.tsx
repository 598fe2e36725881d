import { useState } from 'react';
import { Keyboard, StyleSheet, Text, View } from 'react-native';
import { apiPaths } from '@/constants/apiPaths';
import { storageKeys } from '@/constants/storageKeys';
import { callApi } from '@/core/api/callApi';
import { toast } from '@/core/host/toast';
import { tranlationText } from '@/core/language/tranlation';
import type { ScreenProps } from '@/core/routing/routes';
import { DB } from '@/core/storage';
import { useAppDispatch } from '@/core/store/connect';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { longLocation, shortLocation } from '@/features/square/shared/locationFormat';
import { refreshUser } from '@/socialData/state/refreshUser';
import { CheckBox } from '@/ui/controls/CheckBox';
import { GlyphButton } from '@/ui/controls/GlyphButton';
import { PillButton } from '@/ui/controls/PillButton';
import { useCloseSelf } from '@/ui/hooks/useCloseSelf';
import { useIsOpen } from '@/ui/hooks/useIsOpen';
import { useMount } from '@/ui/hooks/useMount';
import { useTexts } from '@/ui/hooks/useTexts';
import { KeyboardRoom } from '@/ui/page/KeyboardRoom';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { colors, radii, textStyles } from '@/ui/theme/theme';
import { Field } from '../parts/Field';
import { Card, SettingsPage } from '../parts/SettingsPage';
import { type MapPlace, resetLocationRequset, updateLocationRequset } from '../state/locationActions';
import { locationPermission } from './locationPermission';
import { type ChosenPlace, PlaceList } from './PlaceList';
import { useHiddenLocation } from './useHiddenLocation';

declare global {
  interface Endpoints {
    [apiPaths.API_UPDATE_LOCATION]: { body: LocationChoice };
    [apiPaths.API_MAP_SEARCH]: { body: { keyWord: string }; data: MapPlace[] | null };
  }
  interface RouteParams {
    /** For the user's profile, or for a post, whose composer finds the choice under `LOCATION_DATA`. */
    SearchLocation: { from: 'profile' | 'pushMoment' };
  }
}

interface LocationChoice extends ChosenPlace {
  /** "1" when the user hides their place */
  unshow: '0' | '1';
  /** what the user has added to it */
  input: string;
}

export default function SearchLocation({ route }: ScreenProps<'SearchLocation'>) {
  const from = route.params?.from;
  const dispatch = useAppDispatch();
  const closeSelf = useCloseSelf();
  const { isHidden, toggle } = useHiddenLocation();
  const [chosen, setChosen] = useState<ChosenPlace>();
  const [input, setInput] = useState('');

  useMount(() => {
    dispatch(locationPermission());
    return () => void dispatch(resetLocationRequset());
  });

  const save = () => {
    if (!chosen) return toast('未选择地理位置');
    const choice: LocationChoice = { ...chosen, unshow: isHidden ? '1' : '0', input };
    if (from === 'pushMoment') {
      DB.put(storageKeys.LOCATION_DATA, choice).catch(() => {});
      closeSelf();
    } else if (from === 'profile') {
      const success = () => {
        toast('修改成功');
        dispatch(refreshUser());
        closeSelf();
      };
      dispatch(callApi({ api: apiPaths.API_UPDATE_LOCATION, body: choice, loading: true, success }));
    }
  };

  const label = (from === 'profile' ? shortLocation : longLocation)(chosen?.location.address);
  const line = [label, input].filter(Boolean).join('·');
  return (
    <SettingsPage title={tranlationText('所在位置')}>
      <Card padded style={styles.form}>
        <PlaceSearch />
        <Field
          glyph={iconGlyphs.address}
          placeholder={tranlationText('输入你的详细位置')}
          maxLength={30}
          onChangeText={(text) => setInput(text.trim())}
        >
          <PillButton size="medium" text="保存" onPress={save} style={styles.beside} />
        </Field>
        <View style={styles.outcome}>
          <Text style={styles.line}>
            {line ? <Text style={styles.lineGlyph}>{iconGlyphs.place}</Text> : null} <Text>{line}</Text>
          </Text>
          {from === 'profile' ? (
            <CheckBox
              checked={!isHidden}
              onClick={toggle}
              container={styles.box}
              checkedImage={<Text style={styles.glyph}>{iconGlyphs.boxOn}</Text>}
              unCheckedImage={<Text style={styles.glyph}>{iconGlyphs.boxOff}</Text>}
              rightTextView={<Text style={styles.boxText}>{tranlationText('显示位置信息')}</Text>}
            />
          ) : null}
        </View>
      </Card>
      <KeyboardRoom>
        <Card style={styles.places}>
          <PlaceList onChoose={setChosen} />
        </Card>
      </KeyboardRoom>
    </SettingsPage>
  );
}

function PlaceSearch() {
  const dispatch = useAppDispatch();
  const isOpen = useIsOpen();
  const [texts, keep] = useTexts({ keyWord: '' });

  const tellNothing = () => toast('没有找到你的位置');
  const send = () => {
    Keyboard.dismiss();
    const keyWord = texts.keyWord.trim();
    if (!keyWord) return tellNothing();
    dispatch(
      callApi({
        api: apiPaths.API_MAP_SEARCH,
        body: { keyWord },
        loading: true,
        success: ({ data }) => {
          if (!isOpen() || !Array.isArray(data)) return;
          if (data.length > 0) dispatch(updateLocationRequset(data));
          else tellNothing();
        },
      }),
    );
  };
  return (
    <Field
      placeholder={tranlationText('搜索地理位置')}
      maxLength={50}
      returnKeyType="search"
      onSubmitEditing={send}
      onChangeText={keep('keyWord')}
    >
      <GlyphButton
        glyph={iconGlyphs.search}
        label="搜索"
        color={colors.main}
        onPress={send}
        style={[styles.beside, styles.search]}
      />
    </Field>
  );
}

const GAP = scaleSizeW(24);

const styles = StyleSheet.create({
  form: { margin: GAP },
  places: { flex: 1, marginHorizontal: GAP, marginBottom: GAP },
  beside: { width: scaleSizeW(130) },
  search: {
    height: scaleSizeW(66),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radii.round,
    backgroundColor: colors.soft,
  },
  glyph: { fontFamily: 'iconfont', fontSize: setSpText(36), color: colors.main },
  outcome: { flexDirection: 'row', alignItems: 'center', gap: GAP },
  line: { ...textStyles.body, flex: 1, color: colors.deep },
  lineGlyph: { fontFamily: 'iconfont' },
  box: { height: scaleSizeW(56), gap: scaleSizeW(8) },
  boxText: { ...textStyles.note, color: colors.secondary },
});
