/*
 * Supplies the data and actions for the language and country dialogs and for the prompt that
 * precedes a language change. Each selection calls `Init` first, then detaches a task that fetches
 * the items behind a loading indicator and hands them to `Offer`. A chosen country is applied at
 * once, whereas a chosen language only opens the prompt, and `ChangeLanguage` runs when the player
 * confirms there.
 */
#include "mirel/screens/settings/LocaleDialogs.h"

#include "mirel/screens/settings/ItemSelectionModalController.h"
#include "mirel/services/analytics/MirelAnalyticsService.h"
#include "mirel/services/locale/LocaleService.h"
#include "mirel/services/locale/TextService.h"
#include "mirel/widgets/loading/ShowLoading.h"
#include "pelto/text/TextKeys.h"
#include "platform/log/Log.h"

namespace Mirel::Settings {

using Analytics::MirelAnalyticsService;
using Dialogs::BasicModalController;
using Locale::Country;
using Locale::Language;
using Locale::LocaleService;

namespace {

template <class Item>
void Offer(ItemSelectionModalController& dialog, std::vector<Item> items, const Item& current, auto onSelect) {
  std::vector<std::string> names;
  for (auto& item : items) names.push_back(item.Name);
  // If no item has the current code, `find` returns the end, so three items give the index 3.
  // `Populate` treats that as invalid and selects the first row.
  int currentIndex = int(std::ranges::find(items, current.Code, &Item::Code) - items.begin());
  // The callback keeps its own copy of the items, because `items` is gone by the time the player
  // confirms. Names and items share one order, so the row's index fits both.
  dialog.Populate(names, currentIndex, [items, onSelect](int index) { onSelect(items[index]); });
}

Task<> OfferLanguages(Ref<ItemSelectionModalController> dialog) {
  auto scene = dialog->Scene;
  auto& locales = scene->GetService<LocaleService>();
  auto answer = co_await Loading::ShowLoading(scene->GetApplication(), [&] { return locales.GetLanguages(); });
  // The player may have closed the dialog during the wait, so it has to be checked before it's
  // used again.
  if (!dialog) co_return;

  auto& languages = answer.Data;
  // The names are compared by the rules of the current culture. A plain comparison of bytes would
  // put a name that starts with "É" after one that starts with "Z".
  std::ranges::sort(languages, locales.GetCultureInfo().Before(), &Language::Name);
  Offer(*dialog, languages, locales.Locale().Language, [scene](const Language& language) {
    Log::Info("Selected Language {}", language.Name);
    scene->LegacyPushOverlay(LanguageChangePrompt(language));
  });
}

Task<> OfferCountries(Ref<ItemSelectionModalController> dialog, Action onChange) {
  auto scene = dialog->Scene;
  auto& locales = scene->GetService<LocaleService>();
  auto fetch = [&] { return locales.GetCountries(); };
  auto answer = co_await Loading::ShowLoading(scene->GetApplication(), fetch, /*canCancel=*/true);
  if (!dialog) co_return;
  // Without countries there is nothing to choose from, so a failed answer closes the dialog.
  if (answer.Fail()) co_return dialog->Close();

  // Moves the default entry to the front and keeps the others in order: A, B, C with C as the
  // default becomes C, A, B. The renaming below relies on this, as it changes whatever comes
  // first.
  std::ranges::stable_partition(answer.Data, &Country::Default);
  answer.Data.front().Name = Words(TextKey::undefined);
  Offer(*dialog, answer.Data, locales.Locale().Country.value(), [scene, &locales, onChange](const Country& country) {
    scene->GetService<MirelAnalyticsService>().settings_change_country(country.Name);
    locales.ChangeCountry(country);
    auto& texts = scene->GetService<Locale::TextService>();
    // The regional spelling is loaded only once the strings are there. If they fail to load, the
    // country stays changed and the dialog still closes.
    if (texts.LoadStrings().Ok()) texts.LoadRegionalSpelling();
    // `onChange` isn't called here but travels with the result of the closing scene.
    scene->CloseScene(LegacyModalSceneDataResult(onChange));
  });
}

void ChangeLanguage(Dialogs::LegacyModalScene& prompt, const Language& language) {
  auto& locales = prompt.GetService<LocaleService>();
  // The codes decide, not the names, which may be worded differently for the same language.
  if (language.Code == locales.Locale().Language.Code)
    return prompt.CloseScene(LegacyModalSceneDataResult(/*shouldPopScene=*/true));

  // Reported before the change, since the game starts again after it.
  prompt.GetService<MirelAnalyticsService>().settings_change_language(language.Name);
  locales.ChangeLanguage(language);
}

}

LegacyModalSceneData LanguageSelection() {
  auto setUp = [](ItemSelectionModalController& dialog) {
    auto& analytics = dialog.Scene->GetService<MirelAnalyticsService>();
    dialog.Init(TextKey::language_selection_title, TextKey::language_selection_proceed_button,
                [&analytics] { analytics.settings_open_languague(); });
    OfferLanguages(dialog).Detach();
  };
  return {"LanguageSelection", ItemSelectionModalTemplate, setUp};
}

LegacyModalSceneData CountrySelection(Action onChange) {
  auto setUp = [onChange](ItemSelectionModalController& dialog) {
    auto& analytics = dialog.Scene->GetService<MirelAnalyticsService>();
    dialog.Init(TextKey::country_selection_title, TextKey::country_selection_proceed_button,
                [&analytics] { analytics.settings_open_country(); });
    OfferCountries(dialog, onChange).Detach();
  };
  return {"CountrySelection", ItemSelectionModalTemplate, setUp};
}

BasicModalController::Content LanguageChangePromptContent() {
  return {.Icon = "language",
          .Title = TextKey::language_selection_title,
          .Message = TextKey::language_prompt_message,
          .Warning = TextKey::language_prompt_warning,
          .Ok = {TextKey::language_prompt_proceed_button},
          .Cancel = {TextKey::cancel_label}};
}

LegacyModalSceneData LanguageChangePrompt(Language language) {
  // Both lambdas hold the language by value, because the click comes long after this function has
  // returned.
  auto setUp = [language](BasicModalController& dialog) {
    auto content = LanguageChangePromptContent();
    content.Ok.OnClick = [&dialog, language] { ChangeLanguage(*dialog.Scene, language); };
    dialog.Init(std::move(content));
  };
  return {"LanguageChangePrompt", Dialogs::BasicModalTemplate, setUp};
}

}
