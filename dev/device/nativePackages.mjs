/**
 * The native code that a host links. The stand-in runtime has only these modules and views, and docs/host.md
 * says what each package is for and what the host must declare for the app's use of it.
 */
export const nativePackages = {
  '@react-native-async-storage/async-storage': { use: 'the key-value store', modules: /^RNCAsyncStorage$/ },
  '@react-native-community/datetimepicker': {
    use: 'dates and times',
    modules: /^RNC(Material)?(Date|Time)Picker$/,
    views: /^RNDateTimePicker$/,
  },
  '@react-native-community/netinfo': {
    use: 'whether the device is online',
    modules: /^RNCNetInfo$/,
    android: ['ACCESS_NETWORK_STATE', 'ACCESS_WIFI_STATE'],
  },
  expo: { use: 'starts the packages below', modules: /^ExpoFetchModule$/, android: ['INTERNET'] },
  'expo-asset': { use: "finds the bundle's pictures, font and sounds", modules: /^ExpoAsset$/ },
  'expo-audio': {
    use: 'plays songs and voices; records nothing',
    modules: /^ExpoAudio$/,
    android: ['MODIFY_AUDIO_SETTINGS'],
    unusedIos: ['NSMicrophoneUsageDescription'],
  },
  'expo-blur': { use: 'blurred grounds', modules: /^ExpoBlur$/ },
  'expo-clipboard': { use: 'copies and pastes', modules: /^ExpoClipboard$/ },
  'expo-constants': { use: 'needed by `expo-asset`', modules: /^ExponentConstants$/ },
  'expo-file-system': { use: 'downloads and caches', modules: /^(Exponent)?FileSystem$/ },
  'expo-font': { use: 'the icon font', modules: /^ExpoFont(Loader|Utils)$/ },
  'expo-image': { use: 'draws and caches pictures', modules: /^ExpoImage$/ },
  'expo-image-loader': { use: 'reads pictures for the next two packages, on Android' },
  'expo-image-manipulator': { use: 'crops and scales a chosen picture', modules: /^ExpoImageManipulator$/ },
  'expo-image-picker': {
    use: 'pictures from the camera and the photos',
    modules: /^ExponentImagePicker$/,
    android: ['CAMERA', 'READ_EXTERNAL_STORAGE', 'WRITE_EXTERNAL_STORAGE'],
    ios: ['NSCameraUsageDescription', 'NSPhotoLibraryUsageDescription'],
    unusedIos: ['NSMicrophoneUsageDescription'],
  },
  'expo-linear-gradient': { use: 'gradients', modules: /^ExpoLinearGradient$/ },
  'expo-localization': { use: "the device's language and region", modules: /^ExpoLocalization$/ },
  'expo-location': {
    use: 'the position, only while the app is in front',
    modules: /^ExpoLocation$/,
    android: ['ACCESS_COARSE_LOCATION', 'ACCESS_FINE_LOCATION'],
    ios: ['NSLocationWhenInUseUsageDescription'],
    unusedIos: [
      'NSLocationAlwaysAndWhenInUseUsageDescription',
      'NSLocationAlwaysUsageDescription',
      'NSMotionUsageDescription',
    ],
  },
  'expo-media-library': {
    use: 'saves a picture to the photos',
    modules: /^ExpoMediaLibrary$/,
    android: ['WRITE_EXTERNAL_STORAGE'],
    ios: ['NSPhotoLibraryAddUsageDescription'],
  },
  'expo-modules-core': {
    use: 'needed by all Expo packages',
    modules: /^(ExpoModulesCore|NativeModulesProxy)$/,
  },
  'expo-secure-store': {
    use: 'secrets, without biometrics',
    modules: /^ExpoSecureStore$/,
    unusedIos: ['NSFaceIDUsageDescription'],
  },
  'expo-sensors': {
    use: 'hears a shake; counts no steps, so its `ACTIVITY_RECOGNITION` may be taken out of the manifest',
    modules:
      /^Expo(nent)?(Accelerometer|Barometer|DeviceMotion|Gyroscope|LightSensor|Magnetometer\w*|Pedometer)$/,
    ios: ['NSMotionUsageDescription'],
  },
  'expo-sqlite': { use: 'friends, conversations and drafts', modules: /^ExpoSQLite$/ },
  'react-native-gesture-handler': {
    use: 'swipes, drags and zooms',
    modules: /^RNGestureHandlerModule$/,
    views: /^RNGestureHandler/,
  },
  'react-native-pager-view': { use: 'tabs that are swiped', views: /^RNCViewPager$/ },
  'react-native-reanimated': { use: 'motion on the UI thread', modules: /^ReanimatedModule$/ },
  'react-native-safe-area-context': {
    use: 'notches and system bars',
    modules: /^RNCSafeAreaContext$/,
    views: /^RNCSafeArea/,
  },
  'react-native-screens': { use: 'the stack of screens', modules: /^RNSModule$/, views: /^RNS(?!VG)/ },
  'react-native-svg': { use: 'shapes and gradient texts', modules: /^RNSVG\w+Module$/, views: /^RNSVG/ },
  'react-native-view-shot': { use: 'makes a picture of a view', modules: /^RNViewShot$/ },
  'react-native-webview': { use: 'web pages', modules: /^RNCWebViewModule$/, views: /^RNCWebView$/ },
  'react-native-worklets': { use: 'needed by `react-native-reanimated`', modules: /^WorkletsModule$/ },
};

const words = (text) => text.trim().split(/\s+/);

/** What React Native itself brings to a release build. */
const framework = {
  both: words(`
    Appearance AppState BlobModule Clipboard DeviceInfo ExceptionsManager FileReaderModule I18nManager ImageLoader
    NativeDOMCxx NativeIdleCallbacksCxx NativeMicrotasksCxx NativeReactNativeFeatureFlagsCxx Networking
    PlatformConstants SourceCode StatusBarManager Vibration WebSocketModule
    RCTImageView RCTModalHostView RCTRawText RCTSafeAreaView RCTScrollView RCTSelectableText RCTText RCTView
    RCTVirtualText`),
  android: words(`
    AccessibilityInfo DeviceEventManager DialogManagerAndroid IntentAndroid NativeAnimatedModule PermissionsAndroid
    ShareModule SoundManager ToastAndroid
    AndroidHorizontalScrollContentView AndroidHorizontalScrollView AndroidProgressBar AndroidSwipeRefreshLayout
    AndroidSwitch AndroidTextInput`),
  ios: words(`
    AccessibilityManager ActionSheetManager AlertManager KeyboardObserver LinkingManager NativeAnimatedTurboModule
    SettingsManager
    RCTActivityIndicatorView RCTInputAccessoryView RCTMultilineTextInputView RCTRefreshControl RCTScrollContentView
    RCTSinglelineTextInputView RCTSwitch`),
};

const isLinked = (kind, name, platform) =>
  framework.both.includes(name) ||
  framework[platform].includes(name) ||
  Object.values(nativePackages).some((linked) => linked[kind]?.test(name));

export const hasModule = (name, platform) => isLinked('modules', name, platform);

/** An Expo view is named after its module. */
export function hasView(name, platform) {
  const [, module] = /^ViewManagerAdapter_([^_]+)/.exec(name) ?? [];
  return module ? hasModule(module, platform) : isLinked('views', name, platform);
}
