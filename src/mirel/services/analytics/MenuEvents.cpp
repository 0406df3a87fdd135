/*
 * Reports what players do on the home screen, in the shop, the calendar, the settings and some
 * dialogs. Each public method sends one event with the method's own name, so a rename has to keep
 * the text as it is. Values are turned into texts by the EventWords functions, by MemberName or by
 * Switched before they reach Track. Nothing here changes a setting or the player's data.
 */
#include "mirel/services/analytics/EventWords.h"
#include "mirel/services/analytics/MirelAnalyticsService.h"
#include "mirel/services/values/MemberName.h"
#include "pelto/analytics/AnalyticsEvent.h"
#include "wire/Content.h"

namespace Mirel::Analytics {

namespace {

// Used for the dark mode and high contrast events; reports see these Portuguese words and not true
// or false.
std::string_view Switched(bool on) { return on ? "ativou" : "desativou"; }

}

void MirelAnalyticsService::tab_home(TabPageIdentifier origin) {
  Track("tab_home", {{"origin_tab", MemberName(origin)}});
}

void MirelAnalyticsService::shop_open(TabPageIdentifier origin) {
  Track("shop_open", {{"origin_tab", MemberName(origin)}});
}

void MirelAnalyticsService::shop_try_again_click() { Track("shop_try_again_click"); }

void MirelAnalyticsService::card_home_click(PuzzleType game, DateTime day) {
  // Only the type is known here, not the puzzle, so a hard sudoku is plain "sudoku" without a
  // suffix.
  Track("card_home_click", {{"game_mode", GetPuzzleTypeName(game)}, {"puzzle_date", ToEventDate(day)}});
}

void MirelAnalyticsService::card_back_home() { Track("card_back_home"); }

void MirelAnalyticsService::daily_puzzle_click(PuzzleType game, DateTime day) {
  // Carries the same parameters as card_home_click, so only the event's name tells the two apart.
  Track("daily_puzzle_click", {{"game_mode", GetPuzzleTypeName(game)}, {"puzzle_date", ToEventDate(day)}});
}

void MirelAnalyticsService::calendar_open() { Track("calendar_open"); }

void MirelAnalyticsService::calendar_day_click(DateTime day, int puzzlesForStar) {
  Track("calendar_day_click", {{"puzzle_date", ToEventDate(day)}, {"value_dailystar", puzzlesForStar}});
}

void MirelAnalyticsService::onboarding_started(OnboardingType type, Text originScreen) {
  // ToEventName throws for a type without a word, and then no event is sent. Give a new type its
  // word before it is used here.
  Track("onboarding_started", {{"onboarding_name", ToEventName(type)}, {"origin_screen", originScreen}});
}

void MirelAnalyticsService::onboarding_completed(OnboardingType type, Text originScreen) {
  // The names of the parameters match those of onboarding_started, so that a start and its end can
  // be compared.
  Track("onboarding_completed", {{"onboarding_name", ToEventName(type)}, {"origin_screen", originScreen}});
}

void MirelAnalyticsService::settings_open(OriginScreen origin, const BasePuzzle* puzzle) {
  // `puzzle` may be null. The game mode then has no value at all, which differs from the empty
  // text of an unknown game. With a puzzle the suffix is included, as in "sudoku_hard".
  auto gameMode = puzzle ? std::optional(GetGameMode(*puzzle)) : std::nullopt;
  Track("settings_open", {{"origin_screen", MemberName(origin)}, {"game_mode", gameMode}});
}

void MirelAnalyticsService::settings_dark_mode(bool on) {
  Track("settings_dark_mode", {{"toggle_dark_mode", Switched(on)}});
}

void MirelAnalyticsService::settings_high_contrast(bool on) {
  Track("settings_high_contrast", {{"toggle_high_contrast", Switched(on)}});
}

void MirelAnalyticsService::rotating_header_settings(bool on) {
  // Sends the bool itself under "toggle_push", unlike the two switches above, which send a word.
  Track("rotating_header_settings", {{"toggle_push", on}});
}

void MirelAnalyticsService::settings_change_country(Text name) {
  Track("settings_change_country", {{"country", name}});
}

void MirelAnalyticsService::settings_change_language(Text name) {
  Track("settings_change_language", {{"language", name}});
}

// Sound effects have one event for on and another for off, where dark mode has a single event with
// a parameter.
void MirelAnalyticsService::settings_sound_effects_on() { Track("settings_sound_effects_on"); }
void MirelAnalyticsService::settings_sound_effects_off() { Track("settings_sound_effects_off"); }
void MirelAnalyticsService::settings_push_notification() { Track("settings_push_notification"); }
void MirelAnalyticsService::settings_open_country() { Track("settings_open_country"); }
// The spelling is part of the event's name; correcting the text would split the counts in two.
void MirelAnalyticsService::settings_open_languague() { Track("settings_open_languague"); }
void MirelAnalyticsService::settings_faq_click() { Track("settings_faq_click"); }
// Erasing data has three events: this one, then one for confirming or one for cancelling.
void MirelAnalyticsService::settings_erase_data() { Track("settings_erase_data"); }
void MirelAnalyticsService::settings_confirm_erase_data() { Track("settings_confirm_erase_data"); }
void MirelAnalyticsService::settings_cancel_erase_data() { Track("settings_cancel_erase_data"); }
void MirelAnalyticsService::contact_us() { Track("contact_us"); }

void MirelAnalyticsService::view_privacy_policy(DocumentsWebViewOrigin origin) {
  Track("view_privacy_policy", {{"origin", MemberName(origin)}});
}

void MirelAnalyticsService::view_terms(DocumentsWebViewOrigin origin) {
  Track("view_terms", {{"origin", MemberName(origin)}});
}

void MirelAnalyticsService::whatsnew_button_clicked() { Track("whatsnew_button_clicked"); }

void MirelAnalyticsService::whatsnew_card_clicked(Text cardName, Wire::NewsTag tag, Text identifier) {
  // The category is the text that MemberName gives for the tag, so it follows the enum and not a
  // list of words in EventWords.
  Track("whatsnew_card_clicked",
        {{"whatsnew_card_name", cardName}, {"whatsnew_card_category", MemberName(tag)}, {"identifier", identifier}});
}

void MirelAnalyticsService::modal_rate_us_appeared(Text answer) {
  // The event also carries an answer, although its name speaks only of the dialog appearing.
  Track("modal_rate_us_appeared", {{"feedback_rate_us", answer}});
}

void MirelAnalyticsService::inapp_review_sent(int level) { Track("inapp_review_sent", {{"progress_level", level}}); }

void MirelAnalyticsService::modal_progress_appeared() { Track("modal_progress_appeared"); }

}
