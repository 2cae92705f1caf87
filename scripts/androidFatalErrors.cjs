const writeIntoMainApplication = require('./writeIntoMainApplication.cjs');

/**
 * Ends the app after a fatal error of its code, as Android does. `expo-updates` swallows the error: a white
 * window would stay until the rider swipes it away, and no store would hear of a crash.
 */
module.exports = writeIntoMainApplication(
  'fatal-errors',
  /onApplicationCreate\(this\)/,
  `    if (!BuildConfig.DEBUG) reactHost.addBeforeDestroyListener {
      // A reload leaves the host resumed. An update's own recovery from an error may take 5 seconds.
      if (reactHost.lifecycleState == com.facebook.react.common.LifecycleState.BEFORE_CREATE) {
        android.os.Handler(mainLooper).postDelayed({
          if (reactHost.currentReactContext == null) error("The app's code has ended with an error")
        }, 8000)
      }
    }`,
);
