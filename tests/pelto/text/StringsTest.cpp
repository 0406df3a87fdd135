/*
 * Holds the string files against the texts the game knows. Read turns a file into a map,
 * NamesOfAllTexts gives the names that belong there, and ArgumentsOf says how many arguments the
 * game passes for each. One test looks for blank or absent texts in nine languages, one for the
 * files that the regional map points to, and one fills the texts of all files with as many
 * arguments as the game would give.
 */
#include "pelto/json/NodraConverter.h"
#include "pelto/text/TextKey.h"
#include "pelto/text/TextKeys.h"
#include "platform/text/Format.h"
#include "platform/text/Text.h"

namespace Pelto {

using Strings = std::map<std::string, std::string>;

static const std::filesystem::path Folder = ASSETS "/pelto/strings";

// Reports a file that can't be parsed and gives an empty map for it, so the calling test goes on
// with the other files.
static Strings Read(const std::filesystem::path& file) {
  std::ostringstream text;
  text << std::ifstream(file).rdbuf();
  auto strings = NodraConverter().ToObject<Strings>(text.str());
  EXPECT_TRUE(strings) << file << ": " << strings.error().ToString();
  return strings.value_or(Strings());
}

// The lists of texts, by their names in the files.
static const std::map<std::string, int> Lists{{"saving", 4}};

// Adds the numbered entries of the lists to the names of the keys: saving with a length of 4 gives
// saving-list-1 to saving-list-4.
static std::set<std::string> NamesOfAllTexts() {
  std::set<std::string> names;
  for (auto key : AllTextKeys()) names.insert(StoredNameOf(key));
  for (auto& [list, length] : Lists)
    for (int i = 1; i <= length; i++) names.insert(fmt::format("{}-list-{}", list, i));
  return names;
}

// What the game puts into a text: the number of its arguments. A text that isn't here gets none.
static int ArgumentsOf(const std::string& name) {
  // An entry of a list is compared by its name, since the table below holds only keys.
  if (name == "saving-list-4") return 1;
  using enum TextKey;
  // clang-format off
  static const std::map<int, std::vector<TextKey>> texts{
    {1, {minutes_abbreviation, hour_abbreviation, second_abbreviation, day_abbreviation, day_singular_abbreviation,
         day_plural_abbreviation, network_error_code_format, month_name_1, month_name_2, month_name_3, month_name_4,
         month_name_5, month_name_6, month_name_7, month_name_8, month_name_9, month_name_10, month_name_11,
         month_name_12, daily_statistics, share_flame, share_invite_friends_title, share_invite_friends_text,
         share_sheet_open_already,
         share_badge_earned_text, share_tangle_solved_text, share_crossword_cifra_text, share_search_today_topic,
         header_streak, puzzle_complete_seconds_abbreviation, puzzle_complete_tangle_best_path_found,
         shop_coins_title, shop_free_coins_toast, cifra_across_identifier,
         cifra_down_identifier, powerup_letter_bomb_label, hashtag_swap_remaining, hashtag_more_moves_body,
         rungle_more_moves_body, password_more_moves_body, tangle_steps_best_track, sudoku_more_mistakes_body,
         flame_update_modal_days, flame_recover_modal,
         coins_double_earn_modal_title, coins_double_earn_modal_description, coins_earn_modal_description_level_up,
         coins_earn_modal_value, confirm_power_up, level_header, level_modal_body,
         stickers_collection_collected, profile_badges_amount, friends_card_invite_friends_text,
         xp_overlay_puzzle_complete, seasonal_achievement_seconds_duration, seasonal_achievement_modal_title,
         seasonal_achievement_modal_special_title, xp_shorter_path, connected_group_gameplay,
         modal_play_game_mode_hard_tag_level, modal_play_game_mode_xp_tag, toast_hard_mode_password_5,
         bonus_permuto_modal_text, bonus_permuto_modal_coins, claim_all_button, modal_give_up_text_morethantwo,
         hard_mode_button_locked_tooltip, social_feed_new_block_modal_text_1, consensus_feedback_repeated_wrong_word,
         consensus_feedback_repeated_right_word, switch_account_created_on, erase_data_files_stay,
         settings_sign_in_title_progress_saved, switch_account_saved_description, switch_account_saved_description_kept,
         playtest_help_us_modal_description,
         playtest_reward_modal_description}},
    {2, {time_format, sudoku_mistakes, connected_mistakes, secretword_attempts_text, rungle_mistake_mode_mistakes,
         rungle_mistake_mode_question, flame_status_level, level_xp_Needed, level_xp_needed_new,
         seasonal_achievement_days_duration, seasonal_achievement_hours_duration,
         seasonal_achievement_minutes_duration, toast_hard_mode_password_1, toast_hard_mode_password_2,
         toast_hard_mode_password_3, toast_hard_mode_password_4, bonus_permuto_puzzle_complete_gold_singular,
         bonus_permuto_puzzle_complete_gold_plural, bonus_permuto_puzzle_complete_xp_singular,
         bonus_permuto_puzzle_complete_xp_plural, playtest_puzzle_complete_modal_description,
         playtest_feedback_modal_description_title}},
    {3, {bonus_permuto_puzzle_complete_xp_gold_singular, bonus_permuto_puzzle_complete_xp_gold_plural}},
  };
  // clang-format on
  for (auto& [arguments, keys] : texts)
    if (std::ranges::count(keys, name, StoredNameOf)) return arguments;
  // ExpectFilled wants such a text back unchanged, so a key that newly takes arguments has to be
  // added to the table.
  return 0;
}

// Fills the text with words that are easy to find again and checks that each one appears. With two
// arguments "{0} of {1}" becomes "(first) of (second)"; a text without {1} fails because
// "(second)" is missing.
static void ExpectFilled(const std::string& name, const std::string& text) {
  const std::vector<std::string> markers{"(first)", "(second)", "(third)"};
  // The number must not be greater than that of the markers, so a row for four arguments in
  // ArgumentsOf needs a fourth marker.
  auto passed = std::span(markers).first(ArgumentsOf(name));
  try {
    auto filled = FormatText(text, std::vector<FormatArgument>(passed.begin(), passed.end()));
    for (auto& marker : passed) EXPECT_TRUE(filled.contains(marker)) << name << " leaves out an argument: " << text;
    if (passed.empty()) EXPECT_EQ(filled, text) << name;
  } catch (const FormatError& error) { ADD_FAILURE() << name << ": " << error.what(); }
}

TEST(Strings, EveryLanguageHasEveryText) {
  for (auto language : {"en", "pt", "de", "es", "it", "fr", "nl", "ru", "tr"}) {
    auto strings = Read(Folder / fmt::format("strings_{}.json", language));
    std::vector<std::string> missing;
    // The [] adds an empty entry for a name that isn't in the file, so absent and blank texts end
    // up in the same list.
    for (auto& name : NamesOfAllTexts())
      if (IsBlank(strings[name])) missing.push_back(name);
    EXPECT_EQ(missing, std::vector<std::string>()) << language;
  }
}

TEST(Strings, EveryRegionalSpellingHasItsFile) {
  std::ifstream map(Folder / "regional_spelling_map.json");
  // Each country maps languages to variants, and the inner loop takes only the variants, such as
  // en-GB from {"en": "en-GB"}.
  for (auto& country : Json::parse(map))
    for (std::string variant : country) EXPECT_FALSE(Read(Folder / fmt::format("strings_{}.json", variant)).empty());
}

TEST(Strings, EveryLanguageFitsTheGame) {
  auto known = NamesOfAllTexts();
  for (auto& file : std::filesystem::directory_iterator(Folder)) {
    // The folder also holds the regional map, which is no list of texts.
    if (!file.path().filename().string().starts_with("strings_")) continue;
    SCOPED_TRACE(file.path().filename());
    for (auto& [name, text] : Read(file)) {
      // Regional files come through here too. They may leave texts out, but may not bring names of
      // their own.
      EXPECT_TRUE(known.contains(name)) << name << " is no text of the game";
      ExpectFilled(name, text);
    }
  }
}

}
