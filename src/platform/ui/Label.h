/*
 * Joins a text, its style and their layout into a visual that the layout system can measure.
 */
#pragma once
#include <string>

#include "platform/layout/Layout.h"
#include "platform/type/TextLayout.h"
#include "platform/ui/Visual.h"

namespace Platform {

class Label : public Visual, public LayoutItem {
public:
  Label();
  explicit Label(std::string text, const TextStyle& style = {});

  const std::string& Text() const { return text_; }
  virtual void SetText(std::string);
  const TextStyle& Style() const { return style_; }
  void SetStyle(const TextStyle&);

  /* Fits the text to the current box first. Spans taken from the result end with the next change
     of text, style or size. */
  const TextLayout& Lines() const;

  Extent Wanted(Axis) const override;

protected:
  void DrawOn(Painter&, const Matrix& toPixels) override;
  Rect Ink() const override;

private:
  void Rewrite();

  std::string text_;
  TextStyle style_;
  /* Mutable, because Lines is const but may have to fit it anew. */
  mutable TextLayout lines_;
};

}
