/*
 * Gives each explanation an explicit number, grouped in ranges with gaps, so that a group can grow
 * without moving the others. Because the names double as flag names, renaming a member also
 * changes which flag it belongs to.
 */
namespace Quorvin.Tutorial;

/// Explanations that are shown once. The names are also those of the flags.
public enum TutorialTipsType
{
    SellExplanation = 101,
    LevelupCharaExplanation = 102,
    SkillExplanation = 103,
    MyPageExplanation = 104,
    SuccessExchangeOverall = 271,
    SuccessExchangeSelection = 272,
    SuccessExchangeAcception = 273,
    SuccessExchangeContinue = 274,
    SuccessExchangeConfirmation = 275,
    SuccessExchangeReviewing = 276,
    Participation = 301,
    CharacterListExplanation = 401,
    CharacterTrainingExplanation = 402,
    TownMap = 501,
    OrivelleAwaking = 601,
    BuddyAlbum = 701,
    CharacterTrust = 801,
    TrustSupporter = 802,
    AdventureFirstEntry = 901,
    AdventureFirstScout = 902,
    AdventureFirstClear = 903,
}
