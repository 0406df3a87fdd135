/*
 * Turns failures to save into texts for the player. Failed calls go through DiskFailure, and
 * errors of the SavingService through TextFor and TellThatSavingFailed, so both end in a
 * SavingText that TextOf looks up.
 */
#include "mirel/widgets/alerts/SavingAlert.h"

#include "mirel/services/locale/TextService.h"
#include "mirel/services/session/SavingService.h"
#include "mirel/widgets/alerts/ErrorAlert.h"
#include "pelto/alert/AlertManager.h"
#include "pelto/text/TextKeys.h"

namespace Mirel::Alerts {

namespace {

void Close(Ref<BaseAlertController> alert) { alert->HideAndDestroy().Detach(); }

}

// Covers only the two disk statuses. WrongFolder is left to the caller, since its text also needs
// the response's message.
std::optional<SavingText> DiskFailure(const ServiceResponse<>& response) {
  if (response.Status == ApiResponseStatus::DiskFull) return SavingText::DiskFull;
  if (response.Status == ApiResponseStatus::DiskClosed) return SavingText::FolderClosed;
  return {};
}

SavingText TextFor(std::error_code why) {
  // std::errc has no constant for an exceeded quota, so EDQUOT is compared by its number.
  bool isFull = why == std::errc::no_space_on_device || why == std::errc::file_too_large || why.value() == EDQUOT;
  // Every other error, such as a missing permission, is told as a closed folder.
  return isFull ? SavingText::DiskFull : SavingText::FolderClosed;
}

void TellThatSavingFailed(IApplication& application, std::error_code why) {
  TellThatSavingFailed(application, TextFor(why));
}

void TellThatSavingFailed(IApplication& application, SavingText why) {
  auto& texts = application.GetService<Locale::TextService>();
  auto onBack = [](BaseAlertController& alert) { Close(alert); };
  auto& alert = application.GetManager<AlertManager>().Create<ErrorAlert>(onBack);
  alert.Setup({.Type = ErrorModalType::Storage,
               .Title = TextOf(texts, SavingText::Title),
               .Description = TextOf(texts, why),
               .PrimaryButtonText = Words(TextKey::ok_label),
               .PrimaryAction = [alert = Ref<BaseAlertController>(alert)] { Close(alert); }});
}

std::string TextOf(const Locale::TextService& texts, SavingText text) {
  // The enum's value is the index, so DiskFull reads entry 1. A list with too few entries makes
  // at() throw.
  return texts.GetList(ListTextKey::saving).at(std::size_t(text));
}

void TellWhenSavingFails(IApplication& application) {
  // The handler keeps a reference to `application`, which must therefore outlive the subscription.
  application.GetService<SavingService>().OnFailed.Subscribe(
      [&application](std::error_code why) { TellThatSavingFailed(application, why); });
}

}
