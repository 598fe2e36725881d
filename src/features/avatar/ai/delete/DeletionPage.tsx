import { memo, useCallback, useMemo, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { toast } from '@/core/host/toast';
import { tranlationText } from '@/core/language/tranlation';
import { useAppDispatch, useAppSelector } from '@/core/store/connect';
import { press } from '@/core/utils/press';
import { scaleSizeW } from '@/core/utils/screen';
import { RemindModal } from '@/ui/dialog/RemindModal';
import { usePaging } from '@/ui/list/usePaging';
import { useSelection } from '@/ui/list/useSelection';
import { radii } from '@/ui/theme/theme';
import { AvatarPage } from '../../AvatarPage';
import { BigButton, ButtonRow } from '../../BigButton';
import type { AiAvator } from '../../state/AiAvator';
import { isFinished } from '../../state/pictureKinds';
import { deleteAIAvators, firstPageRequest, nextPageRequest } from '../../state/pictureRequests';
import type { Look } from '../looks';
import { PictureGrid, TILE } from '../parts/PictureGrid';
import { Thumbnail } from '../parts/Thumbnail';

/** The gallery's finished pictures, to tick and delete. */
export function DeletionPage({ look }: { look: Look }) {
  const { kind, deleteRoute } = look;
  const dispatch = useAppDispatch();
  const held = useAppSelector(kind.gallery.rowsOf);
  const rows = useMemo(() => held.filter(isFinished), [held]);
  const paging = usePaging({
    isHeld: held.size > 0,
    first: (state) => firstPageRequest(kind, kind.gallery, state),
    next: (state) => nextPageRequest(kind, kind.gallery, state),
  });
  const { ids: checkedAvatorIds, toggle, clear } = useSelection();
  const [confirmVisible, setConfirmVisible] = useState(false);

  const renderTile = useCallback(
    (order: AiAvator) => (
      <TickTile order={order} isTicked={checkedAvatorIds.has(order._id)} onToggle={toggle} />
    ),
    [checkedAvatorIds, toggle],
  );
  const ask = () => {
    if (checkedAvatorIds.size > 0) setConfirmVisible(true);
    else toast('请选择要删除的图片');
  };
  const remove = () => dispatch(deleteAIAvators(kind, [...checkedAvatorIds], clear));

  return (
    <AvatarPage title="批量删除" tone={look.tone}>
      <PictureGrid
        rows={rows}
        renderRow={renderTile}
        paging={paging}
        empty={null}
        footer={kind.gallery.pageOf ? undefined : null}
      />
      <ButtonRow>
        <BigButton text="确认删除" colors={look.colors} onPress={ask} />
      </ButtonRow>
      <RemindModal
        visible={confirmVisible}
        remindText={tranlationText('确认删除选中的图片吗？')}
        leftButtonText={tranlationText('取消')}
        rightButtonText={tranlationText('确定')}
        rightButtonOnpress={() => press(`${deleteRoute}_onClick${deleteRoute}`, remove)}
        onClose={() => setConfirmVisible(false)}
      />
    </AvatarPage>
  );
}

interface TickTileProps {
  order: AiAvator;
  isTicked: boolean;
  onToggle: (id: string) => void;
}

const TickTile = memo(({ order, isTicked, onToggle }: TickTileProps) => (
  <Thumbnail
    address={order.generated_image_url}
    size={TILE}
    label={isTicked ? '取消选择' : '选择图片'}
    onPress={() => onToggle(order._id)}
  >
    {isTicked ? (
      <Image source={require('@assets/img/avatar/tick.png')} style={styles.mark} />
    ) : (
      <View style={[styles.mark, styles.circle]} />
    )}
  </Thumbnail>
));

const styles = StyleSheet.create({
  mark: {
    position: 'absolute',
    top: scaleSizeW(12),
    right: scaleSizeW(12),
    width: scaleSizeW(44),
    height: scaleSizeW(44),
  },
  circle: {
    borderRadius: radii.round,
    borderWidth: scaleSizeW(4),
    borderColor: '#FFFFFF',
    backgroundColor: 'rgba(38, 36, 58, 0.18)',
  },
});
