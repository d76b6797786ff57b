import AVKit
import ExpoModulesCore

/// iOS has no API to open its list of AirPlay receivers: only a press on its own button does.
public class AirPlayListModule: Module {
  /// Kept on the page, invisible: removing the button can close the list, and tablets anchor the list to it.
  private var picker: AVRoutePickerView?

  public func definition() -> ModuleDefinition {
    Name("AirPlayList")

    AsyncFunction("open") {
      self.picker?.removeFromSuperview()
      let picker = AVRoutePickerView()
      picker.prioritizesVideoDevices = true
      picker.accessibilityElementsHidden = true
      if let page = self.appContext?.utilities?.currentViewController()?.view {
        picker.center = CGPoint(x: page.bounds.midX, y: page.bounds.midY)
        page.addSubview(picker)
      }
      self.picker = picker
      let button = picker.subviews.compactMap { $0 as? UIButton }.first
      button?.sendActions(for: .touchUpInside)
    }
    .runOnQueue(.main)
  }
}
