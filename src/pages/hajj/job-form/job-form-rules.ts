/*
 * Holds the fields of the job form, their validators and the messages for failed ones. Controls
 * and messages go by the same field names, so a name changed in the interface has to change in
 * both, and in the form component that fills the controls.
 */
import { Validators } from '@angular/forms';
import { type ErrorMessages, type FormControls, FormRules } from '../../../components/form/form-rules';
import { maximum } from '../applicant-form/applicant-form-rules';

/**
 * Empty can be null here, besides the empty string that the controls begin with.
 */
type Id = number | string | null;
type Text = string | null;

export interface JobForm {
  job_type: Text;
  office_name: Text;
  office_address: Text;
  office_rt: Text;
  office_rw: Text;
  province: Id;
  city: Id;
  sub_district: Id;
  village: Id;
  /**
   * The region cascade calls this level postal_code; the form component maps that name to this
   * control.
   */
  office_postal_code: Id;
  office_phone_area_code: Text;
  office_phone: Text;
  service_year: Id;
  /** As it is shown, such as "5.000.000". */
  salary: Text;
  /**
   * Text with separators, like the salary, so it has to be read as an amount before it is reckoned
   * with.
   */
  monthly_expenses: Text;
  employee_status: Text;
  family_responsibility: number | string | null;
}

export class HajjJobDataFormRules extends FormRules<JobForm> {
  /**
   * Province, city, sub-district and village have no message because they have no validator; the
   * postal code stands for the whole choice of region.
   */
  readonly errorMessages: ErrorMessages<JobForm> = {
    job_type: { required: () => 'Tipe pekerjaan tidak boleh kosong' },
    office_name: { required: () => 'Nama perusahaan tidak boleh kosong' },
    office_address: { required: () => 'Alamat perusahaan tidak boleh kosong' },
    office_rt: { required: () => 'RT tidak boleh kosong' },
    office_rw: { required: () => 'RW tidak boleh kosong' },
    office_postal_code: { required: () => 'Kode pos tidak boleh kosong' },
    office_phone_area_code: { required: () => 'Kode telepon tidak boleh kosong' },
    office_phone: { required: () => 'Telepon tidak boleh kosong', maxlength: maximum },
    service_year: { required: () => 'Lama bekerja tidak boleh kosong' },
    salary: { required: () => 'Gaji atau penghasilan tidak boleh kosong' },
    monthly_expenses: { required: () => 'Pengeluaran per bulan tidak boleh kosong' },
    employee_status: { required: () => 'Status Pegawai tidak boleh kosong' },
    family_responsibility: { required: () => 'Jumlah tanggungan tidak boleh kosong' },
  };

  /**
   * Thirteen of the seventeen controls are required, and the four region levels above the postal
   * code are free. Required only refuses an empty value, so an amount of "0", with which the form
   * component fills a missing one, passes.
   */
  getFormControls(): FormControls<JobForm> {
    // The validators are static functions that do not use "this", so they can be taken out of the
    // class.
    const { required, maxLength } = Validators;
    return {
      job_type: ['', required],
      office_name: ['', required],
      office_address: ['', required],
      office_rt: ['', required],
      office_rw: ['', required],
      province: [''],
      city: [''],
      sub_district: [''],
      village: [''],
      office_postal_code: ['', required],
      office_phone_area_code: ['', required],
      office_phone: ['', [required, maxLength(10)]],
      service_year: ['', required],
      salary: ['', required],
      monthly_expenses: ['', required],
      employee_status: ['', required],
      family_responsibility: ['', required],
    };
  }
}
