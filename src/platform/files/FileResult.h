#pragma once
#include <expected>
#include <system_error>

namespace Platform {

// What a file operation gives, or why it couldn't: `if (!text) Log::Warning("{}", text.error().message());`
template <class T = void>
using FileResult = std::expected<T, std::error_code>;

}
