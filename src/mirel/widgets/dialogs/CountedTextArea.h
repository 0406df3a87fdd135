#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/ui/Builder.h"

namespace Mirel::Dialogs {

// Limits the length of the field, and adds a line such as "12/300".
void AddCounter(Builder& column, TextField&, int limit);
TextField& AddCountedTextArea(Builder& column, std::string name, int limit);

}
