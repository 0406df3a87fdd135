/*
 * Shares the sample feed's builder with other previews.
 */
#pragma once
#include "drive/Drive.h"
#include "pelto/ui/Builder.h"

namespace Drive {

/* Zero `posts` shows the empty note. */
void AddFeed(Builder& page, int posts);

}
