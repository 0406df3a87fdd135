# A layer is one folder under src/. Its headers are reached through a folder that holds nothing but a link to it,
# so a file can include only what its layer is allowed to use.

include(cmake/Precompiled.cmake)
precompiled(common_headers <common.h>)
set(PRECOMPILED common_headers)

# Targets from here on have the engine's headers precompiled. Their code runs once a tap, not once a pixel, so the debug
# build leaves it unoptimised and takes half the time.
macro(above_the_engine)
  add_compile_options($<$<CONFIG:Debug>:-O0>)
  precompiled(engine_headers <engine.h>)
  target_link_libraries(engine_headers PRIVATE pelto_layer)
  set(PRECOMPILED engine_headers)
endmacro()

# Gives `variable` a folder through which only src/`folder` can be included.
function(view variable folder)
  string(REPLACE "/" "_" name ${folder})
  set(root ${CMAKE_BINARY_DIR}/layers/${name})
  cmake_path(GET folder PARENT_PATH parent)
  file(MAKE_DIRECTORY ${root}/${parent})
  file(CREATE_LINK ${CMAKE_SOURCE_DIR}/src/${folder} ${root}/${folder} SYMBOLIC)
  set(${variable} ${root} PARENT_SCOPE)
endfunction()

# layer(NAME [FOLDER path under src/] [USES layers])
function(layer name)
  cmake_parse_arguments(ARG "" "FOLDER" "USES" ${ARGN})
  if(NOT ARG_FOLDER)
    set(ARG_FOLDER ${name})
  endif()
  file(GLOB_RECURSE sources CONFIGURE_DEPENDS ${CMAKE_SOURCE_DIR}/src/${ARG_FOLDER}/*.cpp)
  list(FILTER sources EXCLUDE REGEX "/(main|preview|drive)\\.cpp$|/drive/(previews|commands|games)/")

  view(headers ${ARG_FOLDER})
  add_library(${name}_layer STATIC ${sources})
  set_target_properties(${name}_layer PROPERTIES OUTPUT_NAME ${name})
  target_include_directories(${name}_layer PUBLIC ${headers})
  target_precompile_headers(${name}_layer REUSE_FROM ${PRECOMPILED})
  target_link_libraries(${name}_layer PUBLIC packages)
  foreach(used ${ARG_USES})
    target_link_libraries(${name}_layer PUBLIC ${used}_layer)
  endforeach()
endfunction()

# A layer whose folders don't see each other: each is a layer of its own. Whoever uses the whole sees them all.
function(layer_of_rooms name)
  cmake_parse_arguments(ARG "" "FOLDER" "USES" ${ARGN})
  view(headers ${ARG_FOLDER})
  add_library(${name}_layer INTERFACE)
  target_include_directories(${name}_layer INTERFACE ${headers})

  set(root ${CMAKE_SOURCE_DIR}/src/${ARG_FOLDER})
  file(GLOB rooms CONFIGURE_DEPENDS RELATIVE ${root} ${root}/*/*.cpp)
  list(TRANSFORM rooms REPLACE "/.*" "")
  list(REMOVE_DUPLICATES rooms)
  foreach(room ${rooms})
    layer(${name}_${room} FOLDER ${ARG_FOLDER}/${room} USES ${ARG_USES})
    target_link_libraries(${name}_layer INTERFACE $<LINK_ONLY:${name}_${room}_layer>)
  endforeach()
  foreach(used ${ARG_USES})
    target_link_libraries(${name}_layer INTERFACE ${used}_layer)
  endforeach()
endfunction()

# A layer whose folders stand on each other: each sees itself and those before it in STEPS.
function(layer_of_steps name)
  cmake_parse_arguments(ARG "" "FOLDER" "USES;STEPS" ${ARGN})
  layer(${name} FOLDER ${ARG_FOLDER} USES ${ARG_USES})
  set_target_properties(${name}_layer PROPERTIES INCLUDE_DIRECTORIES "")

  set(root ${CMAKE_SOURCE_DIR}/src/${ARG_FOLDER})
  file(GLOB seen CONFIGURE_DEPENDS ${root}/*.h)
  file(REMOVE_RECURSE ${CMAKE_BINARY_DIR}/layers/${name})
  foreach(step ${ARG_STEPS})
    list(APPEND seen ${root}/${step})
    set(headers ${CMAKE_BINARY_DIR}/layers/${name}/${step})
    file(MAKE_DIRECTORY ${headers}/${ARG_FOLDER})
    foreach(header ${seen})
      cmake_path(GET header FILENAME link)
      file(CREATE_LINK ${header} ${headers}/${ARG_FOLDER}/${link} SYMBOLIC)
    endforeach()
  endforeach()

  get_target_property(sources ${name}_layer SOURCES)
  foreach(source ${sources})
    string(REGEX REPLACE "^${root}/([^/]+)/.*" "\\1" step ${source})
    if(NOT step IN_LIST ARG_STEPS)
      message(FATAL_ERROR "${ARG_FOLDER}/${step} has no place among the STEPS of the layer '${name}'.")
    endif()
    set_source_files_properties(${source} PROPERTIES INCLUDE_DIRECTORIES ${CMAKE_BINARY_DIR}/layers/${name}/${step})
  endforeach()
endfunction()

# Folders of src/drive/ whose files announce themselves: a program takes all of their objects, asked for or not.
function(announcing_layer name)
  list(TRANSFORM ARGN REPLACE "(.+)" "${CMAKE_SOURCE_DIR}/src/drive/\\1/*.cpp" OUTPUT_VARIABLE patterns)
  file(GLOB_RECURSE sources CONFIGURE_DEPENDS ${patterns})
  add_library(${name}_layer OBJECT ${sources})
  target_precompile_headers(${name}_layer REUSE_FROM ${PRECOMPILED})
  target_link_libraries(${name}_layer PUBLIC drive_layer)
endfunction()

function(program name source)
  cmake_parse_arguments(ARG "" "" "USES" ${ARGN})
  add_executable(${name} ${source} ${CMAKE_SOURCE_DIR}/cmake/sanitizers.cpp)
  target_precompile_headers(${name} REUSE_FROM ${PRECOMPILED})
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
