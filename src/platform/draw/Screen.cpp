#include "platform/draw/Screen.h"

#include <GLES3/gl3.h>
#include <SDL2/SDL.h>
#include <SDL2/SDL_syswm.h>
#include <X11/Xutil.h>
#include <malloc.h>

#include "platform/log/Log.h"

namespace Platform {

namespace {

std::weak_ptr<void> Current;

void AskForGl() {
  // The library is never unloaded, because some drivers leak memory then.
  static int loaded = SDL_GL_LoadLibrary(nullptr);
  (void)loaded;
  SDL_GL_SetAttribute(SDL_GL_CONTEXT_PROFILE_MASK, SDL_GL_CONTEXT_PROFILE_ES);
  SDL_GL_SetAttribute(SDL_GL_CONTEXT_MAJOR_VERSION, 3);
  SDL_GL_SetAttribute(SDL_GL_CONTEXT_MINOR_VERSION, 0);
  SDL_GL_SetAttribute(SDL_GL_DOUBLEBUFFER, 1);
}

// Without a graphics card each frame frees much memory. Keeping it is faster than returning it to the system.
void KeepFreedMemory() {
  constexpr int MostKept = 16 << 20, LargestPiece = 4 << 20;
  ::mallopt(M_TRIM_THRESHOLD, MostKept);
  ::mallopt(M_MMAP_THRESHOLD, LargestPiece);
}

bool Unseen() { return std::string_view(SDL_GetCurrentVideoDriver()) == "offscreen"; }

void FitDisplay(int& width, int& height) {
  constexpr float Part = 0.92f;
  SDL_Rect free;
  if (SDL_GetDisplayUsableBounds(0, &free)) return;
  float scale = std::min({1.0f, float(free.w) * Part / float(width), float(free.h) * Part / float(height)});
  width = int(float(width) * scale);
  height = int(float(height) * scale);
}

// SDL asks X11 for the middle of the display. Without that wish the desktop finds a free place.
void LetDesktopPlace(SDL_Window* window) {
  SDL_SysWMinfo system;
  SDL_VERSION(&system.version);
  if (!SDL_GetWindowWMInfo(window, &system) || system.subsystem != SDL_SYSWM_X11) return;
  XSizeHints none{};
  ::XSetWMNormalHints(system.info.x11.display, system.info.x11.window, &none);
}

void SetIcon(SDL_Window* window, const std::filesystem::path& svg) {
  constexpr int Side = 128;
  std::ifstream file(svg);
  std::string text(std::istreambuf_iterator<char>(file), {});
  auto icon = Pixels::DrawSvg(text, Side, Side);
  if (!icon) return;

  // The rows of `Pixels` begin at the bottom, those of a window's icon at the top.
  for (int low = 0, high = Side - 1; low < high; low++, high--)
    std::swap_ranges(&icon->At(0, low), &icon->At(0, low) + Side, &icon->At(0, high));
  auto* surface =
      SDL_CreateRGBSurfaceWithFormatFrom(icon->Data.data(), Side, Side, 32, Side * 4, SDL_PIXELFORMAT_RGBA32);
  SDL_SetWindowIcon(window, surface);
  SDL_FreeSurface(surface);
}

}

std::unique_ptr<Screen> Screen::Open(const Options& options) {
  if (options.Hidden) SDL_SetHint(SDL_HINT_VIDEODRIVER, "offscreen");
  SDL_SetHint(SDL_HINT_VIDEO_ALLOW_SCREENSAVER, "1");
  SDL_SetHint(SDL_HINT_MOUSE_FOCUS_CLICKTHROUGH, "1");  // the click that brings the window forward counts
  if (SDL_InitSubSystem(SDL_INIT_VIDEO)) {
    Log::Error("There is no display to open a window on: {}", SDL_GetError());
    return nullptr;
  }

  // Without a display SDL falls back to its offscreen driver. That is an error unless the driver was asked for.
  if (Unseen() && !options.Hidden && !SDL_GetHint(SDL_HINT_VIDEODRIVER)) {
    Log::Error("There is no display to open a window on.");
    SDL_QuitSubSystem(SDL_INIT_VIDEO);
    return nullptr;
  }

  KeepFreedMemory();
  AskForGl();
  int width = options.Width, height = options.Height;
  if (!options.Hidden) FitDisplay(width, height);
  unsigned flags = SDL_WINDOW_OPENGL | SDL_WINDOW_ALLOW_HIGHDPI | SDL_WINDOW_RESIZABLE | SDL_WINDOW_HIDDEN;
  SDL_Window* window =
      SDL_CreateWindow(options.Title.c_str(), SDL_WINDOWPOS_UNDEFINED, SDL_WINDOWPOS_UNDEFINED, width, height, flags);
  SDL_GLContext context = window ? SDL_GL_CreateContext(window) : nullptr;
  if (!context) {
    Log::Error("This machine has no OpenGL ES 3, which everything is drawn with: {}", SDL_GetError());
    if (window) SDL_DestroyWindow(window);
    SDL_QuitSubSystem(SDL_INIT_VIDEO);
    return nullptr;
  }
  LetDesktopPlace(window);
  SDL_SetWindowMinimumSize(window, options.Width / 2, options.Height / 2);
  if (!options.Icon.empty()) SetIcon(window, options.Icon);
  SDL_GL_SetSwapInterval(Unseen() ? 0 : 1);
  return std::unique_ptr<Screen>(new Screen(window, context));
}

Screen::Screen(SDL_Window* window, void* context) : Window(window), context_(context), life_(std::make_shared<int>()) {
  Current = life_;
}

Screen::~Screen() {
  life_.reset();
  SDL_GL_DeleteContext(context_);
  SDL_DestroyWindow(Window);
}

std::weak_ptr<void> Screen::CurrentLife() { return Current; }

Vec2 Screen::Size() const {
  int width = 0, height = 0;
  SDL_GL_GetDrawableSize(Window, &width, &height);
  return {float(width), float(height)};
}

float Screen::Density() const {
  int points = 0;
  SDL_GetWindowSize(Window, &points, nullptr);
  return points ? Size().X / points : 1;
}

// The window is hidden until its first picture is ready.
void Screen::Present() {
  SDL_ShowWindow(Window);
  SDL_GL_SwapWindow(Window);
}

Pixels Screen::Read() const {
  Pixels pixels(int(Size().X), int(Size().Y));
  glReadPixels(0, 0, pixels.Width, pixels.Height, GL_RGBA, GL_UNSIGNED_BYTE, pixels.Data.data());
  return pixels;
}

}
