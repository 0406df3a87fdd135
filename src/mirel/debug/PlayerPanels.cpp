/*
 * Fills the dialogs that show or change the player's A/B groups, creation date, coins and XP, and
 * one that only displays the levels at which features unlock. Input is read from the fields at the
 * click and passed to a detached task, which calls the server through a service. A dialog can be
 * closed while such a task waits, so the tasks hold Refs and test them after an await before they
 * touch the dialog again.
 */
#include "mirel/debug/DebugPanel.h"
#include "mirel/debug/DebugPlayerService.h"
#include "mirel/debug/Panels.h"
#include "mirel/services/account/PlayerService.h"
#include "mirel/services/config/ConfigService.h"
#include "mirel/services/levels/PlayerLevelService.h"
#include "mirel/widgets/loading/ShowLoading.h"
#include "wire/Account.h"

namespace Mirel::Debug {

namespace {

// Lives on the dialog's node and collects the chosen groups until they are confirmed. Load() adds
// a row for each test, the toggles note changes in `rows_`, and Confirm() sends the changed rows
// behind the loading display.
class DebugAbTestController : public Component {
public:
  Task<> Load(Ref<DebugPanel>);

private:
  struct Row {
    std::string TestId;
    // Empty until a toggle of this row is turned on. Rows that are still empty aren't sent.
    std::optional<int> ChangedTo;
  };
  void AddRow(DebugPanel&, const Wire::PlayerTesteAbGrupo&);
  Task<> Confirm(Ref<DebugPanel>);
  Task<ServiceResponse<>> ChangeGroups(Ref<DebugPlayerService>);

