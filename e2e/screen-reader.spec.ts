import type { CDPSession } from '@playwright/test';
import { expect, test } from './fixture.ts';

/** Knows nothing of the app but the roles and names that the browser tells screen readers. */
class Reader {
  private readonly browser: CDPSession;

  constructor(browser: CDPSession) {
    this.browser = browser;
  }

  /** What has the focus is said: on a new page or step that is its title. */
  async hears(role: string, name: string): Promise<void> {
    const said = async () => {
      const node = (await this.nodes()).findLast(({ properties = [] }) =>
        properties.some((one) => one.name === 'focused' && one.value.value),
      );
      return `${node?.role?.value}: ${node?.name?.value}`;
    };
    await expect.poll(said).toBe(`${role}: ${name}`);
  }

  async press(role: string, name: string): Promise<void> {
    await expect.poll(() => this.find(role, name), `the ${role} "${name}"`).not.toEqual([]);
    const { backendDOMNodeId: backendNodeId } = (await this.find(role, name)).at(-1)!;
    const { object } = await this.browser.send('DOM.resolveNode', { backendNodeId });
    await this.browser.send('Runtime.callFunctionOn', {
      objectId: object.objectId,
      awaitPromise: true,
      functionDeclaration: `async function () {
        const moving = this.closest('[role="dialog"]')?.getAnimations({ subtree: true }) ?? [];
        await Promise.allSettled(moving.map(({ finished }) => finished)); // listening takes longer
        this.focus();
        this.click();
      }`,
    });
  }

  /** Those whose names begin so, in small letters or large ones. */
  async find(role: string, name: string) {
    const begins = (text: string) => text.toLowerCase().startsWith(name.toLowerCase());
    return (await this.nodes()).filter((node) => node.role?.value === role && begins(node.name!.value as string));
  }

  private async nodes() {
    const { nodes } = await this.browser.send('Accessibility.getFullAXTree');
    return nodes.filter(({ ignored }) => !ignored);
  }
}

test('a campaign is found, funded and paid by ear', async ({ app, context, page }) => {
  await app.signInAs('budi');
  await app.open();
  const reader = new Reader(await context.newCDPSession(page));
  await reader.press('button', 'Tersedia Didanai');
  await reader.hears('heading', 'Discover');
  await reader.press('button', 'Tanam Kentang');
  await reader.hears('heading', 'Tanam Kentang Dieng Musim Kedua');
  await reader.press('button', 'Tambah unit');
  await expect(page.getByRole('status').last()).toHaveText('2 unit dipilih, dari 247 tersisa Rp1.000.000');
  await reader.press('button', 'Danai');
  await reader.hears('dialog', 'Ringkasan Pendanaan');
  await reader.press('button', 'Tambah Ke Keranjang');
  await reader.hears('dialog', 'Pembiayaan berhasil ditambahkan ke keranjang.');
  await reader.press('button', 'Tutup');
  await reader.hears('button', 'DANAI');

  await reader.press('button', 'Keranjang, 1 program');
  await reader.hears('dialog', 'Keranjang Pendanaan');
  await reader.press('button', 'Lanjutkan');
  await reader.hears('dialog', 'Pendanaan Kamu');
  expect(await reader.find('button', 'Hapus')).toEqual([]); // of the cart beneath
  await reader.press('button', '#P1001');
  await reader.hears('dialog', 'Akad');
  await reader.press('button', 'Setuju dan Lanjutkan');
  await reader.hears('button', '#P1001 Tanam Kentang Dieng Musim Kedua');
  await reader.press('checkbox', '');
  await reader.press('button', 'Lanjutkan');
  await reader.hears('listitem', '2 Bayar');
  await reader.press('button', 'BNI');
  await reader.hears('listitem', '3 Ringkasan');
  await reader.press('button', 'Bayar Sekarang');
  await reader.hears('alertdialog', 'Konfirmasi Pembayaran');
  await reader.press('button', 'Lanjutkan');
  await reader.hears('heading', 'Rincian\u00a0Pesanan');
  await reader.press('button', 'Kembali');
  await reader.hears('heading', 'For You');
});
