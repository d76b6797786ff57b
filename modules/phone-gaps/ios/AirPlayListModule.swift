import AVKit
import ExpoModulesCore

/// iOS has no call for its list of AirPlay receivers: only a press on its own button opens it.
public class AirPlayListModule: Module {
  /// The list may go with its button, and tablets open it beside it: so the button stays, unseen.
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
