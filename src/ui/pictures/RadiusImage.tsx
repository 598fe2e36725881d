import { isIOS } from '@/core/platform/system';
import { Spinner } from '@/ui/controls/Spinner';
import { AvatarCircle, type AvatarCircleProps, AvatarPicture } from './AvatarCircle';
import { addressOf } from './CachedImage';
import { useLoadStatus } from './useLoadStatus';

const defaultUser = require('@assets/img/ic_default_user.png');

/** A circular avatar in a ring; the default avatar stands in while it loads and when it can't be loaded. */
export function RadiusImage(props: AvatarCircleProps) {
  const { defaultSource = defaultUser } = props;
  const noAddress = !isIOS() && typeof props.source !== 'number' && addressOf(props.source) === '';
  const source = noAddress ? defaultUser : props.source;
  const [status, setStatus] = useLoadStatus(source);
  return (
    <AvatarCircle {...props} fill="#fff">
      {source && status !== 'failed' ? (
        <AvatarPicture {...props} source={source} placeholder={defaultSource} onEnd={setStatus} />
      ) : (
        <AvatarPicture {...props} source={defaultSource} />
      )}
      {status === 'loading' ? <Spinner {...props.indicatorProps} /> : null}
    </AvatarCircle>
  );
}
