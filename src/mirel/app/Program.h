#pragma once
#include <filesystem>

#include "mirel/services/Mirel.h"
#include "pelto/design/DesignSystemManager.h"
#include "pelto/log/Logger.h"
#include "pelto/ui/Builder.h"
#include "platform/frame/Engine.h"

namespace Pelto {
class BaseApplication;
struct ServiceUtils;
}

namespace Mirel {

struct ProgramOptions {
  std::filesystem::path Assets, Data;
  std::string Player;               // the player's name, see `PlayerFolder`
  std::string ServerUrl;            // replaces the address in the settings
  std::string Link;                 // a link that the player has followed, such as a friend's invitation
  std::optional<ColorModes> Theme;  // replaces the theme that the player has chosen
  // Opens a window in which another player of the same data folder follows a link. See `Attribution::OpenWindow`.
  std::function<bool(const std::string& player, const std::string& link)> OpenWindow;
  int Width = 600, Height = 1080;
  bool Hidden = false;                         // runs without a window
  bool Quiet = false;                          // writes only errors to the console
  std::function<void(Builder& page)> Preview;  // builds a page that is shown instead of the game
  std::string PreviewLanguage = "en";
  // Adds the developer's tools in each run, after the game's services. It is empty in the release game.
  std::function<void(BaseApplication&, const ServiceUtils&)> DeveloperTools;
};

class Program {
public:
  // Throws if there is neither a display nor a way to draw without one.
  explicit Program(const ProgramOptions&);

  // Returns the theme of this name: light, dark, contrast or dark-contrast.
  static std::optional<ColorModes> ThemeOf(std::string_view name);

  void Run();  // returns when the window is closed
  void Restart();

  const ProgramOptions Options;
  Logger Lines;
  Engine Running;
  DesignSystemManager Design;

private:
  void DefineScenes();
  void Begin();
  void SetTheme(ColorModes);
};

}
