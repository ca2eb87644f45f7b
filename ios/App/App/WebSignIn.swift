import Capacitor
import Foundation

/// Signs in through a web page. The plugin for that would open it on the bridge's own thread, where no window may come.
@objc(WebSignIn)
class WebSignIn: CAPPlugin, CAPBridgedPlugin {
    let identifier = "WebSignIn"
    let jsName = "WebSignIn"
    let pluginMethods: [CAPPluginMethod] = [
        CAPPluginMethod(name: "login", returnType: CAPPluginReturnPromise)
    ]

    @objc func login(_ call: CAPPluginCall) {
        DispatchQueue.main.async {
            guard let plugin = self.bridge?.plugin(withName: "SocialLogin") else {
                call.reject("No plugin to sign in with")
                return
            }
            plugin.perform(NSSelectorFromString("login:"), with: call)
        }
    }
}
