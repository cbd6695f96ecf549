module.exports = {
  dependencies: {
    // An iPhone finds codes in pictures by itself.
    '@react-native-ml-kit/barcode-scanning': { platforms: { ios: null } },
  },
};
