import * as SplashScreen from 'expo-splash-screen';

/** What the system shows before the application draws. */
export const launchScreen = {
  hold() {
    void SplashScreen.preventAutoHideAsync();
  },
  hide() {
    SplashScreen.setOptions({ fade: true });
    SplashScreen.hide();
  },
};
