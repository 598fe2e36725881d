import { useState } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { onFeedback } from '@/core/host/rnToNativeUtils';
import { tranlationText } from '@/core/language/tranlation';
import { isIOS } from '@/core/platform/system';
import { scaleSizeW } from '@/core/utils/screen';
import { BOTTOM_PADDING } from '@/core/utils/sizes';
import { SheetFoot } from '@/ui/dialog/SheetFoot';
import { TcModal } from '@/ui/dialog/TcModal';
import { WaitingDialog } from '@/ui/dialog/WaitingDialog';
import { useIsOpen } from '@/ui/hooks/useIsOpen';
import { useTimer } from '@/ui/hooks/useTimer';
import { FastImage } from '@/ui/pictures/FastImage';
import { savePicture } from '@/ui/pictures/ImageViewerModal/savePicture';
import { card, colors, dimmingMask, radii, textStyles } from '@/ui/theme/theme';

interface FeedbackModalProps {
  visible: boolean;
  /** The address of the community's QR code. */
  qrCode: string;
  onClose: () => void;
}

/** A choice between the community's QR code and the host's feedback screen. */
export function FeedbackModal({ visible, qrCode, onClose }: FeedbackModalProps) {
  const [showsCode, setShowsCode] = useState(false);
  const timer = useTimer();

  const close = () => {
    onClose();
    setShowsCode(false);
  };
  const giveFeedback = () => {
    close();
    // iOS shows nothing new over a dialog that is still closing.
    timer.start(() => onFeedback(), isIOS() ? 400 : 100);
  };

  return (
    <WaitingDialog name="FeedbackModal" wanted={visible}>
      {(isShown) => (
        <TcModal
          maskStyle={dimmingMask}
          visible={isShown}
          onClose={close}
          wrapStyle={showsCode ? null : styles.bottom}
        >
          {showsCode ? (
            <QrCode address={qrCode} onSaved={close} />
          ) : (
            <View style={styles.sheet}>
              <View style={styles.choices}>
                <Choice
                  picture={require('@assets/img/icon_weixin.png')}
                  title="微信"
                  text="加入社区"
                  onPress={() => setShowsCode(true)}
                />
                <Choice
                  picture={require('@assets/img/message/notice_feedback.png')}
                  title="用户反馈"
                  text="进入反馈"
                  onPress={giveFeedback}
                />
              </View>
              <Pressable accessibilityRole="button" onPress={close} style={styles.cancel}>
                <Text style={textStyles.name}>{tranlationText('取消')}</Text>
              </Pressable>
              <SheetFoot />
            </View>
          )}
        </TcModal>
      )}
    </WaitingDialog>
  );
}

function QrCode({ address, onSaved }: { address: string; onSaved: () => void }) {
  const isOpen = useIsOpen();
  const save = async () => {
    const isSaved = await savePicture(address, { saved: '保存成功', failed: '保存失败' });
    if (isSaved && isOpen()) onSaved();
  };
  return (
    <Pressable onLongPress={save} style={styles.codeCard}>
      <FastImage source={{ uri: address }} showLoading resizeMode="contain" style={styles.code} />
      <Text style={styles.hint}>{tranlationText('长按图片保存二维码')}</Text>
    </Pressable>
  );
}

function Choice(props: { picture: number; title: string; text: string; onPress: () => void }) {
  return (
    <Pressable accessibilityRole="button" onPress={props.onPress} style={styles.choice}>
      <Image source={props.picture} style={styles.sign} />
      <Text style={textStyles.name}>{tranlationText(props.title)}</Text>
      <Text style={[textStyles.note, styles.link]}>{tranlationText(props.text)}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  bottom: { justifyContent: 'flex-end' },
  sheet: {
    width: scaleSizeW(750),
    paddingTop: scaleSizeW(40),
    paddingBottom: BOTTOM_PADDING,
    borderTopLeftRadius: radii.sheet,
    borderTopRightRadius: radii.sheet,
    backgroundColor: colors.card,
  },
  choices: { flexDirection: 'row', paddingHorizontal: scaleSizeW(40), gap: scaleSizeW(30) },
  choice: {
    flex: 1,
    alignItems: 'center',
    padding: scaleSizeW(32),
    borderRadius: radii.card,
    backgroundColor: colors.soft,
  },
  sign: { width: scaleSizeW(96), height: scaleSizeW(96), marginBottom: scaleSizeW(16) },
  link: { color: colors.deep },
  cancel: { height: scaleSizeW(120), alignItems: 'center', justifyContent: 'center' },
  codeCard: { ...card, alignItems: 'center', padding: scaleSizeW(44) },
  code: { width: scaleSizeW(400), height: scaleSizeW(400) },
  hint: { ...textStyles.body, marginTop: scaleSizeW(24), color: colors.secondary },
});
