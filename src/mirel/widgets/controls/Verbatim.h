#pragma once
#include <string>
#include <string_view>

namespace Mirel {

// What a player wrote, made fit to stand inside a text with markup: it is shown as it is, whatever tags it holds.
//
//   label.SetText(Filled(key, Verbatim(profile.Username)));
std::string Verbatim(std::string_view);

}
