#!/usr/bin/env bash
# dictionary.sh LANGUAGE FILE: writes the words that a player may type, from Debian's word lists. The build runs it.
#
# A language has two functions here, its code in cmake/Dictionaries.cmake and its package in tools/packages.txt:
#   words_CODE  prints its words, one a line, without names and abbreviations
#   typed_CODE  turns each line into what is typed on the game's keyboard
set -euo pipefail
export LC_ALL=C.UTF-8

version=1 # A player's stored copy is replaced only by a higher version: raise it when the words change.
shortest=3 longest=7

# Every spelling, up to the level that holds the odd words known to players of word games.
words_en() { cat /usr/share/dict/scowl/*-words.{10,20,35,40,50,55,60,70,80} "$(dirname "$0")/more-words/en.txt"; }
typed_en() { sed 'y/àáâäåçèéêëíîïñóôöøùúûü/aaaaaceeeeiiinoooouuuu/'; }

language=$1 file=$2
words=$("words_$language" | grep -xE '[[:lower:]]+' | sort -u)

# Two build folders may write the file at once.
mkdir -p "$(dirname "$file")"
{
  echo "#;$language;$version"
  paste -d';' <(echo "$words") <(echo "$words" | "typed_$language") | grep -E ";.{$shortest,$longest}\$"
} >"$file.$$"
mv "$file.$$" "$file"
