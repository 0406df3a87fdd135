#pragma once
#include <filesystem>
#include <memory>
#include <string>

#include "platform/draw/Pixels.h"
#include "platform/geometry/Geometry.h"

struct SDL_Window;

namespace Platform {

// The window, or the same without one.
class Screen {
public:
  struct Options {
    std::string Title = "";
    std::filesystem::path Icon = {};  // an SVG
    int Width = 600, Height = 1080;   // a window is smaller, of the same shape, where the display is
    bool Hidden = false;              // needs no display
  };

  // Nothing, and a line in the log, when there is no display or no OpenGL ES 3.
  static std::unique_ptr<Screen> Open(const Options&);
  ~Screen();

  Vec2 Size() const;      // pixels
  float Density() const;  // pixels to a point of the pointer
  void Present();
  Pixels Read() const;  // what was drawn since the last `Present`

  // Expires with the screen that was opened last, and with it all that lies on its graphics card.
  static std::weak_ptr<void> CurrentLife();

  SDL_Window* const Window;
  bool Watched = true;  // while it is not, the engine runs its frames without drawing them

private:
  Screen(SDL_Window*, void* context);

  void* const context_;
  std::shared_ptr<void> life_;
};

}
