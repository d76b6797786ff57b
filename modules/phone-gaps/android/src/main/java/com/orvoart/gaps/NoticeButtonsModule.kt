package com.orvoart.gaps

import android.content.BroadcastReceiver
import android.content.Context
import android.content.Intent
import android.content.IntentFilter
import android.view.KeyEvent
import androidx.core.content.ContextCompat
import androidx.core.content.IntentCompat
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** The action of what a pressed button sends. */
private const val PRESS = "playback_notification_media_button"

private val BUTTONS = mapOf(
  KeyEvent.KEYCODE_MEDIA_PLAY to "play",
  KeyEvent.KEYCODE_MEDIA_PAUSE to "pause",
  KeyEvent.KEYCODE_MEDIA_NEXT to "next",
  KeyEvent.KEYCODE_MEDIA_PREVIOUS to "previous",
)

/** Up to Android 12, react-native-audio-api ignores the buttons of its own notice; this module reports them. */
class NoticeButtonsModule : Module() {
  private val receiver = object : BroadcastReceiver() {
    override fun onReceive(context: Context, intent: Intent) {
      val key = IntentCompat.getParcelableExtra(intent, Intent.EXTRA_KEY_EVENT, KeyEvent::class.java)
      BUTTONS[key?.keyCode]?.let { sendEvent("press", mapOf("button" to it)) }
    }
  }

  override fun definition() = ModuleDefinition {
    Name("NoticeButtons")
    Events("press")

    OnCreate {
      appContext.reactContext?.let {
        ContextCompat.registerReceiver(it, receiver, IntentFilter(PRESS), ContextCompat.RECEIVER_NOT_EXPORTED)
      }
    }
    OnDestroy { appContext.reactContext?.unregisterReceiver(receiver) }
  }
}
