#pragma once
#include "pelto/design/DsText.h"
#include "pelto/ui/Words.h"
#include "platform/text/Format.h"

namespace Pelto {

// The text that a player reads. It knows its key, so that whoever fills it in has to know only the values:
//
//   scene.Days = page.Text("small", TextKey::seasonal_achievement_days_duration);
//   scene.Days->SetVariables(3);
class TextController : public DsText {
public:
  explicit TextController(DsTextComponent = "plain", const Pelto::Words& = {});

  void SetText(std::string) override;  // as it is, whatever the key
  void SetTextKey(Pelto::TextKey);
  void RefreshTextFromKey();  // in the language of now
  // An error for a text that asks for more than it gets.
  template <class... Values>
  void SetVariables(const Values&... values) {
    TextVariables = {values...};
    RefreshTextFromKey();
  }

protected:
  void Started() override;

private:
  Pelto::TextKey TextKey;
  std::vector<FormatArgument> TextVariables;
  bool IgnoreTextKey;
};

}
