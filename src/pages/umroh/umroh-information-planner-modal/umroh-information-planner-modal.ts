/*
 * Explains the savings planner to the customer and ends with ways to get in touch. The text and
 * pictures are fixed in the template, so the page takes no input, requests no records itself and
 * keeps no changing state. Its class only supplies the number and the opening message for the
 * social links.
 */
import { Component } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { QiranaImageComponent } from '../../../components/qirana/image/image';
import { SocialLinksComponent } from '../../../components/qirana/social-links/social-links';
import { settings } from '../../../environment/settings';

@Component({
  selector: 'app-umroh-information-planner-modal-page',
  imports: [IonContent, PageHeaderComponent, QiranaImageComponent, SocialLinksComponent],
  template: `
    <qirana-page-header title="Perencanaan Haji & Umroh" leave="close" />
    <ion-content>
      <header>
        <qirana-image path="/assets/images/umroh/logo-bpkh.png" title="BPKH" />
        <p>
          Bersama BPKH, perencanaan haji mengajak lebih banyak masyarakat Indonesia berangkat haji selagi muda
          <b>#HajiSelagiMuda</b>
        </p>
      </header>
      <section>
        <qirana-image path="assets/images/umroh/benefit-planner-1.png" />
        <h2>Tumbuhkan rasa "Mau" dan lakukan perencanan untuk menjadi "Mampu"</h2>
        <p>
          Mulailah menabung dari sekarang. Dengan perencanaan, kamu punya target yang jelas, dan pada waktunya dana
          untuk perjalanan ke Tanah Suci sudah cukup.
        </p>
      </section>
      <section>
        <qirana-image path="assets/images/umroh/benefit-planner-2.png" />
        <h2>Sedikit demi sedikit, menjadi bukit</h2>
        <p>
          Awal yang kecil pun berarti. Aplikasi menghitung kapan setoranmu mencapai dana keberangkatan, sehingga kamu
          selalu tahu seberapa dekat tujuanmu.
        </p>
      </section>
      <section>
        <h2>Hubungi Kami</h2>
        <small>Untuk informasi lebih lanjut silakan hubungi kontak yanng tersedia.</small>
        <qirana-social-links [chatNumber]="chatNumber" [greeting]="greeting" />
      </section>
    </ion-content>
  `,
  styleUrl: './umroh-information-planner-modal.css',
})
export default class UmrohInformationPlannerModalPage {
  /**
   * A field because the template can reach members of the class but not the imported `settings`.
   */
  protected readonly chatNumber = settings.plannerChatNumber;
  /**
   * Already percent-encoded, with %20 for each space, so it can stand in a URL as it is. A new
   * text has to be written the same way; encoding this one again would turn %20 into %2520 and
   * show the codes to the reader.
   */
  protected readonly greeting = 'Assalamualaikum,%20saya%20mau%20tanya%20tentang%20Perencanaan%20Umroh';
}
