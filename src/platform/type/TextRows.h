#pragma once
#include "platform/type/TextStrip.h"

namespace Platform {

// A room of 0 means no limit. The tolerance is for rounding errors, which depend on the order of a sum.
constexpr bool Exceeds(float length, float room) { return room > 0 && length > room * 1.001f; }

struct TextRow {
  int First = 0, End = 0;
  int Last = 0;          // the last visible letter, or First if none is visible
  float Width = 0;       // the width up to Last
  float LetterSize = 0;  // the largest size of a letter in the row
  float Baseline = 0;    // measured from the upper edge of the text, so it is negative
  bool EndsParagraph = false;
  bool TearsWord = false;  // the row ends inside a word, where no break is allowed
};

class TextRows {
public:
  // If the width is 0, rows end only at the text's own line breaks.
  void Break(const TextStrip&, const TextStyle&, float size, float width);

  bool Fit(Vec2 box) const;

  std::vector<TextRow> All;
  float Width = 0, Height = 0;

private:
  void Stack(TextRow&, const Face&, const TextStyle&);
};

}
