interface ScreenProperties {
  navigation?: { state?: { params?: Record<string, any> } };
}

/** The route parameters of a screen, from its properties. */
export const getNavigationParams = ({ navigation }: ScreenProperties): Record<string, any> =>
  navigation?.state?.params ?? {};
