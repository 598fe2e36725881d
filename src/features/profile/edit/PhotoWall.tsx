import { useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { apiPaths } from '@/constants/apiPaths';
import { callApi } from '@/core/api/callApi';
import { toast } from '@/core/host/toast';
import { tranlationText } from '@/core/language/tranlation';
import type { ScreenProps } from '@/core/routing/routes';
import { useAppStore } from '@/core/store/connect';
import { watchSignIn } from '@/core/store/signIn';
import { isWithin } from '@/core/utils/isWithin';
import { scaleSizeW } from '@/core/utils/screen';
import type { ProfileUser } from '@/socialData/serverUser';
import { userIdOf } from '@/socialData/state/selectors';
import { getUserInfo } from '@/socialData/state/userActions';
import { Loading, type LoadingHandle } from '@/ui/dialog/Loading';
import { useCloseSelf } from '@/ui/hooks/useCloseSelf';
import { useMount } from '@/ui/hooks/useMount';
import { MeSeparator } from '@/ui/list/MeSeparator';
import { PageHeader } from '@/ui/page/PageHeader';
import { colors, textStyles } from '@/ui/theme/theme';
import { UploadDialogs, type UploadDialogsHandle } from '@/ui/upload/UploadDialogs';
import { useUploadQueue } from '@/ui/upload/useUploadQueue';
import { entriesOf } from '../state/ProfileUser';
import { UploadImageViewV2 } from './UploadImageViewV2';

declare global {
  interface Endpoints {
    [apiPaths.API_UPDATE_PHOTOS]: { body: { photos: { id: string | null; url: string | null }[] } };
  }
  interface RouteParams {
    PhotoWall: undefined;
  }
}

const MAX_PHOTOS = 9;
/** A save that succeeds sooner after the opening leaves the screen open. */
const CLOSE_GUARD = 1000;

const savedPhotos = (user: ProfileUser | null) =>
  entriesOf(user?.photos).map(({ id, url = '' }) => ({ fileId: id, url }));

export default function PhotoWall({ navigation }: ScreenProps<'PhotoWall'>) {
  const { dispatch, getState } = useAppStore();
  const queue = useUploadQueue(MAX_PHOTOS, savedPhotos(getState().userInfoReducer.data));
  const close = useCloseSelf();
  const [openedAt] = useState(Date.now);
  const progress = useRef<LoadingHandle>(null);
  const dialogs = useRef<UploadDialogsHandle>(null);

  // The swipe back would take drags of the left column.
  useMount(() => navigation.setOptions({ gestureEnabled: false }));

  const onSaved = () => {
    toast('图片保存成功');
    const id = userIdOf(getState());
    if (id) dispatch(getUserInfo(id));
    if (!isWithin(CLOSE_GUARD, openedAt)) close();
  };

  const onSavePhotos = async () => {
    if (progress.current?.isShowing()) return;
    if (queue.images.find(({ uploaded }) => !uploaded)?.showFilePath === null) {
      toast('图片处理中...请稍候');
      return;
    }
    const done = () => progress.current?.hide();
    progress.current?.show();
    const isSameSignIn = watchSignIn(getState);
    const images = await queue.whenLoaded({ takesWhatArrives: true });
    if (!images || !isSameSignIn()) return done();
    const photos = images.map(({ fileId, url }) => ({ id: fileId, url })).toArray();
    dispatch(
      callApi({ api: apiPaths.API_UPDATE_PHOTOS, body: { photos }, noRepeat: true, success: onSaved, done }),
    );
  };

  return (
    <View style={styles.page}>
      <PageHeader
        title={tranlationText('照片墙')}
        rightText={tranlationText('保存')}
        onPressRight={onSavePhotos}
      />
      <Text style={styles.notice}>{tranlationText('点击更换图片，LV3级以下最多可上传3张')}</Text>
      <MeSeparator isLine />
      <UploadImageViewV2
        queue={queue}
        onAdd={() => dialogs.current?.add()}
        onView={(id) => dialogs.current?.view(id)}
      />
      <UploadDialogs ref={dialogs} queue={queue} title="请选择上传图片的方式" />
      <Loading ref={progress} loadingTitle={tranlationText('loading...')} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.card },
  notice: { ...textStyles.note, marginVertical: scaleSizeW(24), textAlign: 'center' },
});
