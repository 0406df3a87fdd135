#pragma once
#include <string>

#include "platform/layout/Layout.h"
#include "platform/type/TextLayout.h"
#include "platform/ui/Visual.h"

namespace Platform {

// Text in a rectangle.
class Label : public Visual, public LayoutItem {
public:
  Label();
  explicit Label(std::string text, const TextStyle& style = {});

  const std::string& Text() const { return Words; }
  virtual void SetText(std::string);
  const TextStyle& Style() const { return Looks; }
  void SetStyle(const TextStyle&);
  void ShowCharacters(int most);

  // Where everything is, as of now.
  const TextLayout& Lines() const;

  Extent Wanted(Axis) const override;

protected:
  void DrawOn(Painter&, const Matrix& toPixels) override;
  Rect Ink() const override;

private:
  void Rewrite();

  std::string Words;
  TextStyle Looks;
  mutable TextLayout Written;
};

}
