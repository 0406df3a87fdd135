/*
 * Returns copies of the built-in shaders, newly made on each call.
 */
#pragma once
#include <vector>

#include "platform/draw/Material.h"

namespace Platform {

std::vector<Shader> Effects();

}
