/*
 * Declares functions that each fill a given Builder with one page.
 */
#pragma once
#include "pelto/ui/Builder.h"

namespace Pelto {

void HomePage(Builder);
void DialogsPage(Builder);
void CrosswordPage(Builder);

}
