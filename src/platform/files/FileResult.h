#pragma once
#include <expected>
#include <system_error>

namespace Platform {

// The result of a file operation or its error: `if (!text) Log::Warning("{}", text.error().message());`
template <class T = void>
using FileResult = std::expected<T, std::error_code>;

}
