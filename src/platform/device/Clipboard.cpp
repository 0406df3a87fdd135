#include "platform/device/Clipboard.h"

#include <SDL.h>

namespace Platform {

namespace {

std::string Own;  // the copied text when there is no desktop to share it with

}

void Clipboard::Copy(const std::string& text) {
  Own = text;
  if (SDL_WasInit(SDL_INIT_VIDEO)) SDL_SetClipboardText(text.c_str());
}

std::string Clipboard::Text() {
  if (!SDL_WasInit(SDL_INIT_VIDEO)) return Own;
  std::unique_ptr<char, decltype(&SDL_free)> text(SDL_GetClipboardText(), SDL_free);
  return text ? text.get() : "";
}

}
