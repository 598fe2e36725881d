import { type ReactNode, type Ref, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { PictureOrigin } from '@/core/host/pictures';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW } from '@/core/utils/screen';
import { OptionModalView } from '@/ui/dialog/OptionModalView';
import { useAfterClose } from '@/ui/dialog/useAfterClose';
import { FormPage } from '../shared/forms/FormPage';
import { LoginButton } from '../shared/forms/LoginButton';
import { LoginGender } from '../shared/forms/LoginGender';
import { LoginInput, type LoginInputHandle } from '../shared/forms/LoginInput';
import { AvatarButton } from './AvatarButton';
import type { Profile } from './useProfile';

interface ProfileFormProps {
  title: string;
  profile: Profile;
  nameField?: Ref<LoginInputHandle>;
  onBack?: () => void;
  /** Before the choice of the gender opens. */
  onGender?: () => void;
  onConfirm: () => void;
  overlay: ReactNode;
}

const sources: readonly PictureOrigin[] = ['camera', 'photo_album'];

/** Picture, name and gender of somebody who joins. */
export function ProfileForm({ title, profile, nameField, onBack, overlay, ...on }: ProfileFormProps) {
  const [openSheet, setOpenSheet] = useState<'photo' | 'sex'>();
  const closeSheet = () => setOpenSheet(undefined);
  const afterSheet = useAfterClose();
  const texts = (...options: string[]) => options.map(tranlationText);

  const overlays = (
    <>
      <OptionModalView
        visible={openSheet === 'photo'}
        optionArray={texts('拍照', '从相册选择')}
        selectItemFunc={(index) => {
          afterSheet.hold(() => profile.pick(sources[index]!));
          closeSheet();
        }}
        onClose={closeSheet}
        onAnimationEnd={afterSheet.onAnimationEnd}
      />
      <OptionModalView
        visible={openSheet === 'sex'}
        optionArray={texts('男', '女', '暂不设置')}
        selectItemFunc={(index) => {
          profile.setSex(index + 1);
          closeSheet();
        }}
        onClose={closeSheet}
      />
      {overlay}
    </>
  );
  return (
    <FormPage title={title} onBack={onBack} overlays={overlays}>
      <AvatarButton image={profile.image} sex={profile.sex} onPress={() => setOpenSheet('photo')} />
      <LoginInput
        ref={nameField}
        inputProps={{
          value: profile.name,
          placeholder: tranlationText('请输入昵称'),
          maxLength: 20,
          autoFocus: true,
        }}
        onChangeText={profile.setName}
        styleContainer={styles.name}
      />
      <LoginGender
        gender={profile.sex}
        onPress={() => {
          on.onGender?.();
          setOpenSheet('sex');
        }}
        styleContainer={styles.gender}
      />
      <LoginButton text="立即进入" onPress={on.onConfirm} styleContainer={styles.button} />
    </FormPage>
  );
}

const styles = StyleSheet.create({
  name: { marginTop: scaleSizeW(56) },
  gender: { marginTop: scaleSizeW(24) },
  button: { marginTop: scaleSizeW(64), marginBottom: scaleSizeW(40) },
});
