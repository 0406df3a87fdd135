/*
 * Starts the program from its options: opens the screen, points assets and icons at their folders,
 * picks a theme and loads the first scene. Two scenes are defined here, "Bootstrapper" for the
 * game and "Preview" for a single page, and Begin chooses between them. DefineScenes has to run
 * before Begin. Restart goes through Begin again without defining the scenes anew.
 */
#include "mirel/app/Program.h"

#include "mirel/app/Bootstrapper.h"
#include "mirel/app/Scenes.h"
#include "mirel/screens/launch/LaunchScene.h"
#include "mirel/services/locale/TextService.h"
#include "pelto/design/DsComponents.h"
#include "pelto/settings/ResponseKey.h"
#include "platform/assets/Assets.h"
#include "platform/device/Attribution.h"
#include "platform/device/InterfaceStyle.h"
#include "platform/draw/Screen.h"
#include "platform/files/ProgramFolders.h"
#include "platform/frame/MainLoop.h"
#include "platform/scene/Camera.h"
#include "platform/text/Names.h"
#include "platform/ui/Icons.h"

namespace Mirel {

namespace {

std::unique_ptr<Screen> OpenScreen(const ProgramOptions& options) {
  // Without a player's name the title is plain "Mirel"; with one, the name follows a dash, which
  // tells the windows of several players apart.
  auto screen = Screen::Open({.Title = options.Player.empty() ? "Mirel" : "Mirel - " + ShownName(options.Player),
                              .Icon = options.Assets / "design/mirel.svg",
                              .Width = options.Width,
                              .Height = options.Height,
                              .Hidden = options.Hidden});
  if (!screen) throw std::runtime_error("There is nothing here that the game could be drawn on.");
  return screen;
}

// Shows an empty page before the game has its own camera.
Builder ShowPaper(Node& scene) {
  // The colour comes from the theme in force, so the constructor sets one before a scene is
  // loaded.
  scene.AddChild("Camera").Add<Camera>().Ground = DsColorComponent("paper").GetColor();
  return Builder(scene).Sheet();
}

}

Program::Program(const ProgramOptions& options)
    : Options(options),
      Lines(std::make_shared<ConsoleLoggerSink>(options.Quiet)),
      Running(OpenScreen(options)),
      Design(options.Assets / "design") {
  Assets::LookIn(options.Assets);
  Icons::LookIn(options.Assets / "design/icons");
  // The device's style is the start value. The game can change it later through the function that
  // the Bootstrapper gets, but a theme in the options wins over both, see `SetTheme`.
  SetTheme(GetUserInterfaceStyle() == UserInterfaceStyle::Dark ? ColorModes::DarkMode : ColorModes::DefaultMode);
  if (!options.Link.empty()) Attribution::Current().Open(options.Link);
  DefineScenes();
  Begin();
}

void Program::DefineScenes() {
  Running.Scenes.Define("Bootstrapper", [this](Node& scene) {
    Locale::TextService::Speak("en");
    Attribution::Current().OpenWindow = Options.OpenWindow;
    ShowPaper(scene).Add(Launch::LogoTemplate);
    RunPlaces places{Options.Assets, PlayerFolder(Options.Data, Options.Player), ResponseKeyFile(Options.Data),
                     Options.ServerUrl};
    if (Options.DeveloperTools) places.Environment = "development";
    auto& bootstrapper =
        scene.AddChild("Bootstrapper").Add<Bootstrapper>(places, Lines, [this](ColorModes mode) { SetTheme(mode); });
    // Set once Add has returned, so the services must be registered later than that for the tools
    // to be found.
    bootstrapper.DeveloperTools = Options.DeveloperTools;
  });
  Running.Scenes.Define("Preview", [this](Node& scene) {
    Locale::TextService::Speak(Options.PreviewLanguage);
    auto page = ShowPaper(scene);
    Options.Preview(page);
  });
  RegisterAllScenes();
}

// The place of a name is its index in AllColorModes, so both lists must keep the same order:
// "dark" is found at 1 and gives AllColorModes[1]. An unknown name gives an empty result.
std::optional<ColorModes> Program::ThemeOf(std::string_view name) {
  constexpr std::string_view names[] = {"light", "dark", "contrast", "dark-contrast"};
  auto found = std::ranges::find(names, name);
  if (found == std::end(names)) return {};
  return AllColorModes[std::size_t(found - names)];
}

void Program::SetTheme(ColorModes mode) {
  Design.SetOverride(Options.Theme.value_or(mode));
  // The first call comes from the constructor, before a scene has made a camera. Later calls
  // repaint the ground, which would otherwise keep the old theme's colour.
  if (auto* camera = Camera::Main()) camera->Ground = DsColorComponent("paper").GetColor();
}

// An empty Preview function counts as false, and then the game itself is loaded.
void Program::Begin() { Running.Scenes.Load(Options.Preview ? "Preview" : "Bootstrapper"); }

void Program::Restart() {
  Running.StartOver([this] { Begin(); });
}

void Program::Run() {
  MainLoop loop(Running);
  loop.FrameRate = 30;  // the game's animations are made for this rate
  loop.Run();
}

}
