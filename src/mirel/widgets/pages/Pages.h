#pragma once
#include "mirel/widgets/controls/ButtonController.h"
#include "pelto/app/IApplication.h"
#include "pelto/ui/Builder.h"

// Web pages for the player to read.
namespace Mirel::Pages {

void Show(IApplication&, const std::string& url);  // a page of our server in a dialog; any other is opened
void Open(IApplication&, const std::string& url);  // in the system's browser; only http and https

// These fetch the address first, under the loading overlay and until it succeeds.
Task<> OpenPrivacyPolicy(Ref<IApplication>);
Task<> OpenTermsOfUse(Ref<IApplication>);

// For templates: a quiet button that leads to a page. Several share a row equally.
ButtonController& AddLink(Builder& row, std::string name, TextKey label);

}
