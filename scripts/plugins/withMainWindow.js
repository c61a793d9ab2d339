const { addToIosLaunch } = require('./addToNative');

/**
 * Expo's packages show the bank's page, sign-in pages and the pickers of photos and files over
 * `UIApplication.keyWindow`. In apps with scenes, this property can be nil, and then nothing opens. So it returns the
 * app's only window. From SDK 58 on, the packages ask the scene for its window.
 */
const MAIN_WINDOW = `
    let findWindow: @convention(block) (UIApplication) -> UIWindow? = { $0.delegate?.window ?? nil }
    if let getter = class_getInstanceMethod(UIApplication.self, NSSelectorFromString("keyWindow")) {
      method_setImplementation(getter, imp_implementationWithBlock(findWindow))
    }
`;

module.exports = (config) => addToIosLaunch(config, MAIN_WINDOW);
