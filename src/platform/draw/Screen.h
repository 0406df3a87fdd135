#pragma once
#include <filesystem>
#include <memory>
#include <string>

#include "platform/draw/Pixels.h"
#include "platform/geometry/Geometry.h"

struct SDL_Window;

namespace Platform {

class Screen {
public:
  struct Options {
    std::string Title = "";
    std::filesystem::path Icon = {};  // an SVG
    int Width = 600, Height = 1080;   // the window is smaller, in the same proportions, if the display is too small
    bool Hidden = false;              // works without a display
  };

  // Returns null and logs an error if there is no display or no OpenGL ES 3.
  static std::unique_ptr<Screen> Open(const Options&);
  ~Screen();

  Vec2 Size() const;      // pixels
  float Density() const;  // pixels for each unit in which SDL gives the pointer's position
  void Present();
  Pixels Read() const;  // what was drawn since the last `Present`

  // Expires when the screen that was opened last is closed. All its objects on the graphics card are gone then.
  static std::weak_ptr<void> CurrentLife();

  SDL_Window* const Window;
  bool Watched = true;  // while this is false, the engine runs its frames without drawing them

private:
  Screen(SDL_Window*, void* context);

  void* const context_;
  std::shared_ptr<void> life_;
};

}
