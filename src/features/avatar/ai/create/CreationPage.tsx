import { memo, type ReactNode, useCallback, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import type { ApiResponse } from '@/core/api/callApi';
import { toast } from '@/core/host/toast';
import { tranlationText } from '@/core/language/tranlation';
import { useAppSelector } from '@/core/store/connect';
import { press } from '@/core/utils/press';
import { scaleSizeW } from '@/core/utils/screen';
import { RemindModal } from '@/ui/dialog/RemindModal';
import { useBackKey } from '@/ui/hooks/useBackKey';
import { usePaging } from '@/ui/list/usePaging';
import { colors, radii, textStyles } from '@/ui/theme/theme';
import { AvatarPage } from '../../AvatarPage';
import { BigButton, ButtonRow } from '../../BigButton';
import type { AIAvatorStyle } from '../../state/AiAvator';
import type { OrderAction } from '../../state/pictureAnswers';
import { commandRequest, configRequest } from '../../state/pictureRequests';
import type { Look } from '../looks';
import { PhotoArea } from '../parts/PhotoArea';
import { PictureGrid, TILE } from '../parts/PictureGrid';
import { Thumbnail } from '../parts/Thumbnail';
import { usePaidOrder } from '../usePaidOrder';
import { usePhotoPick } from '../usePhotoPick';

interface CreationPageProps {
  look: Look;
  action: OrderAction;
  buttonText: string;
  confirmText?: string;
  previewUrl: unknown;
  onOrdered: (response: ApiResponse) => void;
  children?: ReactNode;
}

/** A photo and a style are chosen, and a picture is ordered. */
export function CreationPage({ look, action, previewUrl, onOrdered, ...page }: CreationPageProps) {
  const { kind } = look;
  const config = useAppSelector(kind.configOf);
  const catalogue = useAppSelector(kind.stylesOf);
  // After an order that was refused or got no answer, only the service knows whether the next one is free.
  const [failedOrders, setFailedOrders] = useState(0);
  const paging = usePaging({ key: failedOrders, first: () => configRequest(kind) });
  const { photo, ...picker } = usePhotoPick(
    (typeof previewUrl === 'string' && previewUrl) || config.last_uploaded_image,
  );
  const [selectedStyle, setSelectedStyle] = useState<AIAvatorStyle>();
  const [confirmVisible, setConfirmVisible] = useState(false);
  const [isOrdered, setOrdered] = useState(false);
  const paidOrder = usePaidOrder();
  // The store may still hold the allowance from before the last order.
  const isFree = paging.loaded && config.has_free;
  const price = isFree ? 0 : (config.cost_if_not_free ?? 0);

  useBackKey(() => {
    picker.stopWaiting();
    return picker.isPicking;
  });

  const order = () => {
    if (!photo || !selectedStyle || isOrdered) return;
    let isMade = false;
    paidOrder.send(photo, (image_url) => ({
      ...commandRequest(kind, { image_url, style: selectedStyle.type, action }, (response) => {
        isMade = true;
        setOrdered(true);
        onOrdered(response);
      }),
      done: () => {
        if (!isMade) setFailedOrders(failedOrders + 1);
      },
    }));
  };
  const create = () => {
    if (!photo) toast('请选择头像');
    else if (!selectedStyle) toast('请选择风格');
    else if (isFree) order();
    else setConfirmVisible(true);
  };

  const chosenType = selectedStyle?.type;
  const renderStyle = useCallback(
    (style: AIAvatorStyle) => (
      <StyleTile style={style} isChosen={style.type === chosenType} onChoose={setSelectedStyle} />
    ),
    [chosenType],
  );

  return (
    <AvatarPage title="选择风格" tone={look.tone}>
      <View style={styles.photo}>
        <PhotoArea photo={photo} emptyText="暂未上传图片" onPress={picker.pick} />
      </View>
      <Text style={styles.title}>
        {tranlationText(selectedStyle ? `已选风格：${selectedStyle.name}` : '选择生成的风格')}
      </Text>
      <PictureGrid
        rows={catalogue}
        idOf={typeOf}
        renderRow={renderStyle}
        paging={paging}
        empty={null}
        footer={null}
      />
      <ButtonRow>
        <BigButton
          text={page.buttonText}
          note={`当前需支付 ${price} 钻石`}
          colors={look.colors}
          onPress={() => press(`${action}_create`, create)}
        />
      </ButtonRow>
      {picker.isPicking ? (
        <Pressable accessible={false} style={styles.cover} onPress={picker.stopWaiting} />
      ) : null}
      <RemindModal
        visible={confirmVisible}
        remindText={tranlationText(`是否花费${config.cost_if_not_free ?? 0}钻生成图片？`)}
        leftButtonText={tranlationText('取消')}
        rightButtonText={page.confirmText}
        rightButtonOnpress={() => press(`${action}_confirm`, order)}
        onClose={() => setConfirmVisible(false)}
      />
      {page.children}
    </AvatarPage>
  );
}

const typeOf = ({ type }: AIAvatorStyle) => type;

interface StyleTileProps {
  style: AIAvatorStyle;
  isChosen: boolean;
  onChoose: (style: AIAvatorStyle) => void;
}

const StyleTile = memo(({ style, isChosen, onChoose }: StyleTileProps) => (
  <Thumbnail address={style.ex_woman} caption={style.name ?? ''} size={TILE} onPress={() => onChoose(style)}>
    {isChosen ? (
      <View testID="chosen-style" style={styles.chosen}>
        <View style={styles.lining} />
      </View>
    ) : null}
  </Thumbnail>
));

const FRAME = scaleSizeW(6);

const styles = StyleSheet.create({
  photo: { paddingTop: scaleSizeW(16), paddingBottom: scaleSizeW(32) },
  title: {
    ...textStyles.name,
    fontWeight: '600',
    marginHorizontal: scaleSizeW(28),
    marginBottom: scaleSizeW(18),
  },
  chosen: {
    ...StyleSheet.absoluteFill,
    borderRadius: radii.medium,
    borderWidth: FRAME,
    borderColor: colors.pink,
  },
  // Parts the frame from a picture of its own colour.
  lining: {
    flex: 1,
    borderRadius: radii.medium - FRAME,
    borderWidth: scaleSizeW(2),
    borderColor: colors.card,
  },
  cover: { ...StyleSheet.absoluteFill, zIndex: 1 },
});
