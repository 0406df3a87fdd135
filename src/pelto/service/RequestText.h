/*
 * Declares the conversion of a request's outcome into readable lines.
 */
#pragma once
#include "pelto/service/SupportCode.h"

namespace Pelto {

std::string ToString(const HttpSupportCode&, std::string_view url);

}
