#pragma once
#include <string>
#include <string_view>

namespace Mirel {

// Prepares a text that a player has written for use inside a text with markup. It is then shown exactly as it was
// written, even if it contains tags.
//
//   label.SetText(Filled(key, Verbatim(profile.Username)));
std::string Verbatim(std::string_view);

}
