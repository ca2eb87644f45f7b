package id.qirana.app;

import android.os.Bundle;
import androidx.activity.EdgeToEdge;
import com.getcapacitor.BridgeActivity;

public class MainActivity extends BridgeActivity {

    @Override
    protected void onCreate(Bundle savedInstanceState) {
        EdgeToEdge.enable(this); // older phones then lay the page out as those do that know no other way
        registerPlugin(PersonalData.class);
        registerPlugin(PinnedHttp.class);
        super.onCreate(savedInstanceState);
    }
}
