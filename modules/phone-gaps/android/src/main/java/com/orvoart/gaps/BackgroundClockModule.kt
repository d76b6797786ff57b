package com.orvoart.gaps

import android.os.Handler
import android.os.Looper
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

private const val SECOND = 1000L

/** React Native stops JavaScript timers in the background; this clock continues. */
class BackgroundClockModule : Module() {
  private val handler = Handler(Looper.getMainLooper())

  private val beat = object : Runnable {
    override fun run() {
      sendEvent("beat")
      handler.postDelayed(this, SECOND)
    }
  }

  override fun definition() = ModuleDefinition {
    Name("BackgroundClock")
    Events("beat")

    // On the handler's thread: otherwise a running beat could post the next one after its removal.
    OnStartObserving { handler.post { handler.postDelayed(beat, SECOND) } }
    OnStopObserving { handler.post { handler.removeCallbacks(beat) } }
    OnDestroy { handler.post { handler.removeCallbacks(beat) } }
  }
}
