/*
 * Picks between the wanted picture and the default one, following the load status. While the
 * status is not failed, the wanted picture is drawn with the default as its placeholder; a failure
 * swaps in the default alone. The caller's load handlers still run, after the status is set.
 */
import { isIOS } from '@/platform/system';
import { AvatarCircle, type AvatarCircleProps, circle } from './AvatarCircle';
import { addressOf, CachedImage } from './CachedImage';
import { Spinner } from './Spinner';
import { useLoadStatus } from './useLoadStatus';

const defaultUser = require('@assets/img/ic_default_user.png');

/** A circular avatar in a ring; the default avatar stands in while it loads and when it can't be loaded. */
export function RadiusImage(props: AvatarCircleProps) {
  const {
    imageWidth,
    defaultSource = defaultUser,
    resizeMode = 'cover',
    tintColor,
    blurRadius,
    priority,
  } = props;
  // Numbers are bundled pictures and have no address to check. Off iOS an empty address is
  // replaced by defaultUser, even if the caller gave another defaultSource.
  const noAddress = !isIOS() && typeof props.source !== 'number' && addressOf(props.source) === '';
  const source = noAddress ? defaultUser : props.source;
  // Takes the replaced source, so the status belongs to the picture that is really drawn.
  const [status, setStatus] = useLoadStatus(source);
  const style = [circle(imageWidth), props.style];

  return (
    <AvatarCircle {...props} fill="#fff">
      {source && status !== 'failed' ? (
        <CachedImage
          {...{ source, resizeMode, tintColor, blurRadius, priority, style }}
          placeholder={defaultSource}
          onLoad={(event) => {
            setStatus('loaded');
            props.onLoad?.(event);
          }}
          onError={(event) => {
            setStatus('failed');
            props.onError?.(event);
          }}
        />
      ) : (
        <CachedImage source={defaultSource} resizeMode={resizeMode} style={style} />
      )}
      {status === 'loading' ? <Spinner {...props.indicatorProps} /> : null}
    </AvatarCircle>
  );
}
