/*
 * Takes a gift code, checks its form, redeems it on the server and shows the gifts in
 * GetGiftModal. The button and the keyboard's submit key run the same function. Its success
 * handler fills the gift list, and the list alone decides whether the modal is open, so a refused
 * code leaves the page as it was.
 */
import { useRef, useState } from 'react';
import { Image, StyleSheet, Text } from 'react-native';
import { apiPaths } from '@/constants/apiPaths';
import { tranlationText } from '@/core/language/tranlation';
import { readRows } from '@/core/store/answers';
import { useAppDispatch } from '@/core/store/connect';
import { scaleSizeW } from '@/core/utils/screen';
import { tellFirstProblem } from '@/features/login/shared/forms/tellFirstProblem';
import { moveMoney } from '@/socialData/state/moveMoney';
import { PillButton } from '@/ui/controls/PillButton';
import type { TextFieldHandle } from '@/ui/controls/TextField';
import { useMount } from '@/ui/hooks/useMount';
import { useTexts } from '@/ui/hooks/useTexts';
import { textStyles } from '@/ui/theme/theme';
import { Field } from '../parts/Field';
import { Card, CardList, SettingsPage } from '../parts/SettingsPage';
import { GetGiftModal, type Gift } from './GetGiftModal';

declare global {
  // Ties the path to the types of its request and answer. The data may be null, which the success
  // handler has to allow for.
  interface Endpoints {
    [apiPaths.API_GIFT_PACKAGE]: { body: { code_key: string }; data: Gift[] | null };
  }
  interface RouteParams {
    GiftPackage: undefined;
  }
}

/** Redeems a gift code. */
export default function GiftPackage() {
  const dispatch = useAppDispatch();
  const [texts, keep] = useTexts({ giftCode: '' });
  // Undefined means that the modal is closed, while an empty list opens it without gifts. Closing
  // sets undefined again, and GetGiftModal then falls back to its own empty list.
  const [giftList, setGiftList] = useState<readonly Gift[]>();
  const field = useRef<TextFieldHandle>(null);
  useMount(() => field.current?.focus());

  const getGiftPackage = () => {
    const { giftCode } = texts;
    // The order matters: an empty code fails the pattern too, and must be told as missing, not as
    // malformed. The pattern covers the whole text, so 'VU1' passes, while 'VU-1' or a code with a
    // space at either end is stopped before any request.
    const hasProblem = tellFirstProblem([
      [!giftCode, '请输入激活码'],
      [!/^[A-Za-z0-9]+$/.test(giftCode), '请输入正确格式的激活码'],
    ]);
    if (hasProblem) return;
    dispatch(
      moveMoney('gift code', {
        api: apiPaths.API_GIFT_PACKAGE,
        body: { code_key: giftCode },
        loading: true,
        success: ({ data }) => {
          // Takes the focus from the field before the modal opens, so that the keyboard doesn't
          // stay up with it.
          field.current?.blur();
          // When the answer yields no rows, the empty list still opens the modal, so a successful
          // request is always visible to the user.
          setGiftList(readRows(data) ?? []);
        },
      }),
    );
  };

  return (
    <SettingsPage title={tranlationText('礼包激活码')}>
      <CardList>
        <Image source={require('@assets/img/setting/gift_code.png')} style={styles.picture} />
        <Card padded>
          <Text style={textStyles.name}>{tranlationText('输入激活码')}</Text>
          <Field
            ref={field}
            accessibilityLabel={tranlationText('输入激活码')}
            onChangeText={keep('giftCode')}
            onSubmitEditing={getGiftPackage}
          />
          <PillButton text="确认" onPress={getGiftPackage} />
        </Card>
      </CardList>
      <GetGiftModal
        visible={giftList !== undefined}
        gifts={giftList}
        onClose={() => setGiftList(undefined)}
      />
    </SettingsPage>
  );
}

const styles = StyleSheet.create({
  picture: { width: scaleSizeW(420), height: scaleSizeW(280), alignSelf: 'center' },
});
