/*
 * Applies IN_JSON to the settings of the games and to the survey, ad and display order settings
 * kept with them. PuzzleConfigModel comes last, after the records that it holds.
 */
#include "wire/config/PuzzleConfig.h"

#include "wire/InJson.h"

namespace Wire {

IN_JSON(PowerUpLetterBombConfigModel)
IN_JSON(PuzzleConfigCrosswordModel)
IN_JSON(PuzzleConfigSudokuModel)
IN_JSON(PermutoConfigModel)
IN_JSON(ConnectedConfigModel)
IN_JSON(CryptogramConfigModel)
IN_JSON(WordChainConfigModel)
IN_JSON(SecretWordConfigModel)
IN_JSON(ConsensusConfigModel)
IN_JSON(ConsensusSurveyConfigModel)
IN_JSON(PuzzleConfigHashtagModel)
IN_JSON(PuzzleConfigPasswordModel)
IN_JSON(PuzzleConfigRungleModel)
IN_JSON(PuzzleConfigRungleNewModel)
IN_JSON(AdsControlConfigModel)
IN_JSON(PuzzleDisplayOrderConfigModel)
IN_JSON(PuzzleConfigModel)

}
