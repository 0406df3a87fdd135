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
  std::string Player;               // who plays in that data folder, see `PlayerFolder`
  std::string ServerUrl;            // in place of the one in the settings
  std::string Link;                 // that the player has followed here: a friend's invitation
  std::optional<ColorModes> Theme;  // in place of the one that the player likes
  int Width = 600, Height = 1080;
  bool Hidden = false;                         // plays without a window
  bool Quiet = false;                          // says nothing on the console but errors
  std::function<void(Builder& page)> Preview;  // shown in place of the game
  std::string PreviewLanguage = "en";
  // Makes it a development build. Called in each run, when the game has added its own services.
  std::function<void(BaseApplication&, const ServiceUtils&)> DeveloperTools;
};

// The whole game, from its first scene on.
class Program {
public:
  // Raises an error where nothing can be drawn.
  explicit Program(const ProgramOptions&);

  // The names of the colour themes, as people give them: light, dark, contrast, dark-contrast.
  static std::optional<ColorModes> ThemeOf(std::string_view name);

  void Run();  // in its window, until that is closed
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
