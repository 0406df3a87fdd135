/*
 * Runs the program with a preview page in place of the game: one alert with the given text, whose
 * button quits the main loop.
 */
#include "mirel/desktop/ErrorWindow.h"

#include "mirel/widgets/alerts/ErrorAlertView.h"
#include "pelto/app/BackManager.h"
#include "pelto/design/DsButton.h"
#include "pelto/text/TextKeys.h"
#include "pelto/ui/ButtonKey.h"
#include "platform/frame/MainLoop.h"
#include "platform/log/Log.h"
#include "platform/scene/Canvas.h"

namespace Mirel::Desktop {

void ShowError(ProgramOptions options, const std::string& text) {
  // An invitation shouldn't be followed by a window that only shows an error.
  options.Link.clear();
  // Capturing `text` by reference is enough, because Run() returns before this function does.
  options.Preview = [&text](Builder& page) {
    auto canvas = page.Filling("Alert");
    canvas.Add<Canvas>(/*order=*/0, SortingLayer::TutorialOverlay).OverrideSorting(true);
    auto& alert = canvas.Add(Alerts::ErrorAlertViewTemplate);
    alert.Setup({.Type = Alerts::ErrorModalType::Storage,
                 .Title = Words(TextKey::app_name),
                 .Description = text,
                 .PrimaryButtonText = Words(TextKey::ok_label),
                 .PrimaryAction = MainLoop::Quit});
    alert.Parts.PrimaryButton->Owner().Add<ButtonKey>(Key::Escape);
    page.Add<BackManager>();  // hears the keys of buttons
  };
  try {
    // A failure here is only logged, so the caller can still end with its own exit code.
    Program(options).Run();
  } catch (const std::exception& error) { Log::Info("Nothing can be shown: {}", error.what()); }
}

}
