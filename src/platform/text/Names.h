#pragma once
#include <string>
#include <string_view>

namespace Platform {

// Returns the form in which names are stored and compared. "Işıl", "IŞIL" and "işil " are the same name, on every
// keyboard.
std::string PlainName(std::string_view typed);

}
