#pragma once
#include <string>
#include <string_view>

namespace Platform {

// The form in which names are kept and compared. "Işıl", "IŞIL" and "işil " are one name, whatever the keyboard.
std::string PlainName(std::string_view typed);

}
