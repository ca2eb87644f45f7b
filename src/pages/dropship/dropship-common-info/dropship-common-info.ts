import { Component } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { SectionComponent } from '../../../components/qirana/section/section';

/** What a reseller is, and what that brings. */
@Component({
  selector: 'page-dropship-common-info',
  imports: [IonContent, PageHeaderComponent, SectionComponent],
  template: `
    <qirana-page-header title="Program Reseller" />
    <ion-content class="cards">
      <div class="intro">
        <img src="assets/images/dropship/what-is-reseller.png" alt="what-is-reseller" width="720" height="576" />
        <p>
          Sekarang kamu bisa menjadi perwakilan resmi di jaringan Qirana: menjual barang dari katalog digital Qirana,
          dan mendapat komisi dari setiap penjualan dengan akad wakalah bil ujroh.
        </p>
      </div>
      <qirana-section card heading="Cara Kerja">
        <img src="assets/images/dropship/flow-dropship.png" alt="dropship-flow" width="700" height="331" />
        <p>
          Lengkapi data profil kamu sampai terverifikasi dan memiliki rekening RDL, yang akan digunakan untuk transaksi
          kamu.
        </p>
        <p>
          Buat nama toko kamu, lalu tawarkan barang dari katalog Qirana kepada pembeli. Jika ada pembeli yang berminat,
          cetak tagihan virtual account Qirana dan segera selesaikan pembayarannya, supaya barang diproses dan langsung
          dikirim ke alamat pembeli atas nama toko kamu.
        </p>
      </qirana-section>
      <qirana-section card heading="Keuntungan">
        <img src="assets/images/dropship/reseller-benefit.png" alt="reseller-benefit" width="720" height="576" />
        <ol>
          <li>Berbisnis tanpa modal</li>
          <li>Praktis tanpa packing barang dan mengurus pengiriman</li>
          <li>Mendapat keuntungan komisi penjualan</li>
          <li>Dapat merencanakan umroh & haji</li>
          <li>Dapat kesempatan akses pembiayaan dari qirana</li>
          <li>Terdapat program giveaway menarik berkala</li>
        </ol>
      </qirana-section>
    </ion-content>
  `,
  styles: `
    .intro {
      margin-bottom: var(--space-8);
      background: var(--ion-background-color);
    }
    .intro p {
      margin: 0;
      padding: var(--space-4);
    }
    img {
      display: block;
      width: 100%;
      height: auto;
    }
    p,
    li {
      color: var(--ion-color-light-dark);
    }
    ol {
      padding-inline-start: var(--space-5);
    }
    li + li {
      margin-top: var(--space-2);
    }
  `,
})
export default class QiranaDropshipCommonInfoPage {}
