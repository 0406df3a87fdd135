#pragma once
#include "mirel/widgets/controls/ButtonController.h"
#include "pelto/app/IApplication.h"
#include "pelto/ui/Builder.h"

namespace Mirel::Pages {

// Shows a page of the game's server in a dialog, and any other page in the browser.
void Show(IApplication&, const std::string& url);
void Open(IApplication&, const std::string& url);  // opens the page in the browser; accepts only http and https
// Shows a page and waits until the player closes it. Returns false if the page can't be shown.
Task<bool> Read(Ref<IApplication>, std::string url);

// These functions first ask the server for the address, until it answers.
Task<> OpenPrivacyPolicy(Ref<IApplication>);
Task<> OpenTermsOfUse(Ref<IApplication>);

// Several buttons in a row are equally wide.
ButtonController& AddLink(Builder& row, std::string name, TextKey label);

}
