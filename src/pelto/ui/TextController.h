#pragma once
#include "pelto/design/DsText.h"
#include "pelto/ui/Words.h"
#include "platform/text/Format.h"

namespace Pelto {

// A label that shows the text of a key. Code that fills in the text passes only the values:
//   scene.Days = page.Text("small", TextKey::seasonal_achievement_days_duration);
//   scene.Days->SetVariables(3);
class TextController : public DsText {
public:
  explicit TextController(DsTextComponent = "plain", const Pelto::Words& = {});

  void SetText(std::string) override;  // shows this text and ignores the key
  void SetTextKey(Pelto::TextKey);
  void RefreshTextFromKey();
  // Throws if the text has more placeholders than there are values.
  template <class... Values>
  void SetVariables(const Values&... values) {
    textVariables_ = {values...};
    RefreshTextFromKey();
  }

protected:
  void Started() override;

private:
  Pelto::TextKey textKey_;
  std::vector<FormatArgument> textVariables_;
  bool ignoreTextKey_;
};

}
