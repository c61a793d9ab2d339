const { addToIosLaunch } = require('./addToNative');

/**
 * From iPadOS 26 on, a window has its controls in the upper left corner, where they would cover the app's back button.
 * The minimal style puts them into the safe area above the content. The scene's delegate is asked for the style, and is
 * a class of Expo.
 */
const CONTROLS_ABOVE_CONTENT = `
    if #available(iOS 26.0, *) {
      let getStyle: @convention(block) (AnyObject, UIWindowScene) -> UIWindowScene.WindowingControlStyle = { _, _ in
        .minimal
      }
      class_addMethod(
        ExpoAppSceneDelegate.self,
        NSSelectorFromString("preferredWindowingControlStyleForScene:"),
        imp_implementationWithBlock(getStyle),
        "@@:@"
      )
    }
`;

module.exports = (config) => addToIosLaunch(config, CONTROLS_ABOVE_CONTENT);
