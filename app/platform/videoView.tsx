import { useEvent, useEventListener } from 'expo';
import { VideoView as ExpoVideoView, useVideoPlayer } from 'expo-video';
import { useEffect } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface VideoViewProps {
  uri: string;
  /** The page that the service shall take for the one that shows the video. */
  referer?: string;
  /** Stops it while it is behind something else. */
  isBehind?: boolean;
  playsAtOnce?: boolean;
  onSize?: (width: number, height: number) => void;
  onFullscreen?: (isFullscreen: boolean) => void;
  onError?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Shows a video whole, with the system's controls. */
export const VideoView = ({
  uri,
  referer,
  isBehind = false,
  playsAtOnce = false,
  onSize,
  onFullscreen,
  onError,
  style,
}: VideoViewProps) => {
  const headers = referer ? { Referer: referer } : undefined;
  const player = useVideoPlayer({ uri, headers }, (created) => {
    if (playsAtOnce) created.play();
  });
  useEventListener(player, 'sourceLoad', ({ availableVideoTracks: [track] }) => {
    if (track) onSize?.(track.size.width, track.size.height);
  });
  const { status } = useEvent(player, 'statusChange', { status: player.status });
  useEffect(() => {
    if (status === 'error') onError?.();
  }, [status, onError]);
  useEffect(() => {
    if (isBehind) player.pause();
  }, [isBehind, player]);

  return (
    <ExpoVideoView
      player={player}
      contentFit="contain"
      onFullscreenEnter={() => onFullscreen?.(true)}
      onFullscreenExit={() => onFullscreen?.(false)}
      style={style}
    />
  );
};
