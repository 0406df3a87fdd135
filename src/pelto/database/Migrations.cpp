/*
 * Holds the steps that change stored documents from one layout to the next, as a table that the
 * database runs in order of version. The steps work on raw JSON and not on the classes, so they
 * don't depend on how the classes look now. Many just empty stores; the others rename, add or move
 * members, or sort puzzles into other stores. Several look for the new member first and leave the
 * document alone if it is there, since a step may run again after a crash.
 */
#include "pelto/database/Migrations.h"

#include "platform/time/DateTime.h"

namespace Pelto {

namespace {

// Applies to each puzzle store on its own, not to all puzzles together.
constexpr std::size_t OngoingPuzzlesLimit = 5;

// These names lack the prefix that Store adds. They name files on devices, so they must not follow
// a later renaming of a class.
constexpr std::string_view Crossword = "CrosswordPuzzle.CrosswordPuzzle";
constexpr std::string_view MiniCrossword = "CrosswordPuzzle.CrosswordPuzzleMini";
constexpr std::string_view Cryptogram = "CryptogramPuzzle.CryptogramPuzzle";
constexpr std::string_view Permuto = "Permuto.PermutoPuzzle";
constexpr std::string_view Rungle = "RunglePuzzle.RunglePuzzle";
constexpr std::string_view Connected = "Connected.ConnectedPuzzle";
constexpr std::string_view Hashtag = "Hashtag.HashtagPuzzle";
constexpr std::string_view SecretWord = "SecretWord.SecretWordPuzzle";
constexpr std::string_view Tangle = "Tangle.TanglePuzzle";
constexpr std::string_view Sudoku = "Sudoku.SudokuPuzzle";
constexpr std::string_view Search = "Search.SearchPuzzle";
constexpr std::string_view Password = "Password.PasswordPuzzle";
constexpr std::string_view Events = "Tav.Pelto.Analytics.Domain.AnalyticsEvent";

Collection Store(const Database& database, std::string_view name) {
  // "Sudoku.SudokuPuzzle" becomes "Tav.Mirel.Domain.Sudoku.SudokuPuzzle", while a name that starts
  // with "Tav." is used as it is.
  return database.GetCollection(name.starts_with("Tav.") ? std::string(name)
                                                         : fmt::format("Tav.Mirel.Domain.{}", name));
}

// Empties stores whose documents the server sends again.
auto Empty(std::vector<std::string_view> stores) {
  // The list is copied into the function, which runs long after this call. The views in it must
  // point to texts that last, such as literals.
  return [stores](const Database& database) {
    for (auto store : stores) Store(database, store).Clear();
  };
}

// Changes the first document of a store, if there is one. `change` returns false when nothing
// needs to be written. It must leave the "Id" alone, because the document replaces its old form
// through it.
void ChangeFirst(const Database& database, std::string_view name, bool (*change)(Json&)) {
  auto store = Store(database, name);
  auto document = store.FirstOrDefault();
  if (document && change(*document)) store.UpdateInsertAndRemoveDocuments({*document});
}

// Moves the members to the end, or adds them if the document lacks them.
void Append(Json& document, const Json& members) {
  for (const auto& [name, value] : members.items()) {
    // Assigning to a member that exists would leave it at its old place.
    document.erase(name);
    document[name] = value;
  }
}

void Migrate02(const Database& database) {
  ChangeFirst(database, "Config.Config", [](Json& config) {
    auto& puzzle = config.at("Puzzle");
    // Both new names are there, so the document is already in the new layout. The old names are
    // read with at() below, which throws if they are missing.
    if (puzzle.contains("PuzzleBufferSize") && puzzle.contains("PuzzleBufferThreshold")) return false;
    int size = puzzle.at("SubscriberPuzzleBuffer"), threshold = puzzle.at("SubscriberPuzzleThreshold");
    puzzle.erase("SubscriberPuzzleBuffer");
    puzzle.erase("SubscriberPuzzleThreshold");
    Append(puzzle, {{"PuzzleBufferSize", size}, {"PuzzleBufferThreshold", threshold}});
    return true;
  });
  ChangeFirst(database, "Statistics.PlayerStatistics", [](Json& statistics) {
    int old = statistics.at("TutorialProgress");
    // Only 10, 20 and so on up to 90 are known steps: 30 becomes 300, while 35 or 100 becomes 0.
    bool known = old > 0 && old < 100 && old % 10 == 0;
    Append(statistics, {{"TutorialProgress", known ? old * 10 : 0}});
    return true;
  });
}

void Migrate03(const Database& database) { Store(database, Events).DropDamagedLines(); }

void Migrate04(const Database& database) {
  auto store = Store(database, "Settings");
  if (auto settings = store.FirstOrDefault()) {
    // Must be read before "Id" is overwritten below, or the old document could no longer be named
    // for removal.
    auto oldId = Collection::IdOf(*settings);
    settings->erase("FinishedFirstOnboarding");
    settings->erase("TimerOn");
    Append(*settings, {{"Id", Guid().ToString()}});
    // The document gets a new "Id", so the one under the old "Id" has to go in the same change. If
    // the old one was empty, the saved document simply replaces it and nothing may be removed.
    store.UpdateInsertAndRemoveDocuments({*settings}, oldId.IsEmpty() ? std::vector<Guid>() : std::vector{oldId});
  }
  Empty({"Consent", "Notifications.MirelNotificationTemplate", "Notifications.MirelScheduledNotification",
         "Config.Config", Crossword, "CrosswordPuzzle.Data.CrosswordPuzzleData", "CrosswordPuzzle.PuzzlesBatch",
         "Ads.GlobalPlayerAds"})(database);
}

void Migrate09(const Database& database) {
  auto reviews = Store(database, "ReviewInfo");
  auto review = reviews.FirstOrDefault();
  // Such a document is too old to convert. Once the store is empty, the change below finds
  // nothing, so its at("RateUsShown") can't fail on it.
  if (review && !review->contains("RateUsShown")) reviews.Clear();
  ChangeFirst(database, "ReviewInfo", [](Json& info) {
    // A second run would otherwise copy the reset "RateUsShown" into "OldUser" and lose the
    // answer.
    if (info.contains("OldUser")) return false;
    bool shown = info.at("RateUsShown");
    // A player with "RateUsShown" true gets "OldUser" true, and "RateUsShown" starts again at
    // false.
    Append(info, {{"OldUser", shown}, {"RateUsShown", false}, {"PuzzlesPlayed", 0}, {"RateUsRequestedOnce", false}});
    return true;
  });
  ChangeFirst(database, "Settings", [](Json& settings) {
    if (settings.contains("ColorInitialized")) return false;
    Append(settings, {{"ColorInitialized", false}, {"DarkModeOn", false}, {"HighContrastOn", false}});
    return true;
  });
}

void Migrate10(const Database& database) {
  ChangeFirst(database, "Settings", [](Json& settings) {
    // Keeps a repeated run from resetting the two display settings again.
    if (settings.contains("ColorManuallyChanged")) return false;
    settings.erase("ColorInitialized");
    Append(settings, {{"ColorManuallyChanged", false}, {"DarkModeOn", false}, {"HighContrastOn", false}});
    return true;
  });
}

void Migrate11(const Database& database) {
  ChangeFirst(database, "Flame.PlayerFlameDomain", [](Json& flame) {
    if (flame.contains("LatestStreak")) return false;
    flame["LatestStreak"] = -1;
    return true;
  });
}

// The mini crosswords are saved in their new store before they are removed from the old one, so that none is lost.
void MoveMiniCrosswords(const Database& database) {
  auto store = Store(database, Crossword);
  std::vector<Json> traditional, mini;
  std::vector<Guid> moved;
  for (auto& puzzle : store.ToList()) {
    // A puzzle without the member counts as traditional. That also holds for puzzles that an
    // earlier run has already converted.
    bool isMini = puzzle.value("IsMini", false);
    puzzle.erase("IsMini");
    // The Id must be taken here, because the next line moves the puzzle away.
    if (isMini) moved.push_back(Collection::IdOf(puzzle));
    (isMini ? mini : traditional).push_back(std::move(puzzle));
  }
  if (!mini.empty()) Store(database, MiniCrossword).UpdateInsertAndRemoveDocuments(mini);
  // With 7 puzzles, 2 of them mini, this saves the 5 others without "IsMini" and removes the 2 in
  // one change. After a crash before this line, the next run saves the same 2 again under their
  // old Ids, so they aren't doubled.
  if (!mini.empty() || !traditional.empty()) store.UpdateInsertAndRemoveDocuments(traditional, moved);
}

void KeepLatestPuzzles(const Database& database, std::string_view name) {
  auto store = Store(database, name);
  std::multimap<DateTime, Json> byDate;  // puzzles of the same date keep their order
  for (auto& puzzle : store.ToList()) {
    // Each puzzle must have a "Date" that can be parsed, or the step throws before this store is
    // changed. The date also becomes the first "LastTimeOpened".
    auto date = puzzle.at("Date").get<std::string>();
    Append(puzzle, {{"LastTimeOpened", date}});
    byDate.emplace(DateTime::Parse(date).value(), std::move(puzzle));
  }
  if (byDate.empty()) return;

  std::vector<Json> latest;
  std::vector<Guid> oldest;
  // The map runs from the oldest date to the newest, and `left` counts the puzzles from the
  // present one to the end. With 7 puzzles it is 7 and 6 for the first two, which are removed, and
  // 5 to 1 for those that stay.
  for (auto left = byDate.size(); auto& [date, puzzle] : byDate) {
    if (left-- > OngoingPuzzlesLimit)
      oldest.push_back(Collection::IdOf(puzzle));
    else
      latest.push_back(std::move(puzzle));
  }
  store.UpdateInsertAndRemoveDocuments(latest, oldest);
}

void Migrate26(const Database& database) {
  // Must come first, so that mini and traditional crosswords are each counted against their own
  // limit.
  MoveMiniCrosswords(database);
  for (auto name : {Crossword, MiniCrossword, Cryptogram, Permuto, Rungle, Connected, Hashtag, SecretWord, Tangle,
                    Sudoku, Search, Password})
    KeepLatestPuzzles(database, name);
}

void Migrate34(const Database& database) {
  Empty({Crossword, MiniCrossword, Permuto, Connected, Password, Hashtag, Tangle, Rungle,
         "ConversionSchema.ConversionDomain"})(database);

  auto store = Store(database, Events);
  auto events = store.ToList();
  for (auto& event : events) {
    // Events without parameters, or converted by an earlier run, stay as they are.
    if (!event.contains("Parameters")) continue;
    Json parameters = Json::object();
    // A list such as [{"Name": "level", "Value": 3}] becomes {"level": 3}. If a name occurs twice,
    // the last value wins.
    for (auto& parameter : event["Parameters"]) parameters[std::string(parameter.at("Name"))] = parameter.at("Value");
    event.erase("Parameters");
    Append(event, {{"_parameters", parameters}});
  }
  if (!events.empty()) store.UpdateInsertAndRemoveDocuments(events);
}

}

std::span<const DatabaseMigration> AllMigrations() {
  // Versions must go on without a gap, which is why step 8 is listed though it empties nothing.
  // The table is static because the returned span only points to it.
  static const DatabaseMigration all[] = {
      {2, Migrate02},
      {3, Migrate03},
      {4, Migrate04},
      {5, Empty({"PasswordDictionary", Events})},
      {6, Empty({"Tav.Pelto.Plugins.Notification.Domain.NotificationBuilder", Crossword})},
      {7, Empty({"CalendarTutorialInfo", Sudoku, Search, Password, Crossword, Hashtag})},
      {8, Empty({})},
      {9, Migrate09},
      {10, Migrate10},
      {11, Migrate11},
      {12, Empty({Hashtag, Sudoku, "Sudoku.TanglePuzzle"})},
      {13, Empty({Permuto})},
      {14, Empty({Permuto, Hashtag, Sudoku, Tangle, Crossword, Search, Password})},
      {15, Empty({Hashtag, Sudoku})},
      {16, Empty({"Login.SocialLoginUserSpecs"})},
      {17, Empty({Password})},
      {18, Empty({Password, Tangle, Permuto, "WordDictionary"})},
      {19, Empty({Tangle})},
      {20, Empty({Crossword})},
      {21, Empty({Crossword, Tangle, Password, Hashtag, Sudoku, Permuto, Search, Connected})},
      {22, Empty({"WordDictionary"})},
      {23, Empty({"ConversionSchema.ConversionDomain"})},
      {24, Empty({"FacebookGroupModalInfo", "ReviewInfo"})},
      {25, Empty({Crossword})},
      {26, Migrate26},
      {27, Empty({"WordDictionary"})},
      {28, Empty({"SessionInfo"})},
      {29, Empty({Rungle})},
      {30, Empty({"Stickers.StickersVisualizadosList"})},
      {31, Empty({Crossword, MiniCrossword, Tangle, Password, Hashtag, Sudoku, Permuto, Search, Connected, Rungle,
                  Cryptogram, "Consensus.ConsensusPuzzle", SecretWord, "SecretWord.SecretWordCategory"})},
      {32, Empty({"FavoriteGames.FavoriteGamesInfo"})},
      {33, Empty({"SeasonalMissions.AchievementVistoList"})},
      {34, Migrate34},
  };
  return all;
}

}
