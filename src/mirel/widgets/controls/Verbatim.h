#pragma once
#include <string>
#include <string_view>

namespace Mirel {

// Prepares a text that a player has written for use in markup, which then shows it exactly as written.
std::string Verbatim(std::string_view);

}
