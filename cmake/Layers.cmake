# A layer is one folder under src/. Its headers are reached through a folder that holds nothing but a link to it,
# so a file can include only what its layer is allowed to use.

add_library(common_headers STATIC cmake/common.cpp)
target_link_libraries(common_headers PUBLIC packages)
target_precompile_headers(common_headers PRIVATE cmake/common.h)

function(layer name)
  cmake_parse_arguments(ARG "" "" "USES" ${ARGN})
  file(GLOB_RECURSE sources CONFIGURE_DEPENDS ${CMAKE_SOURCE_DIR}/src/${name}/*.cpp)
  list(FILTER sources EXCLUDE REGEX "/(main|preview|drive)\\.cpp$")

  set(view ${CMAKE_BINARY_DIR}/layers/${name})
  file(MAKE_DIRECTORY ${view})
  file(CREATE_LINK ${CMAKE_SOURCE_DIR}/src/${name} ${view}/${name} SYMBOLIC)

  add_library(${name}_layer STATIC ${sources})
  set_target_properties(${name}_layer PROPERTIES OUTPUT_NAME ${name})
  target_include_directories(${name}_layer PUBLIC ${view})
  target_precompile_headers(${name}_layer REUSE_FROM common_headers)
  target_link_libraries(${name}_layer PUBLIC packages)
  foreach(used ${ARG_USES})
    target_link_libraries(${name}_layer PUBLIC ${used}_layer)
  endforeach()
endfunction()

function(program name source)
  cmake_parse_arguments(ARG "" "" "USES" ${ARGN})
  add_executable(${name} ${source} ${CMAKE_SOURCE_DIR}/cmake/sanitizers.cpp)
  target_precompile_headers(${name} REUSE_FROM common_headers)
  foreach(used ${ARG_USES})
    target_link_libraries(${name} PRIVATE ${used}_layer)
  endforeach()
endfunction()

# Whenever the program is linked, a file beside it says when that was, and from which commit. Nothing is built for it.
function(stamp name)
  add_custom_command(TARGET ${name} POST_BUILD VERBATIM
                     COMMAND ${CMAKE_COMMAND} -D FILE=$<TARGET_FILE_DIR:${name}>/build.json -P cmake/Stamp.cmake
                     WORKING_DIRECTORY ${CMAKE_SOURCE_DIR})
endfunction()
