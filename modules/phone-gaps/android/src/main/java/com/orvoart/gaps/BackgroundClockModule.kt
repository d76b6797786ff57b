package com.orvoart.gaps

import android.os.Handler
import android.os.Looper
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

private const val SECOND = 1000L

/** React Native stops the timers of JavaScript while the app is out of sight. This clock goes on. */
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

    // In the clock's own thread: a beat that is just running would start it again.
    OnStartObserving { handler.post { handler.postDelayed(beat, SECOND) } }
    OnStopObserving { handler.post { handler.removeCallbacks(beat) } }
    OnDestroy { handler.post { handler.removeCallbacks(beat) } }
  }
}
