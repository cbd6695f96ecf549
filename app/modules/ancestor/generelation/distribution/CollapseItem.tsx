import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Pressable, StyleSheet, View } from 'react-native';

interface Props {
  renderHeader: (isActive: boolean) => ReactNode;
  /** Drawn once the item is opened for the first time, and kept from then on. */
  renderContent: (isActive: boolean) => ReactNode;
}

/** A header that opens and closes what stands below it. */
export const CollapseItem = ({ renderHeader, renderContent }: Props) => {
  const [isActive, setIsActive] = useState(false);
  const [wasOpened, setWasOpened] = useState(false);
  const [contentHeight, setContentHeight] = useState(0);
  const [height] = useState(() => new Animated.Value(0));

  useEffect(() => {
    Animated.timing(height, {
      toValue: isActive ? contentHeight : 0,
      duration: 300,
      useNativeDriver: false,
      isInteraction: false,
    }).start();
  }, [height, isActive, contentHeight]);

  return (
    <View>
      <Pressable
        accessibilityRole="button"
        aria-expanded={isActive}
        onPress={() => {
          setIsActive(!isActive);
          setWasOpened(true);
        }}
        style={({ pressed }) => pressed && styles.pressed}
      >
        {renderHeader(isActive)}
      </Pressable>
      <Animated.View aria-hidden={!isActive} style={[styles.window, { height }]}>
        {wasOpened && (
          <View
            onLayout={({ nativeEvent }) => setContentHeight(nativeEvent.layout.height)}
            style={styles.content}
          >
            {renderContent(isActive)}
          </View>
        )}
      </Animated.View>
    </View>
  );
};

const styles = StyleSheet.create({
  pressed: { opacity: 0.6 },
  window: { overflow: 'hidden' },
  content: { position: 'absolute', top: 0, right: 0, left: 0 },
});
