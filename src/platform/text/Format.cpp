/*
 * Copies a text and puts an argument in the place of each pair of braces. FormatText finds the
 * braces, Placeholder::Read parses what is between them, and Fill writes the argument and pads it.
 * A placeholder that can't be read, or has no argument, throws, so no half-filled text is
 * returned.
 */
#include "platform/text/Format.h"

#include "platform/text/Scanner.h"

namespace Platform {

namespace {

// The content of a pair of braces.
struct Placeholder {
  int Argument = 0, Width = 0;
  bool FillBehind = false;
  std::string_view Format;

  static std::optional<Placeholder> Read(std::string_view written) {
    Scanner text(written);
    Placeholder place;
    auto argument = text.Number(1, 6);
    if (!argument) return {};
    place.Argument = *argument;
    if (text.Skip(',')) {
      while (text.Skip(' ')) {}
      place.FillBehind = text.Skip('-');
      auto width = text.Number(1, 6);
      if (!width) return {};
      place.Width = *width;
    }
    // The format takes all that is left, colons and commas too. Without a colon, leftover
    // characters make the placeholder invalid.
    if (text.Skip(':')) place.Format = std::exchange(text.Rest, {});
    return text.Done() ? std::optional(place) : std::nullopt;
  }

  std::string Fill(const FormatArgument& argument, const Culture& culture) const {
    auto text = argument.ToText(Format, culture);
    // The width counts code points, not bytes. 42 gets three blanks in front for "{0,5}" and
    // behind for "{0,-5}"; a longer text isn't cut.
    std::string blanks(std::max(0, Width - int(ToCodePoints(text).size())), ' ');
    return FillBehind ? text + blanks : blanks + text;
  }
};

}

std::string FormatText(std::string_view text, std::span<const FormatArgument> arguments, const Culture& culture) {
  std::string filled;
  for (std::size_t i = 0; i < text.size(); i++) {
    if (text[i] != '{' && text[i] != '}') {
      filled += text[i];
    } else if (text.substr(i + 1).starts_with(text[i])) {
      filled += text[i++];
    } else {
      auto end = text.find('}', i);
      auto place =
          text[i] == '{' && end != text.npos ? Placeholder::Read(text.substr(i + 1, end - i - 1)) : std::nullopt;
      if (!place) throw FormatError("The braces in '{}' are no placeholder.", text);
      if (place->Argument >= int(arguments.size())) throw FormatError("'{}' asks for more than it gets.", text);
      filled += place->Fill(arguments[place->Argument], culture);
      i = end;
    }
  }
  return filled;
}

}
