namespace Quorvin.LocalServer;

/// What missions count. Their rows say "Mission::Type::MatchWin", and some whom or what they are about: the target.
public enum MissionType
{
    Unknown,

    Login, // days on which the player came
    MatchPlay, MatchWin, Skip, // skipped matches count as played and won, too
    LeagueWin,
    Hit, Homerun, Steal, Strikeout,
    CharacterMatchPlay, // the target started
    ActSpend, // stamina
    StoryRead, // stories of the chapters
    SaveOrder,
    Levelup, // trainings, however many cards one of them uses
    Raised, // girls whom a training has brought to the level of the target
    Awakening, SkillLearn, SkillUpgrade, TacticUnlock,
    Gacha, // girls scouted
    ShopBuy, // exchanges
    SuccessFinish, // story trainings
    DrillFinish, QuestFinish, PracticeSend,
    TrustGrow, // new ranks
    GetItem, // medals of the target's id
    SheetMission, // missions of the target's sheet
    BestTeamGradeScore, JourneyEnd,

    // Only titles are about these.
    WinByOne, ComebackWin, WinOfAllElements, Shutout, TenRuns,
    PairJoin, TournamentFinish,
    LeagueTopSet, // cleared at the top of the league

    // The rest isn't counted: the save knows it.
    StageClear, ChapterClear, CharacterLevel, YouthRank, DrillFieldLevel, CharacterTrustRank, CharacterTrustLevel, HallOfFame, PhotoCollect,
    GirlsStarted, // different ones, at least once
}
