import AVKit
import ExpoModulesCore

/// iOS has no call for its list of AirPlay receivers: only a press on its own button opens it.
public class AirPlayListModule: Module {
  public func definition() -> ModuleDefinition {
    Name("AirPlayList")

    AsyncFunction("open") {
      let picker = AVRoutePickerView()
      picker.prioritizesVideoDevices = true
      let button = picker.subviews.compactMap { $0 as? UIButton }.first
      button?.sendActions(for: .touchUpInside)
    }
    .runOnQueue(.main)
  }
}