  // The toggles' handlers keep indices into this vector, so rows may be appended but not removed
  // or reordered.
  std::vector<Row> rows_;
};

Task<> DebugAbTestController::Load(Ref<DebugPanel> panel) {
  auto tests = co_await panel->Service<Account::PlayerService>().GetAbGroups();
  if (!panel) co_return;

  for (const auto& test : tests.Data) AddRow(*panel, test);
  // Added after the rows, so nothing can be confirmed before the tests have arrived.
  panel->AddMainButton("Confirm", "Confirm").SetClick([this, panel] { Confirm(panel).Detach(); });
}

Task<> DebugAbTestController::Confirm(Ref<DebugPanel> panel) {
  auto change = [this, player = Ref(panel->Service<DebugPlayerService>())] { return ChangeGroups(player); };
  (void)co_await Loading::ShowLoading(panel->Scene->GetApplication(), change, /*canCancel=*/true);
}

void DebugAbTestController::AddRow(DebugPanel& panel, const Wire::PlayerTesteAbGrupo& test) {
  constexpr const char* Groups[] = {"Inactive", "Grupo A", "Grupo B", "Grupo C"};
  auto letter = test.Nome.find_first_of("ABC");
  // Gives the index in `Groups`: "Grupo B" has its first such letter in "B", and 'B' - 'A' + 1 is
  // 2. A name without A, B or C counts as inactive, index 0.
  int current = letter == std::string::npos ? 0 : test.Nome[letter] - 'A' + 1;

  auto toggles = panel.AddChoice(test.Identificador, Groups, current);
  for (int group = 0; group < std::ssize(toggles); group++) {
    // rows_.size() is the index of the row that is appended below. A reference to the row wouldn't
    // do, because the vector moves its rows when it grows.
    toggles[group]->OnValueChanged.Subscribe(*this, [this, row = rows_.size(), group](bool on) {
      if (on) rows_[row].ChangedTo = group;
    });
  }
  rows_.push_back({.TestId = test.Identificador});
}

// If a row fails, the other rows are still changed. The first failure is returned.
Task<ServiceResponse<>> DebugAbTestController::ChangeGroups(Ref<DebugPlayerService> player) {
  auto outcome = Success();
  for (auto row : rows_) {
    // A test that nobody touched keeps its group, and no call is made for it.
    if (!row.ChangedTo) continue;
    auto response = co_await player->SetAbGroup(row.TestId, *row.ChangedTo);
    if (outcome.Ok()) outcome = response;
  }
  co_return outcome;
}

// Returns nothing unless the three fields form a real date. An empty field counts as 0 and is
// refused, and so is 29/2/2023, because that February has 28 days.
std::optional<DateTime> DateIn(const TextField& dayField, const TextField& monthField, const TextField& yearField) {
  int day = NumberIn(dayField).value_or(0);
  int month = NumberIn(monthField).value_or(0);
  int year = NumberIn(yearField).value_or(0);
  // Month and year are checked first, because DaysInMonth needs valid ones.
  if (year < 1 || year > 9999 || month < 1 || month > 12) return {};
  if (day < 1 || day > DateTime::DaysInMonth(year, month)) return {};
  return DateTime(year, month, day, TimeSpan(), DateTimeKind::Local);
}

std::string CreationDateLine(const Account::PlayerService& players) {
  return "Current creation date: " + players.Player().DateCreated.ToString("yyyy-MM-dd HH:mm");
}

Task<> ChangeCreationDate(Ref<DebugPanel> panel, Ref<TextController> current, std::optional<DateTime> date) {
  if (!date) co_return panel->Complain("There is no such date.");
  Ref players = panel->Service<Account::PlayerService>();
  auto response = co_await players->DebugOverrideCreatedDate(*date);
  // The dialog may be gone after the await, so the panel and the text are each checked before use.
  if (response.Fail() && panel) panel->Complain("The date stays.");
  // The line is built from the player's data and not from `date`, so after a failure it shows the
  // date that the player still has.
  if (current) current->SetText(CreationDateLine(*players));
}

void FillCreationDate(DebugPanel& panel) {
  auto& current = panel.AddText("CurrentCreationDate", CreationDateLine(panel.Service<Account::PlayerService>()));
  auto& day = panel.AddField("DayInput", "Day");
  auto& month = panel.AddField("MonthInput", "Month");
  auto& year = panel.AddField("YearInput", "Year");
  panel.AddMainButton("Change", "Change").SetClick([&] {
    ChangeCreationDate(panel, current, DateIn(day, month, year)).Detach();
  });
}

// Returns false if the developer gave up after a failure.
Task<bool> Grant(Ref<IApplication> application, Task<ServiceResponse<>> (DebugPlayerService::*grant)(int), int amount) {
  // Repeats the same call with the same amount until it succeeds or the developer declines. The
  // member pointer lets coins and XP share this loop.
  while (true) {
    auto response = co_await (application->GetService<DebugPlayerService>().*grant)(amount);
    if (response.Ok()) co_return true;
    if (!co_await Loading::AskToRetry(application, response, /*canCancel=*/true)) co_return false;
  }
}

// The button stays disabled during all retries and after a success.
Task<> Claim(Ref<DebugPanel> panel, Ref<ButtonController> button, int coins, int xp) {
  // Fetched before the first await, because the retries need the application even if the panel has
  // been closed meanwhile.
  Ref<IApplication> application = panel->Scene->GetApplication();
  button->SetInteractable(false);
  button->SetLabel("Coletando...");
  bool claimed = co_await Grant(application, &DebugPlayerService::GrantCoins, coins);
  // XP is granted only once the coins have been. If the developer gives up on the coins, no call
  // for XP is made.
  if (claimed) claimed = co_await Grant(application, &DebugPlayerService::GrantXp, xp);
  // The button is part of the panel, so this check also covers the use of the panel below.
  if (!button) co_return;

  button->SetLabel(claimed ? "Coletado!" : "Coletar");
  button->SetInteractable(!claimed);
  if (claimed) panel->AddText("Note", "Resete o jogo para atualizar a carteira de forma segura.");
}

void FillXpAndGold(DebugPanel& panel) {
  // A current level is required here: the dialog can't be filled without one.
  auto& level = panel.Service<Levels::PlayerLevelService>().CurrentPlayerLevel().value();
  auto xpLeft = std::to_string(level.XpLeftToLevelUp);
  auto& coins = panel.AddField("CoinPrize", "Coins");
  auto& xp = panel.AddField("ExpPrize", "XP");
  // Fills the XP field with exactly what the next level takes, and grants nothing yet. The text is
  // copied into the handler, because the local string ends with this function.
  panel.AddButton("SetXp", "XP to the next level: " + xpLeft, [&xp, xpLeft] { xp.SetText(xpLeft); });

  auto& claim = panel.AddMainButton("Claim", "Coletar");
  // A field without a number counts as 0, and the grant is still requested with that amount.
  claim.SetClick([&] { Claim(panel, claim, NumberIn(coins).value_or(0), NumberIn(xp).value_or(0)).Detach(); });
}

}

LegacyModalSceneData DebugAbTest() {
  // The controller is a component of the panel's node, so its rows last as long as the toggles
  // that refer to them.
  return Panel("DebugAbTest", "A/B groups",
               [](DebugPanel& panel) { panel.Owner().Add<DebugAbTestController>().Load(panel).Detach(); });
}

LegacyModalSceneData DebugFeatureLevels() {
  return Panel("DebugFeatureLevels", "Feature levels", [](DebugPanel& panel) {
    auto& global = panel.Service<Config::ConfigService>().Config().Global;
    panel.AddText("Social", fmt::format("Unlock Social: {}", global.ModalSocial.LevelToShow));
    panel.AddText("HardMode", fmt::format("Unlock HardMode: {}", global.HardMode.LevelToUnlock));
  });
}

LegacyModalSceneData DebugPlayerCreationDate() {
  return Panel("DebugPlayerCreationDate", "Creation date", FillCreationDate);
}

LegacyModalSceneData DebugXpAndGoldModal() { return Panel("DebugXpAndGoldModal", "Coins and XP", FillXpAndGold); }

}
