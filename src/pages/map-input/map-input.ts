import { Component, DestroyRef, ElementRef, afterNextRender, inject, input, signal, viewChild } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import locate from 'icons/locate.svg';
import location from 'icons/location.svg';
import search from 'icons/search.svg';
import { TruncatePipe } from '../../components/pipes/truncate-pipe';
import { LoadFailureComponent } from '../../components/qirana/load-failure/load-failure';
import { PageHeaderComponent } from '../../components/qirana/page-header/page-header';
import { QiranaIconComponent, addIcons } from '../../components/qirana/icon/icon';
import { ZervLoaderComponent } from '../../components/qirana/zerv-loader-component/zerv-loader-component';
import { type MapLocation, type MapPoint, type MapView, Maps } from '../../platform/maps';
import { MyNotification } from '../../providers/feedback/my-notification';
import { NavController } from '../../providers/navigation/nav-controller';
import { type Coordinate, MapService } from '../../providers/reference/map-service';

/** A map that is moved below a pin; what the pin points at is handed back with its address. */
@Component({
  selector: 'page-map',
  imports: [
    IonButton,
    IonContent,
    IonFooter,
    IonToolbar,
    LoadFailureComponent,
    PageHeaderComponent,
    QiranaIconComponent,
    TruncatePipe,
    ZervLoaderComponent,
  ],
  templateUrl: './map-input.html',
  styleUrl: './map-input.css',
})
export default class MapInputPage {
  private readonly destroyRef = inject(DestroyRef);
  private readonly maps = inject(Maps);
  private readonly mapService = inject(MapService);
  protected readonly navCtrl = inject(NavController);
  private readonly notificator = inject(MyNotification);
  private readonly element = viewChild.required<ElementRef<HTMLElement>>('map');
  private readonly field = viewChild.required<ElementRef<HTMLInputElement>>('field');

  readonly latitude = input<Coordinate>();
  readonly longitude = input<Coordinate>();
  readonly address = input<string | null>();
  readonly title = input<string>();
  readonly buttonText = input<string>();

  protected readonly data = signal<MapLocation>({ latitude: 0, longitude: 0, address: '' });
  /** The map moves, or the address of its centre is on its way. */
  protected readonly loading = signal(false);
  protected readonly failed = signal(false);
  protected readonly locating = signal(false);
  private map?: MapView;
  /** Where the map rests. */
  private centre?: MapPoint;
  /** Counts the moves: an address that was asked for before the latest one belongs to a point that the pin has left. */
  private moves = 0;

  constructor() {
    addIcons({ locate, location, search });
    afterNextRender(() => {
      this.data.set({ ...this.mapService.centreOf(this.latitude(), this.longitude()), address: '' });
      void this.loadMap();
    });
  }

  protected async loadMap(): Promise<void> {
    this.failed.set(false);
    try {
      this.map = await this.maps.draw(this.element().nativeElement, {
        centre: this.data(),
        idle: (centre) => void this.handleExtractLocation(centre),
      });
      await this.maps.suggest(this.field().nativeElement, (place) => this.handleLocate(place));
    } catch {
      this.failed.set(true);
    }
  }

  /** To where the phone is, as far as its user tells. */
  protected async locate(): Promise<void> {
    this.locating.set(true);
    const isFound = await this.mapService.locate();
    this.locating.set(false);
    if (this.destroyRef.destroyed) return;
    if (isFound) this.handleLocate();
    else
      this.notificator.showToast({ message: 'Lokasi kamu tidak ditemukan. Periksa izin lokasi di pengaturan ponsel.' });
  }

  protected handleLocate(place?: MapPoint): void {
    const goal = this.mapService.centreOf(place?.latitude, place?.longitude);
    if (!this.map || isSame(goal, this.centre)) return; // a map that is there already doesn't come to rest anew
    this.moves++;
    this.loading.set(true);
    this.map.panTo(goal);
  }

  /** Without an address the point before stays chosen. */
  private async handleExtractLocation({ latitude, longitude }: MapPoint): Promise<void> {
    if (this.destroyRef.destroyed) return;
    this.centre = { latitude, longitude };
    const move = ++this.moves;
    this.loading.set(true);
    const address = await this.maps.findAddress({ latitude, longitude }).catch(() => undefined);
    if (move !== this.moves) return;
    if (address) {
      this.data.set({ latitude, longitude, address });
      this.field().nativeElement.value = address;
    }
    this.loading.set(false);
  }
}

/** To the metre. */
const isSame = (one: MapPoint, other?: MapPoint) =>
  !!other && Math.hypot(one.latitude - other.latitude, one.longitude - other.longitude) < 0.00001;
