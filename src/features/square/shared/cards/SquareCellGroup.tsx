import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { useAppDispatch, useAppSelector } from '@/core/store/connect';
import { scaleSizeW } from '@/core/utils/screen';
import { getGroupInfoDetails } from '@/features/square/state/cardRequests';
import type { Moment } from '@/features/square/state/records';
import { RadiusImage } from '@/ui/pictures/RadiusImage';
import { FeedGroupCell, familyPicture } from './FeedGroupCell';
import { CARD_WIDTH, FoldingCard } from './FoldingCard';

const barColors = ['#b573ff', '#6d3fc6'];

/** The family that a post advertises. */
export function SquareCellGroup({ moment, style }: { moment: Moment; style?: StyleProp<ViewStyle> }) {
  const dispatch = useAppDispatch();
  const hasFamily = useAppSelector(
    ({ userInfoReducer }) => Object.keys(userInfoReducer.data?.group ?? {}).length > 0,
  );
  const { groupInfo, groupInfoDetail } = moment;
  return (
    <FoldingCard
      detail={groupInfoDetail}
      loadDetail={(done) => dispatch(getGroupInfoDetails(moment, done))}
      colorsArray={barColors}
      gradientDirection="maindiagonal"
      sign={
        <RadiusImage
          {...familyPicture(groupInfo?.image)}
          imageWidth={scaleSizeW(40)}
          radiusWidth={scaleSizeW(3)}
          borderColor="#D2AEFF"
        />
      }
      title={String(groupInfo?.gName || tranlationText('家族动态'))}
      radius={scaleSizeW(8)}
      style={style}
      renderBody={(detail, fold) => (
        <FeedGroupCell
          itemData={detail}
          disabledDetail={false}
          showDisplayButton={!hasFamily}
          onPressClose={fold}
          containerStyle={styles.body}
        />
      )}
    />
  );
}

const styles = StyleSheet.create({ body: { width: CARD_WIDTH } });
