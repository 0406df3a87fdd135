/*
 * Declares the call that returns the list of news.
 */
#pragma once
#include "server/api/Call.h"
#include "wire/Content.h"

namespace Server {

Wire::NewsMessageListModel GetNews();

}
