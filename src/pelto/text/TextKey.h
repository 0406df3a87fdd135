#pragma once
#include <span>
#include <string>

#include "pelto/Pelto.h"
#include "pelto/text/TextKeyList.h"

namespace Pelto {

// Screens hold the key of a text, never the text.
enum class TextKey { unknown, PELTO_TEXT_KEYS };

std::span<const TextKey> AllTextKeys();  // all but `unknown`

std::string NameOf(TextKey);        // "ok_label"
std::string StoredNameOf(TextKey);  // the name under which the strings files keep its text

}
