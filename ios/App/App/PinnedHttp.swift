import Capacitor
import Foundation
import Security

/// Talks only to servers whose certificate comes with the app.
@objc(PinnedHttp)
class PinnedHttp: CAPPlugin, CAPBridgedPlugin, URLSessionDelegate {
    let identifier = "PinnedHttp"
    let jsName = "PinnedHttp"
    let pluginMethods: [CAPPluginMethod] = [
        CAPPluginMethod(name: "pin", returnType: CAPPluginReturnPromise),
        CAPPluginMethod(name: "send", returnType: CAPPluginReturnPromise)
    ]

    private var certificates: [SecCertificate] = []
    private lazy var session: URLSession = {
        let configuration = URLSessionConfiguration.ephemeral
        configuration.timeoutIntervalForResource = 30 // that of a request begins anew with each piece of the answer
        return URLSession(configuration: configuration, delegate: self, delegateQueue: nil)
    }()

    @objc func pin(_ call: CAPPluginCall) {
        let files = Bundle.main.urls(forResourcesWithExtension: "cer", subdirectory: "public/assets/certificates") ?? []
        certificates = files.compactMap { file -> SecCertificate? in
            guard let content = try? Data(contentsOf: file) else { return nil }
            return SecCertificateCreateWithData(nil, content as CFData)
        }
        call.resolve()
    }

    @objc func send(_ call: CAPPluginCall) {
        guard let url = URL(string: call.getString("url", "")) else {
            call.reject("No address")
            return
        }
        var request = URLRequest(url: url, timeoutInterval: 30)
        request.httpMethod = call.getString("method", "GET")
        for (name, value) in call.getObject("headers", [:]) {
            request.setValue(value as? String, forHTTPHeaderField: name)
        }
        request.httpBody = call.getString("body")?.data(using: .utf8)
        session.dataTask(with: request) { data, response, error in
            guard error == nil, let response = response as? HTTPURLResponse else {
                call.reject(error?.localizedDescription ?? "No answer")
                return
            }
            call.resolve([
                "status": response.statusCode,
                "type": response.value(forHTTPHeaderField: "Content-Type") ?? "",
                "body": String(decoding: data ?? Data(), as: UTF8.self)
            ])
        }.resume()
    }

    func urlSession(_ session: URLSession,
                    didReceive challenge: URLAuthenticationChallenge,
                    completionHandler: @escaping (URLSession.AuthChallengeDisposition, URLCredential?) -> Void) {
        guard let trust = challenge.protectionSpace.serverTrust else {
            completionHandler(.performDefaultHandling, nil)
            return
        }
        SecTrustSetAnchorCertificates(trust, certificates as CFArray)
        if SecTrustEvaluateWithError(trust, nil) {
            completionHandler(.useCredential, URLCredential(trust: trust))
        } else {
            completionHandler(.cancelAuthenticationChallenge, nil)
        }
    }
}
