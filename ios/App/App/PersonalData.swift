import Capacitor
import Foundation
import Security
import WebKit

@objc(PersonalData)
class PersonalData: CAPPlugin, CAPBridgedPlugin {
    let identifier = "PersonalData"
    let jsName = "PersonalData"
    let pluginMethods: [CAPPluginMethod] = [
        CAPPluginMethod(name: "findKey", returnType: CAPPluginReturnPromise),
        CAPPluginMethod(name: "clearCache", returnType: CAPPluginReturnPromise)
    ]

    /// A key that no backup holds, made when it is first asked for.
    @objc func findKey(_ call: CAPPluginCall) {
        let item: [CFString: Any] = [kSecClass: kSecClassGenericPassword, kSecAttrService: "storedState"]
        var query = item
        query[kSecReturnData] = true
        var found: CFTypeRef?
        var status = SecItemCopyMatching(query as CFDictionary, &found)
        if status == errSecItemNotFound {
            var new = item
            new[kSecAttrAccessible] = kSecAttrAccessibleAfterFirstUnlockThisDeviceOnly
            new[kSecValueData] = Data(UUID().uuidString.utf8)
            SecItemAdd(new as CFDictionary, nil)
            status = SecItemCopyMatching(query as CFDictionary, &found)
        }
        guard status == errSecSuccess, let key = found as? Data else {
            call.reject("The keychain answers \(status)")
            return
        }
        call.resolve(["key": String(decoding: key, as: UTF8.self)])
    }

    /// Faces and documents would outlast the sign-out there.
    @objc func clearCache(_ call: CAPPluginCall) {
        DispatchQueue.main.async {
            let caches: Set<String> = [WKWebsiteDataTypeDiskCache, WKWebsiteDataTypeMemoryCache]
            WKWebsiteDataStore.default().removeData(ofTypes: caches, modifiedSince: .distantPast) {
                call.resolve()
            }
        }
    }
}
