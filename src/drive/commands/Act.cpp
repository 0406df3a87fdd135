/*
 * Registers the commands by which a script taps, drags and types like a player, through the
 * methods of the driver. Most join their words into one text, so a name may contain spaces, while
 * a drag takes each word as a point of its own.
 */
#include "drive/Commands.h"
#include "drive/Play.h"
#include "platform/text/Letters.h"

namespace Drive {

namespace {

// Looks for a special key first, and otherwise passes on a single letter as text. Letters are
// counted instead of bytes, so that a letter of several bytes is accepted.
void PressNamedKey(Play& play, const Operands& words) {
  static const std::map<std::string, Key> keys = {
      {"Escape", Key::Escape}, {"Enter", Key::Enter}, {"Tab", Key::Tab},     {"Backspace", Key::Backspace},
      {"Delete", Key::Delete}, {"Left", Key::Left},   {"Right", Key::Right}, {"Up", Key::Up},
      {"Down", Key::Down},     {"Home", Key::Home},   {"End", Key::End},
  };
  auto& name = words[0];
  if (auto key = keys.find(name); key != keys.end()) return play.PressKey(key->second);
  if (name == "Space") return play.PressKey(" ");
  if (Letters(name).Count() != 1) Fail("There is no key {}.", name);
  play.PressKey(name);
}

const RegisterCommands Registered{
    {"tap WHAT...", [](Play& play, auto& words) { play.Tap(Joined(words)); }},
    {"hold WHAT...", [](Play& play, auto& words) { play.TapAt(play.Aim(Joined(words)), /*heldSeconds=*/1); }},
    {"drag A B [C...]", [](Play& play, auto& words) { play.Drag(words); }},
    {"type TEXT...", [](Play& play, auto& words) { play.Type(Joined(words)); }},
    {"key NAME", PressNamedKey},
    {"back", [](Play& play, auto&) { play.Back(); }},
};

}

}
