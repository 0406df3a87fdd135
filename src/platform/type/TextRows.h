#pragma once
#include "platform/type/TextStrip.h"

namespace Platform {

// A room of 0 means no limit. The tolerance is there because the same widths, added in another order, give a sum with
// other last digits.
constexpr bool Exceeds(float length, float room) { return room > 0 && length > room * 1.001f; }

struct TextRow {
  int First = 0, End = 0;
  int Last = 0;          // the last that can be seen; the first when none can
  float Width = 0;       // up to there
  float LetterSize = 0;  // the largest
  float Baseline = 0;    // counted from the upper edge of the text, so negative
  bool EndsParagraph = false;
  bool TearsWord = false;  // goes on in the next row without a place to break
};

// A strip of text broken into rows, for one font size.
class TextRows {
public:
  // Without a width, rows end only where the text says so.
  void Break(const TextStrip&, const TextStyle&, float size, float width);

  bool Fit(Vec2 box) const;

  std::vector<TextRow> All;
  float Width = 0, Height = 0;

private:
  void Stack(TextRow&, const Face&, const TextStyle&);
};

}
