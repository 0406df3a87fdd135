#pragma once
#include <span>
#include <string>

#include "pelto/Pelto.h"

namespace Pelto {

// Only source files that name a key include TextKeys.h, so a new key makes only those compile again.
enum class TextKey;

std::span<const TextKey> AllTextKeys();  // all keys except `unknown`

std::string NameOf(TextKey);        // "ok_label"
std::string StoredNameOf(TextKey);  // the text's name in the strings files

}
