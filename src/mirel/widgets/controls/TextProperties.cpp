#include "mirel/widgets/controls/TextProperties.h"

#include "pelto/design/DsText.h"

namespace Mirel {

const TextProperties& TextProperties::Default() {
  using enum TextStyleType;
  static const TextProperties styles{{
      {.StyleType = H1, .FontSize = 48, .AutoSize = true, .Bold = true},
      {.StyleType = H2, .FontSize = 36, .AutoSize = true, .Bold = true},
      {.StyleType = Board, .FontSize = 34, .AllCaps = true, .Bold = true},
      {.StyleType = BodyCopy, .FontSize = 21},
      {.StyleType = BodyCopyQuestions, .FontSize = 24, .AutoSize = true},
      {.StyleType = StrongBody, .FontSize = 21, .Bold = true},
      {.StyleType = StrongAllCaps, .FontSize = 21, .AllCaps = true, .Bold = true},
      {.StyleType = Button, .FontSize = 25, .AutoSize = true, .AllCaps = true, .Bold = true},
      {.StyleType = ButtonLc, .FontSize = 25, .AutoSize = true, .Bold = true},
      {.StyleType = ButtonSmall, .FontSize = 20, .AutoSize = true, .Bold = true},
      {.StyleType = SmallCopy, .FontSize = 18},
      {.StyleType = SmallCopyStrong, .FontSize = 18, .Bold = true},
      {.StyleType = FootNotes, .FontSize = 15},
      {.StyleType = Navigation, .FontSize = 16, .AutoSize = true, .Bold = true},
      {.StyleType = Title, .FontSize = 30, .AutoSize = true, .Bold = true},
      {.StyleType = FootAllCaps, .FontSize = 15, .AllCaps = true},
      {.StyleType = StrongAllCapsBig, .FontSize = 27, .AllCaps = true, .Bold = true},
      {.StyleType = SmallCopyBold, .FontSize = 18, .Bold = true},
  }};
  return styles;
}

void TextProperties::SetStyle(TextStyleType type, DsText& label) const {
  auto style = std::ranges::find(TextStyles, type, &TextStyle::StyleType);
  if (type == TextStyleType::Unknown || style == TextStyles.end()) return;

  TextComponentParameters text{.MinSize = style->AutoSize ? SmallestSize : style->FontSize,
                               .MaxSize = style->FontSize,
                               .Weight = style->Bold ? 800 : 500,
                               .Color = label.Design().Style.ComponentParameters().Color};
  if (style->AllCaps) text.Caps = FontStyleCaps::UpperCase;
  label.SetTextPreset(DsTextComponent(text));
}

}
