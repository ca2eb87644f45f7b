package id.qirana.app;

import android.content.res.AssetManager;
import com.getcapacitor.JSObject;
import com.getcapacitor.Plugin;
import com.getcapacitor.PluginCall;
import com.getcapacitor.PluginMethod;
import com.getcapacitor.annotation.CapacitorPlugin;
import java.io.IOException;
import java.io.InputStream;
import java.net.URL;
import java.nio.charset.StandardCharsets;
import java.security.KeyStore;
import java.security.cert.CertificateFactory;
import java.util.Iterator;
import java.util.Scanner;
import java.util.concurrent.Executors;
import java.util.concurrent.Future;
import java.util.concurrent.ScheduledExecutorService;
import java.util.concurrent.TimeUnit;
import javax.net.ssl.HttpsURLConnection;
import javax.net.ssl.SSLContext;
import javax.net.ssl.SSLSocketFactory;
import javax.net.ssl.TrustManagerFactory;

/** Talks only to servers whose certificate comes with the app. */
@CapacitorPlugin(name = "PinnedHttp")
public class PinnedHttp extends Plugin {

    private static final String CERTIFICATES = "public/assets/certificates";
    private static final int TIMEOUT = 30_000;

    private final ScheduledExecutorService clock = Executors.newSingleThreadScheduledExecutor();
    private SSLSocketFactory sockets;

    @PluginMethod
    public void pin(PluginCall call) {
        try {
            sockets = trustOnly(getContext().getAssets());
            call.resolve();
        } catch (Exception error) {
            call.reject(error.getMessage(), error);
        }
    }

    @PluginMethod
    public void send(PluginCall call) {
        new Thread(() -> {
            try {
                call.resolve(ask(call));
            } catch (Exception error) {
                call.reject(error.getMessage(), error);
            }
        }).start();
    }

    private SSLSocketFactory trustOnly(AssetManager assets) throws Exception {
        KeyStore store = KeyStore.getInstance(KeyStore.getDefaultType());
        store.load(null, null);
        for (String name : assets.list(CERTIFICATES)) {
            try (InputStream file = assets.open(CERTIFICATES + "/" + name)) {
                store.setCertificateEntry(name, CertificateFactory.getInstance("X.509").generateCertificate(file));
            }
        }
        TrustManagerFactory trust = TrustManagerFactory.getInstance(TrustManagerFactory.getDefaultAlgorithm());
        trust.init(store);
        SSLContext context = SSLContext.getInstance("TLS");
        context.init(null, trust.getTrustManagers(), null);
        return context.getSocketFactory();
    }

    private JSObject ask(PluginCall call) throws Exception {
        HttpsURLConnection connection = (HttpsURLConnection) new URL(call.getString("url")).openConnection();
        connection.setSSLSocketFactory(sockets);
        connection.setConnectTimeout(TIMEOUT);
        connection.setReadTimeout(TIMEOUT);
        // the limits above begin anew with each piece of the answer
        Future<?> end = clock.schedule(connection::disconnect, TIMEOUT, TimeUnit.MILLISECONDS);
        try {
            return exchange(connection, call);
        } finally {
            end.cancel(false);
        }
    }

    private static JSObject exchange(HttpsURLConnection connection, PluginCall call) throws Exception {
        connection.setRequestMethod(call.getString("method"));
        JSObject headers = call.getObject("headers");
        for (Iterator<String> names = headers.keys(); names.hasNext();) {
            String name = names.next();
            connection.setRequestProperty(name, headers.getString(name));
        }
        String body = call.getString("body");
        if (body != null) {
            connection.setDoOutput(true);
            connection.getOutputStream().write(body.getBytes(StandardCharsets.UTF_8));
        }
        int status = connection.getResponseCode();
        InputStream answer = status < 400 ? connection.getInputStream() : connection.getErrorStream();
        JSObject result = new JSObject().put("status", status).put("type", connection.getContentType());
        return result.put("body", answer == null ? "" : read(answer));
    }

    private static String read(InputStream stream) throws IOException {
        try (Scanner scanner = new Scanner(stream, "UTF-8").useDelimiter("\\A")) {
            String content = scanner.hasNext() ? scanner.next() : "";
            if (scanner.ioException() != null) throw scanner.ioException(); // the line was lost half-way
            return content;
        }
    }
}
