# The words that a player may type, one file for each language. They are written among the assets, where the game and
# the server of every build folder look, and are not committed.
set(languages en pt de es it fr nl ru tr)

set(script ${CMAKE_SOURCE_DIR}/tools/dictionary.sh)
set(dictionaries)
foreach(language ${languages})
  set(file ${CMAKE_SOURCE_DIR}/assets/pelto/word-dictionaries/dictionary_${language}.csv)
  file(GLOB more_words ${CMAKE_SOURCE_DIR}/tools/more-words/${language}.txt)
  set(refused ${CMAKE_SOURCE_DIR}/assets/server/${language}/refused.txt)
  add_custom_command(OUTPUT ${file} COMMAND ${script} ${language} ${file} DEPENDS ${script} ${more_words} ${refused}
                     VERBATIM)
  list(APPEND dictionaries ${file})
endforeach()

add_custom_target(dictionaries DEPENDS ${dictionaries})
add_dependencies(server_layer dictionaries)
add_dependencies(services_layer dictionaries)
