import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';

// Else it asks a foreign server, again and again, whether it can be reached.
NetInfo.configure({ reachabilityShouldRun: () => false });

const connectionType = (state: NetInfoState): string =>
  state.isConnected === false ? 'none' : state.type;

/** The network's type; "none" means offline, "wifi" Wi-Fi. */
export const getConnectivity = async (): Promise<string> => connectionType(await NetInfo.fetch());

/** Reports every change until the returned function is called. */
export const watchConnectivity = (onChange: (type: string) => void): (() => void) =>
  NetInfo.addEventListener((state) => onChange(connectionType(state)));
