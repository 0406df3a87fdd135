/*
 * Checks how each language folds a written word, once for its tiles and once for its keys, and
 * whether the result can be typed.
 */
#include "platform/text/Spelling.h"

namespace Platform {

TEST(Spelling, FoldsAWordToTheKeysOfItsLanguage) {
  // Tiles keep accents but part œ and ß into two letters. Typing also drops accents without a key:
  // ñ stays in Spanish and becomes n in English.
  struct {
    const char *language, *written, *onTiles, *typed;
  } cases[] = {
      {"pt", "Maçã", "maçã", "maca"},
      {"fr", "Cœur âgé", "coeur âgé", "coeur age"},
      {"de", "Größe", "groesse", "groesse"},
      {"nl", "zeeën", "zeeën", "zeeen"},
      {"es", "Ñandú", "ñandú", "ñandu"},
      {"en", "piñata", "piñata", "pinata"},
      {"tr", "IŞIK İç", "ışık iç", "ışık iç"},
      {"tr", "kâğıt", "kâğıt", "kağıt"},
      {"ru", "Ёжик, чай", "ёжик, чай", "ежик, чай"},
  };
  for (auto [language, written, onTiles, typed] : cases) {
    EXPECT_EQ(Spelling(language).OnTiles(written).ToString(), onTiles);
    EXPECT_EQ(Spelling(language).Typed(written).ToString(), typed);
  }
}

TEST(Spelling, CannotTypeALetterWithoutAKey) {
  Spelling russian("ru");
  // Passes because Typed has turned ё into е.
  EXPECT_TRUE(russian.CanType(russian.Typed("ёлка")));
  EXPECT_FALSE(russian.CanType(russian.Typed("объём")));
  EXPECT_FALSE(russian.CanType(russian.Typed("tree")));
}

}
