#pragma once
#include <string>
#include <string_view>

namespace Platform {

// Returns the form in which names are stored and compared: "annamaria" for "Anna Maria", "Anna-Maria" and "ANNAMARIA".
// It is empty if the name has neither a letter nor a digit.
std::string PlayerName(std::string_view typed);

// Returns "anna maria" for "Anna Maria ". Nicknames are searched in this form.
std::string PlainName(std::string_view typed);

// "Anna Maria" for "anna maria".
std::string ShownName(std::string_view plain);

}
