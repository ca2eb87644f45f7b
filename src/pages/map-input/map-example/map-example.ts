import { JsonPipe } from '@angular/common';
import { Component } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import { type FormPayload, createForm } from '../../../components/form/form-base';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { type MapForm, MapFormRules, QiranaMapFormComponent } from './map-form';

/** Shows developers how a form takes a place from the map. */
@Component({
  selector: 'page-map-example',
  imports: [IonButton, IonContent, IonFooter, IonToolbar, JsonPipe, PageHeaderComponent, QiranaMapFormComponent],
  template: `
    <qirana-page-header title="Map" />
    <ion-content class="ion-padding">
      <pre>{{ value() ?? form.formGroup.value | json }}</pre>
      <qirana-map-form #mapForm [form]="form" (submitted)="handleSubmit($event)" />
    </ion-content>
    <ion-footer class="ion-no-border">
      <ion-toolbar>
        <ion-button color="secondary" expand="block" (click)="mapForm.submit()">Simpan</ion-button>
      </ion-toolbar>
    </ion-footer>
  `,
})
export default class MapExamplePage {
  protected readonly form = createForm(new MapFormRules());
  protected readonly value = toSignal(this.form.formGroup.valueChanges);

  protected handleSubmit(payload: FormPayload<MapForm>): void {
    console.log(payload);
  }
}
