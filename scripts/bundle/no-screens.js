// Replaces react-native-screens in browsers; the navigators work without it.
module.exports = null;
