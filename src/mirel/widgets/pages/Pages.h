#pragma once
#include "mirel/widgets/controls/ButtonController.h"
#include "pelto/app/IApplication.h"
#include "pelto/ui/Builder.h"

// Web pages for the player to read. They open in the system's browser.
namespace Mirel::Pages {

void Open(IApplication&, const std::string& url);  // only http and https

// These fetch the address first, under the loading overlay and until it succeeds.
Task<> OpenPrivacyPolicy(Ref<IApplication>);
Task<> OpenTermsOfUse(Ref<IApplication>);

// For templates: a quiet button that leads to a page. Several share a row equally.
ButtonController& AddLink(Builder& row, std::string name, TextKey label);

}
