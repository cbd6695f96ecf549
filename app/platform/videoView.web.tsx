import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import type { VideoViewProps } from './videoView';

export type { VideoViewProps };

/** The browser itself names the page that shows the video. */
export const VideoView = ({
  uri,
  isBehind = false,
  playsAtOnce = false,
  isDecoration = false,
  onPlaying,
  onSize,
  onError,
  style,
}: VideoViewProps) => {
  const video = useRef<HTMLVideoElement>(null);
  useEffect(() => {
    if (isBehind) video.current?.pause();
    else if (isDecoration) video.current?.play().catch(() => {});
  }, [isBehind, isDecoration]);

  return (
    <View style={style}>
      <video
        ref={video}
        src={uri}
        aria-label="视频"
        controls={!isDecoration}
        loop={isDecoration}
        muted={isDecoration}
        playsInline
        autoPlay={playsAtOnce || isDecoration}
        controlsList="nodownload noremoteplayback"
        disablePictureInPicture
        onPlay={() => onPlaying?.(true)}
        onPause={() => onPlaying?.(false)}
        onLoadedMetadata={({ currentTarget: { videoWidth, videoHeight } }) =>
          onSize?.(videoWidth, videoHeight)
        }
        onError={onError}
        style={{ width: '100%', height: '100%', objectFit: isDecoration ? 'cover' : 'contain' }}
      />
    </View>
  );
};
