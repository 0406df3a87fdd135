/*
 * Builds two debug panels: one shows the player's sign-in links and removes them, the other edits
 * the counters and the debug config behind the request to save progress. In the first, an action
 * ends in ShowLogins, which brings the text and an open settings screen up to date. In the second,
 * AddIncentiveInputs fills the fields with current values, and SaveIncentive reads them back when
 * Confirm is clicked.
 */
#include "mirel/debug/DebugPanel.h"
#include "mirel/debug/DebugPlayerService.h"
#include "mirel/debug/DebugService.h"
#include "mirel/debug/LogView.h"
#include "mirel/debug/Panels.h"
#include "mirel/screens/settings/SettingsSaveProgressController.h"
#include "mirel/services/account/SaveProgressIncentiveService.h"
#include "mirel/services/account/SocialService.h"
#include "mirel/services/config/ConfigService.h"
#include "mirel/widgets/controls/Verbatim.h"
#include "platform/frame/Engine.h"

namespace Mirel::Debug {

namespace {

using Account::SaveProgressIncentiveService;
using Account::SocialLoginType;
using Account::SocialService;

// The first part ends up in both the name and the label of a button, so "Gmail" gives
// "UnlinkGmail" and "Unlink Gmail" for the type GoogleSignIn.
constexpr std::pair<const char*, SocialLoginType> Networks[] = {{"Facebook", SocialLoginType::Facebook},
                                                                {"Apple", SocialLoginType::AppleSignIn},
                                                                {"PlayGames", SocialLoginType::PlayGames},
                                                                {"Gmail", SocialLoginType::GoogleSignIn},
                                                                {"All", SocialLoginType::All}};

std::string LoginsText(const SocialService& social) {
  return fmt::format("{}\n{}", Account::ToString(social.Links()), social.GetSdkUserIds());
}

// The console may be gone by the time a request has ended, and the settings controller is in the
// tree just while its screen is, so both are checked.
void ShowLogins(const SocialService& social, Ref<LogView> console) {
  if (console) console->Show(Verbatim(LoginsText(social)));
  if (auto* settings = Engine::Current().Tree.Root().FindBelow<Settings::SettingsSaveProgressController>())
    settings->UpdateLayout();
}

// Takes Refs by value because the coroutine goes on after the click handler has returned. The
// panel may be closed meanwhile, so it is checked again before the complaint. The logins are shown
// anew after success and failure alike.
Task<> Unlink(Ref<DebugPanel> panel, Ref<LogView> console, SocialLoginType type) {
  // Fetched before the wait, since afterwards there may be no panel to ask for it.
  Ref social = panel->Service<SocialService>();
  auto response = co_await panel->Service<DebugPlayerService>().Unlink(type);
  if (response.Fail() && panel) panel->Complain("The link stays.");
  ShowLogins(*social, console);
}

void FillLogins(DebugPanel& panel) {
  auto& social = panel.Service<SocialService>();
  auto& console = LogViewTemplate(panel.Service<DebugService>(), "log_mirel_logins").Under(*panel.Parts.Rows);
  console.Lines = [&social] { return std::vector{LoginsText(social)}; };
  ShowLogins(social, console);

  // The handlers outlive this function. The panel, the console and the service are objects that
  // live elsewhere and can be captured by reference, but type belongs to the loop and has to be
  // copied.
  for (auto [name, type] : Networks)
    panel.AddButton(fmt::format("Unlink{}", name), fmt::format("Unlink {}", name),
                    [&, type] { Unlink(panel, console, type).Detach(); });
  auto& force = panel.AddCheckbox("ShowFacebook", "Always offer Facebook", social.FacebookHandler->ForceShowButton());
  force.OnValueChanged.Subscribe(panel, [&](bool show) {
    social.FacebookHandler->ToggleForceShowButton(show);
    ShowLogins(social, console);
  });
}

// The fields of the panel, kept together for the Confirm handler. AddIncentiveInputs fills this
// struct by position, and many neighbours have the same type, so a swapped pair would compile and
// mix up two values. Change both lists together.
struct IncentiveInputs {
  Ref<TextField> Shown, Streak;
  Ref<Toggle> DontAsk, UseDebugConfig, Enabled;
  Ref<TextField> StreakChama, RecurrenceDays;
  Ref<Toggle> RecurrenceEnabled;
  Ref<TextField> ClosesToShowHideButton, ClosesToStopShowing;
};

IncentiveInputs AddIncentiveInputs(DebugPanel& panel) {
  // The label keeps the old value in view while the field is edited: "Streak atual" with 3 becomes
  // "Streak atual (atual: 3)", with 3 in the field.
  auto number = [&](const char* name, const char* label, int value) -> TextField& {
    return panel.AddField(name, fmt::format("{} (atual: {})", label, value), std::to_string(value));
  };
  auto flag = [&](const char* name, const char* label, bool value) -> Toggle& {
    return panel.AddCheckbox(name, fmt::format("{} (atual: {})", label, TextOf(value)), value);
  };
  auto& incentive = panel.Service<SaveProgressIncentiveService>();
  auto& data = incentive.ReadOnlyData();
  // The config fields start from ConfigService's values, even while a debug config is set; that
  // one shows just in the "EnableDebug" box.
  auto& remote = panel.Service<Config::ConfigService>().Config().Home.SaveProgressModal;
  // A braced list is evaluated from left to right, so the order here is also that of the rows in
  // the panel.
  return {
      number("CurrentShown", "Qtas vezes apareceu", data.CurrentShowIteration),
      number("CurrentStreak", "Streak atual", data.CurrentStreak),
      flag("DontAskCheck", "Clicou Dont ask", data.DontAskCheck),
      panel.AddCheckbox("EnableDebug", "Usar Config Debug", incentive.DebugConfig != nullptr),
      flag("ConfigEnabled", "Feature Ligada", remote.Enabled),
      number("ConfigStreakChama", "Streaks p/ mostrar 1a vez", remote.StreakChama),
      number("ConfigModalRecurrenceDays", "Streaks p/ recorrência", remote.ModalRecurrenceDays),
      flag("ConfigRecurrenceEnabled", "Recorrência", remote.RecurrenceEnabled),
      number("ConfigClosesToShowHideButton", "QtasVezesAteMostrarDontAsk", remote.ClosesToShowHideButton),
      number("ConfigClosesToStopShowing", "QtasVezesP/PararDeMostrar", remote.ClosesToStopShowing),
  };
}

// Throws if the field holds no whole number. The message starts with the name of the field's node,
// and SaveIncentive shows it in the panel.
int RequiredNumber(Ref<TextField> field) {
  if (auto number = NumberIn(*field)) return *number;
  throw std::invalid_argument(field->Owner().Name + " needs a whole number.");
}

// Returns null while the debug box is off. The config's number fields aren't read then, so a
// mistake in one of them doesn't stop the counters from being saved.
std::shared_ptr<Wire::SaveProgressModalModel> DebugConfigIn(const IncentiveInputs& inputs) {
  if (!inputs.UseDebugConfig->IsOn()) return nullptr;
  return std::make_shared<Wire::SaveProgressModalModel>(Wire::SaveProgressModalModel{
      .Enabled = inputs.Enabled->IsOn(),
      .StreakChama = RequiredNumber(inputs.StreakChama),
      .RecurrenceEnabled = inputs.RecurrenceEnabled->IsOn(),
      .ModalRecurrenceDays = RequiredNumber(inputs.RecurrenceDays),
      .ClosesToShowHideButton = RequiredNumber(inputs.ClosesToShowHideButton),
      .ClosesToStopShowing = RequiredNumber(inputs.ClosesToStopShowing),
  });
}

// All fields are read before anything is changed, so that a mistake in one changes nothing.
void SaveIncentive(DebugPanel& panel, const IncentiveInputs& inputs) {
  try {
    int shown = RequiredNumber(inputs.Shown);
    int streak = RequiredNumber(inputs.Streak);
    auto config = DebugConfigIn(inputs);

    auto& incentive = panel.Service<SaveProgressIncentiveService>();
    incentive.DebugSetValues(shown, streak, inputs.DontAsk->IsOn());
    // With the box off this is null, which takes away a debug config set earlier.
    incentive.DebugConfig = config;
    panel.Confirm("Configs Salvas!");
  } catch (const std::exception& error) { panel.Complain(error.what()); }
}

}

LegacyModalSceneData DebugLogins() { return Panel("DebugLogins", "Sign-ins", FillLogins); }

LegacyModalSceneData DebugSaveIncentiveEditDataModal() {
  return Panel("DebugSaveIncentiveEditDataModal", "Asking to save", [](DebugPanel& panel) {
    auto inputs = AddIncentiveInputs(panel);
    // The inputs are copied into the handler, because the local ends with this function while the
    // button stays.
    panel.AddMainButton("Confirm", "Confirm").SetClick([&panel, inputs] { SaveIncentive(panel, inputs); });
  });
}

}
