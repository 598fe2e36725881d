import { useRef, useState } from 'react';
import { Keyboard, Pressable, StyleSheet, Text, View } from 'react-native';
import { apiPaths } from '@/constants/apiPaths';
import { callOnce } from '@/core/api/callOnce';
import { showToast } from '@/core/host/rnToNativeUtils';
import { toast } from '@/core/host/toast';
import { tranlationText } from '@/core/language/tranlation';
import type { PetInfoFields } from '@/core/platform/hostTypes';
import { useAppDispatch, useAppStore } from '@/core/store/connect';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { textOf } from '@/core/utils/values';
import { TextField, type TextFieldHandle, type TextFieldProps } from '@/ui/controls/TextField';
import { useCloseSelf } from '@/ui/hooks/useCloseSelf';
import { FormScrollView } from '@/ui/page/KeyboardRoom';
import { colors } from '@/ui/theme/theme';
import { NoPetPage, PetPage } from '../parts/PetPage';
import type { PetInfo } from '../state/PetInfo';
import { updateSelectPet } from '../state/petActions';
import { selectedPet } from '../state/petSelectors';
import { type ProfileEntries, profileProblem } from './profileRules';

declare global {
  interface Endpoints {
    [apiPaths.API_PET_OPT_UPDATE_PROFILE]: {
      body: ProfileEntries & { pet_id: string };
      data: Partial<PetInfoFields> | null;
    };
  }
  interface RouteParams {
    PetEdit: undefined;
  }
}

const TITLE = '编辑宠物信息';
const replies = ['收礼回复1：', '收礼回复2：', '收礼回复3：'];

/** Name, signature and gift replies of the pet that was selected when the screen opened. */
export default function PetEdit() {
  const store = useAppStore();
  const [pet] = useState(() => selectedPet(store.getState()));
  return pet._id ? <Editor pet={pet} /> : <NoPetPage title={TITLE} />;
}

function Editor({ pet: { _id, profile } }: { pet: PetInfo }) {
  const dispatch = useAppDispatch();
  const closeSelf = useCloseSelf();
  const { current: handleData } = useRef<ProfileEntries>({
    name: textOf(profile?.name),
    signature: textOf(profile?.signature),
    words: replies.map((_, place) => profile?.words?.[place] ?? null),
  });

  const updatePetProfile = () => {
    Keyboard.dismiss();
    const problem = profileProblem(handleData);
    if (problem) return showToast(problem);
    const { name, signature, words } = handleData;
    dispatch(
      callOnce(`pet:profile:${_id}`, {
        api: apiPaths.API_PET_OPT_UPDATE_PROFILE,
        body: { name: name.trim(), signature, words: [...words], pet_id: _id },
        loading: true,
        success: ({ data }) => {
          dispatch(updateSelectPet({ data: { _id, profile: data?.profile }, onlychangeProfile: true }));
          toast('修改成功');
          closeSelf();
        },
      }),
    );
  };

  return (
    <PetPage title={TITLE} rightText={tranlationText('保存')} onPressRight={updatePetProfile}>
      <FormScrollView>
        <PetInput
          keyText="昵称："
          placeholder={tranlationText('请输入昵称')}
          defaultValue={handleData.name}
          onChangeText={(text) => {
            handleData.name = text;
          }}
        />
        <View style={styles.separator} />
        <PetInput
          multiline
          keyText="签名："
          placeholder={tranlationText('请输入签名')}
          defaultValue={handleData.signature}
          onChangeText={(text) => {
            handleData.signature = text;
          }}
        />
        {replies.map((label, place) => (
          <View key={label}>
            <View style={place === 0 ? styles.gap : styles.separator} />
            <PetInput
              keyText={label}
              style={styles.reply}
              defaultValue={handleData.words[place] ?? ''}
              onChangeText={(text) => {
                handleData.words[place] = text;
              }}
            />
          </View>
        ))}
      </FormScrollView>
    </PetPage>
  );
}

/** A labelled row whose field keeps its own text. */
function PetInput({ keyText, style, ...inputProps }: TextFieldProps & { keyText: string }) {
  const field = useRef<TextFieldHandle>(null);
  const label = tranlationText(keyText);
  return (
    <Pressable
      accessible={false}
      onPress={() => field.current?.focus()}
      style={[styles.row, inputProps.multiline && styles.tall]}
    >
      <Text style={[styles.label, inputProps.multiline && styles.labelOfLines]}>{label}</Text>
      <TextField
        {...inputProps}
        ref={field}
        accessibilityLabel={label}
        placeholderTextColor={colors.quiet}
        underlineColorAndroid="transparent"
        style={[styles.field, inputProps.multiline && styles.lines, style]}
      />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    height: scaleSizeW(87),
    paddingHorizontal: scaleSizeW(30),
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: colors.card,
  },
  tall: { height: scaleSizeW(112), paddingTop: scaleSizeW(18), alignItems: 'flex-start' },
  // A field of one line has no line height, in which iOS would let its text sink. Nor has the label beside it.
  label: { fontSize: setSpText(28), marginRight: scaleSizeW(12), color: colors.secondary },
  labelOfLines: { lineHeight: setSpText(42) },
  field: {
    width: scaleSizeW(560),
    padding: 0,
    fontSize: setSpText(28),
    color: colors.strong,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  lines: { height: scaleSizeW(86), lineHeight: setSpText(42), textAlignVertical: 'top' },
  reply: { width: scaleSizeW(500) },
  separator: { height: StyleSheet.hairlineWidth, backgroundColor: colors.line },
  gap: { height: scaleSizeW(20) },
});
