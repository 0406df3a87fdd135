#!/usr/bin/env bash
# dictionary.sh LANGUAGE FILE: writes the words that a player may type, from Debian's word lists. The build runs it.
#
# A language has a function words_CODE here, which prints its words one a line, its code in cmake/Dictionaries.cmake and
# its package in tools/packages.txt. Familiar words that the package lacks are in more-words/CODE.txt.
set -euo pipefail
shopt -s inherit_errexit
export LC_ALL=C.UTF-8

version=2 # A downloaded list of a higher version replaces this one.
shortest=3 longest=7
language=$1 file=$2

inflected() { aspell -d "$1" --encoding=utf-8 dump master | aspell -l "$1" --encoding=utf-8 expand | tr ' ' '\n'; }

# Every spelling, up to the level that holds the odd words known to players of word games.
words_en() { cat /usr/share/dict/scowl/*-words.{10,20,35,40,50,55,60,70,80}; }
words_pt() { cat /usr/share/dict/brazilian; }
words_de() { sed 's/^./\l&/' /usr/share/dict/ngerman; } # nouns too
words_es() { inflected es; }
words_it() { inflected it; }
words_fr() { cat /usr/share/dict/french; }
words_nl() { cat /usr/share/dict/dutch; }
words_ru() { inflected ru; }

# A stem is followed by the numbers of its suffixes.
words_tr() {
  awk -F'[ /,]' '
    FILENAME ~ /aff$/ { if ($1 == "SFX" && NF == 5) suffix[$2] = $4; next }
    { print $1; for (field = 2; field <= NF; field++) print $1 suffix[$field] }
  ' /usr/share/hunspell/tr_TR.{aff,dic}
}

# How words lie on tiles, and how they are typed: src/platform/text/Spelling.h says the same, and a test compares the two.
keys=abcdefghijklmnopqrstuvwxyz
spelled_out='s/œ/oe/g; s/æ/ae/g; s/ß/ss/g; s/ĳ/ij/g'
unaccented='y/àáâãåèéêëìíîïòóôõøùúûÿ/aaaaaeeeeiiiiooooouuuy/'
case $language in
  de) typed='y/çñ/cn/' spelled_out+='; s/ä/ae/g; s/ö/oe/g; s/ü/ue/g' ;;
  es) typed='y/äöüç/aouc/' keys+=ñ ;;
  ru) typed='y/ё/е/' keys=абвгдежзийклмнопрстуфхцчшщыьэюя ;;
  tr) typed='y/äñ/an/' keys+=çğıöşü ;;
  *) typed='y/äöüçñ/aoucn/' ;;
esac

all_words() {
  "words_$language"
  local more
  more=$(dirname "$0")/more-words/$language.txt
  [ ! -f "$more" ] || cat "$more"
}

refused_words() { grep -v '^//' "$(dirname "$0")/../assets/server/$language/refused.txt" | sed "$spelled_out"; }

# Names and abbreviations have capitals. The cut by bytes only saves time.
words=$(all_words | LC_ALL=C grep -axE ".{1,$((2 * longest))}" | grep -xE '[[:lower:]]+' | sed "$spelled_out" |
  LC_ALL=C grep -vxF -f <(refused_words) | LC_ALL=C sort -u)

# Two build folders may write the file at once. It appears when it is whole and on the disk: nobody would make it again.
mkdir -p "$(dirname "$file")"
trap 'rm -f "$file.$$"' EXIT
{
  echo "#;$language;$version"
  paste -d';' <(echo "$words") <(echo "$words" | sed "$unaccented; $typed") |
    grep -E ";[$keys]{$shortest,$longest}\$"
} >"$file.$$"
sync "$file.$$"
mv "$file.$$" "$file"
