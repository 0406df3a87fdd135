#pragma once
#include <span>
#include <string>

#include "pelto/Pelto.h"

namespace Pelto {

// Screens hold the key of a text, never the text. TextKeys.h lists them, for the sources that name one: a new key
// compiles only those again.
enum class TextKey;

std::span<const TextKey> AllTextKeys();  // all but `unknown`, which is the first

std::string NameOf(TextKey);        // "ok_label"
std::string StoredNameOf(TextKey);  // the name under which the strings files keep its text

}
