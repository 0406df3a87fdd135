#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/ui/Builder.h"

namespace Mirel::Dialogs {

// A text area that takes `limit` characters, and below it how many it holds: "12/300".
TextField& AddCountedTextArea(Builder& column, std::string name, int limit);

}
