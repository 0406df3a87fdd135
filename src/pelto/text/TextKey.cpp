/*
 * Turns the single key list in TextKeys.h into data that can be used at run time: an array of all
 * the keys, and their names as strings. The preprocessor writes the list out as one string, which
 * Names splits once and keeps. A key's number is then its index in the names, so both must come
 * from the same list in the same order. StoredNameOf builds on NameOf and adapts the names that
 * are spelled differently in the strings files.
 */
#include "pelto/text/TextKey.h"

#include "pelto/text/TextKeys.h"

namespace Pelto {

// The keys come in list order. `unknown` isn't part of the macro, so a loop over the result
// doesn't meet it.
std::span<const TextKey> AllTextKeys() {
  using enum TextKey;
  // Must be static, because the returned span only points to the array and would dangle if the
  // array ended with the call.
  static constexpr TextKey keys[] = {PELTO_TEXT_KEYS};
  return keys;
}

// Two macros are needed because # doesn't expand its argument. The outer one expands
// PELTO_TEXT_KEYS first, and the inner one then turns the keys into a string. With # alone, the
// string would hold the words PELTO_TEXT_KEYS instead of the keys.
#define WRITTEN(...) WRITTEN_OUT(__VA_ARGS__)
#define WRITTEN_OUT(...) #__VA_ARGS__

// The list is split on the first call, and later calls return a span of the same vector. As a
// static local, it is initialized once even if several threads call this at the same time.
static std::span<const std::string> Names() {
  static const auto names = [] {
    std::vector<std::string> all;
    // `unknown` is put in front just as in the enum, so it takes index 0 and app_name takes index
    // 1. Without it, each key would get the name of the one after it.
    std::istringstream list(WRITTEN(unknown, PELTO_TEXT_KEYS));
    // The string reads "unknown, app_name, ok_label" and so on. getline stops at each comma and
    // removes it, and std::ws skips the blank that follows, which would otherwise begin the next
    // name. The last name has no comma after it: getline still delivers it, and the next attempt
    // fails and ends the loop.
    for (std::string name; std::getline(list, name, ','); list >> std::ws) all.push_back(name);
    return all;
  }();
  return names;
}

std::string NameOf(TextKey key) {
  // The conversion to an unsigned type turns a negative number into a very large one, so the
  // single comparison below catches both ends of the range.
  auto number = static_cast<std::size_t>(key);
  // A number without a key is written as digits instead of failing: 1 gives "app_name", while -1
  // gives "-1".
  return number < Names().size() ? Names()[number] : std::to_string(static_cast<int>(key));
}

// Use this to find a text in the strings files, and NameOf where the plain key is wanted. For
// example, feedback_title gives "feedback_title " with a blank at the end, while feedback_body is
// returned unchanged.
std::string StoredNameOf(TextKey key) {
  // In every language, the strings files have a blank after these two names.
  bool blank = key == TextKey::feedback_title || key == TextKey::feedback_button;
  return blank ? NameOf(key) + ' ' : NameOf(key);
}

}
