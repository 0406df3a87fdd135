#include "mirel/app/Program.h"

#include "mirel/gallery/Gallery.h"
#include "pelto/design/DsComponents.h"
#include "platform/frame/MainLoop.h"
#include "platform/scene/Camera.h"
#include "platform/ui/Icons.h"

namespace Mirel {

namespace {

std::unique_ptr<Screen> OpenScreen(const ProgramOptions& options) {
  auto screen =
      Screen::Open({.Title = "Mirel", .Width = options.Width, .Height = options.Height, .Hidden = options.Hidden});
  if (!screen) throw std::runtime_error("There is nothing here that the game could be drawn on.");
  return screen;
}

}

Program::Program(const ProgramOptions& options)
    : Options(options), Running(OpenScreen(options)), Design(options.Assets / "design") {
  Design.SetOverride(options.Theme);
  Icons::LookIn(options.Assets / "design/icons");
  Running.Scenes.Define("Preview", [this](Node& scene) {
    auto page = Builder(scene).Sheet();
    Options.Preview(page);
  });
  Running.Scenes.Define("Gallery", [](Node& scene) { Builder(scene).Sheet().Add(GalleryTemplate); });
  Running.StartOver([this] { Begin(); });
}

std::optional<ColorModes> Program::ThemeOf(std::string_view name) {
  constexpr std::string_view names[] = {"light", "dark", "contrast", "dark-contrast"};
  auto found = std::ranges::find(names, name);
  if (found == std::end(names)) return {};
  return AllColorModes[std::size_t(found - names)];
}

void Program::Begin() {
  auto& camera = Running.Scenes.Persistent().AddChild("MainCamera").Add<Camera>();
  camera.Ground = DsColorComponent("paper").GetColor();
  Running.Scenes.Load(Options.Preview ? "Preview" : "Gallery");
}

void Program::Run() { MainLoop(Running).Run(); }

}
