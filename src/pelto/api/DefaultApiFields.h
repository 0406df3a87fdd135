/*
 * Lets code remove ApiCaller's default fields without including its header.
 */
#pragma once
#include "pelto/http/HttpData.h"

namespace Pelto {

HttpData ClearDefaultApiFields(HttpData);

}
