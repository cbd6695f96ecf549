import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import type { VideoViewProps } from './videoView';

export type { VideoViewProps };

/** The browser itself names the page that shows the video. */
export const VideoView = ({
  uri,
  isBehind = false,
  playsAtOnce = false,
  onSize,
  onError,
  style,
}: VideoViewProps) => {
  const video = useRef<HTMLVideoElement>(null);
  useEffect(() => {
    if (isBehind) video.current?.pause();
  }, [isBehind]);

  return (
    <View style={style}>
      {/* biome-ignore lint/a11y/useMediaCaption: the service has none */}
      <video
        ref={video}
        src={uri}
        aria-label="视频"
        controls
        playsInline
        autoPlay={playsAtOnce}
        controlsList="nodownload noremoteplayback"
        disablePictureInPicture
        onLoadedMetadata={({ currentTarget: { videoWidth, videoHeight } }) =>
          onSize?.(videoWidth, videoHeight)
        }
        onError={onError}
        style={{ width: '100%', height: '100%', objectFit: 'contain' }}
      />
    </View>
  );
};
