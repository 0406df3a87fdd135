#pragma once
#include <string>
#include <string_view>

namespace Platform {

// Names are stored and compared in this form. "Işıl", "IŞIL" and "işil " are the same name.
std::string PlainName(std::string_view typed);

// "Anna Maria" for "anna maria".
std::string ShownName(std::string_view plain);

}
