import { chromium } from 'playwright-core';
(async()=>{
const browser = await chromium.launch({ executablePath: '/usr/bin/chromium' });
 for (const vp of [{width:1024,height:768}]) {
  const context = await browser.newContext({ viewport: vp, hasTouch: true });
  const page = await context.newPage();
  const cdp = await context.newCDPSession(page);
  await page.goto(`http://localhost:4177/?group=grid`);
  await page.getByTestId('ready').waitFor({ state: 'attached', timeout: 60000 });
  await page.waitForTimeout(2500);
  const heap = async () => { await cdp.send('HeapProfiler.collectGarbage'); await cdp.send('HeapProfiler.collectGarbage'); const m = await cdp.send('Runtime.getHeapUsage'); const n = await page.evaluate(()=>document.querySelectorAll('*').length); return (m.usedSize/1e6).toFixed(1)+'MB '+n };
  console.log(vp.width, await heap());
  for (const step of [600,-600,600,-600,600]) {
   const r = await page.evaluate(async (step) => {
    const list = document.querySelector('[data-testid=grid]') as HTMLElement;
    const box = list.getBoundingClientRect();
    let frames=0, blank=0, slow=0, last=performance.now(), worst=0;
    const end = performance.now()+16000;
    while (performance.now()<end) {
      await new Promise(requestAnimationFrame);
      const now=performance.now(); if (now-last>25) slow++; worst=Math.max(worst, now-last); last=now;
      frames++;
      let b=false;
      for (let x=box.left+100;x<box.right-60;x+=246) for (let y=box.top+10;y<box.bottom;y+=80) {
        const hit=document.elementFromPoint(x,y); if (!hit||hit.querySelectorAll('img').length>4) {b=true;}
      }
      if(b) blank++;
      list.scrollTop+=step;
    }
    return {step, frames, blank, slow, worst: Math.round(worst), top: Math.round(list.scrollTop)};
   }, step);
   console.log(JSON.stringify(r), await heap());
  }
  await context.close();
 }
 await browser.close();
})();
