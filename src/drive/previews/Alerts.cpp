/*
 * Shows the error alert in five variants, one for each preview name registered at the end.
 * `AddSample` does the work: it picks the texts by alert type, lays a backdrop, then puts the
 * alert on its own canvas above it. The action behind the button does nothing, so pressing it in a
 * preview has no further effect.
 */
#include "drive/previews/Previews.h"
#include "mirel/widgets/alerts/ErrorAlertView.h"
#include "pelto/text/TextKeys.h"
#include "platform/scene/Canvas.h"

namespace Drive {

namespace {

using namespace Alerts;

void AddSample(Builder& page, ErrorModalType type, bool canBeClosed = false) {
  // The numeric value of `type` is the row index, so the rows must keep the order of
  // `ErrorModalType`. A new type needs a row here too, or the lookup would run past the end of the
  // array.
  struct {
    TextKey Title, Description, Button;
    const char* ErrorCode;
  } texts[] = {
      {TextKey::network_error_server_error_title, TextKey::network_error_server_error_message,
       TextKey::network_error_button_retry, "Error code 1001-500-0-1"},
      {TextKey::network_error_no_internet_title, TextKey::network_error_no_internet_message,
       TextKey::network_error_button_retry, "Error code 1001--0-0"},
      {TextKey::fatal_error_title, TextKey::fatal_error_message, TextKey::unknown, ""},
      {TextKey::under_maintenance_title, TextKey::under_maintenance_description, TextKey::ok_label, ""},
      {TextKey::force_update_title, TextKey::force_update_description, TextKey::force_update_button, ""},
  };
  auto& [title, description, button, code] = texts[int(type)];

  AddBackdrop(page);
  auto canvas = page.Filling("Alert");
  canvas.Add<Canvas>(30, SortingLayer::TutorialOverlay).OverrideSorting(true);
  // `TextKey::unknown` marks an alert without a button, as in the fatal row. It turns into an
  // empty label and an empty function, while the other rows get a label and a callback that can be
  // called.
  canvas.Add(ErrorAlertViewTemplate)
      .Setup({.Type = type,
              .Title = Words(title),
              .Description = Words(description),
              .ErrorCode = code,
              .PlayerID = "8f14e45f-ceea-467f-9a3b-2b1c0d9e7a55",
              .PrimaryButtonText = button == TextKey::unknown ? "" : Words(button),
              .PrimaryAction = button == TextKey::unknown ? std::function<void()>() : [] {},
              .CanBeClosed = canBeClosed});
}

const RegisterPreviews Registered{
    {"alert-server", [](Builder& page) { AddSample(page, ErrorModalType::Server); }},
    {"alert-offline", [](Builder& page) { AddSample(page, ErrorModalType::ClientInternet, true); }},
    {"alert-fatal", [](Builder& page) { AddSample(page, ErrorModalType::Fatal); }},
    {"alert-maintenance", [](Builder& page) { AddSample(page, ErrorModalType::UnderMaintenance); }},
    {"alert-update", [](Builder& page) { AddSample(page, ErrorModalType::ForceUpdate); }},
};

}

}
