set(Boost_NO_WARN_NEW_VERSIONS ON)
find_package(Boost 1.81 REQUIRED)
find_package(PkgConfig REQUIRED)
find_package(fmt REQUIRED)
find_package(nlohmann_json REQUIRED)
find_package(CURL REQUIRED)
find_package(OpenSSL REQUIRED)
find_package(ZLIB REQUIRED)
find_package(Freetype REQUIRED)
find_package(ICU REQUIRED COMPONENTS uc i18n data)
find_package(SQLiteCpp REQUIRED)
find_package(Threads REQUIRED)
find_package(GTest REQUIRED)
find_package(benchmark REQUIRED)
pkg_check_modules(SDL REQUIRED IMPORTED_TARGET sdl2 SDL2_image SDL2_mixer)
pkg_check_modules(DBUS REQUIRED IMPORTED_TARGET dbus-1)
pkg_check_modules(HARFBUZZ REQUIRED IMPORTED_TARGET harfbuzz)
pkg_check_modules(GLES REQUIRED IMPORTED_TARGET glesv2)
pkg_check_modules(HTTPLIB REQUIRED IMPORTED_TARGET cpp-httplib)
# Only their headers: the libraries are loaded when a video is shown.
pkg_check_modules(FFMPEG REQUIRED libavcodec libavformat libavutil libswresample libswscale)

add_library(packages INTERFACE)
target_include_directories(packages SYSTEM INTERFACE ${Boost_INCLUDE_DIRS})
target_include_directories(packages INTERFACE ${CMAKE_SOURCE_DIR}/cmake/precompiled)
target_link_libraries(packages INTERFACE
  fmt::fmt nlohmann_json::nlohmann_json CURL::libcurl OpenSSL::Crypto ZLIB::ZLIB
  Freetype::Freetype ICU::i18n ICU::uc ICU::data Threads::Threads
  PkgConfig::SDL PkgConfig::DBUS PkgConfig::HARFBUZZ PkgConfig::GLES)
