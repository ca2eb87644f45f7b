import Capacitor
import GoogleSignIn
import UIKit
import WebKit

class SceneDelegate: UIResponder, UIWindowSceneDelegate {
    var window: UIWindow?

    func scene(_ scene: UIScene, willConnectTo session: UISceneSession, options connectionOptions: UIScene.ConnectionOptions) {
        guard let windowScene = scene as? UIWindowScene else { return }

        window = UIWindow(windowScene: windowScene)
        window?.rootViewController = AppViewController()
        window?.makeKeyAndVisible()

        SceneDelegateProxy.shared.scene(scene, willConnectTo: session, options: connectionOptions)
    }

    /// The address by which a sign-in at Google comes back is for its kit.
    func scene(_ scene: UIScene, openURLContexts URLContexts: Set<UIOpenURLContext>) {
        for context in URLContexts {
            if !GIDSignIn.sharedInstance.handle(context.url) {
                SceneDelegateProxy.shared.scene(scene, openURLContexts: [context])
            }
        }
    }

    func scene(_ scene: UIScene, continue userActivity: NSUserActivity) {
        SceneDelegateProxy.shared.scene(scene, continue: userActivity)
    }
}

/// Keeps the sites that the app shows in frames away from the plugins: the bridge itself would listen to them, and run
/// what they send as script in the app's own page.
class AppViewController: CAPBridgeViewController {
    override func capacitorDidLoad() {
        let messages = webView?.configuration.userContentController
        messages?.removeScriptMessageHandler(forName: "bridge")
        messages?.add(OwnPageMessages(), name: "bridge")
        bridge?.registerPluginInstance(PersonalData())
        bridge?.registerPluginInstance(PinnedHttp())
        bridge?.registerPluginInstance(WebSignIn())
    }
}

class OwnPageMessages: NSObject, WKScriptMessageHandler {
    func userContentController(_ userContentController: WKUserContentController, didReceive message: WKScriptMessage) {
        guard message.frameInfo.isMainFrame else { return }
        let bridge = message.webView?.navigationDelegate as? WebViewDelegationHandler
        bridge?.userContentController(userContentController, didReceive: message)
    }
}
