#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/ui/Builder.h"

namespace Mirel::Dialogs {

// Limits the field to so many characters, and adds a line that tells how many it holds: "12/300".
void AddCounter(Builder& column, TextField&, int limit);

// A text area with such a counter below it.
TextField& AddCountedTextArea(Builder& column, std::string name, int limit);

}
