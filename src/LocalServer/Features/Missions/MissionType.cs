namespace Quorvin.LocalServer;

/// The events that missions count. The tables write "Mission::Type::MatchWin", in some cases with a target.
public enum MissionType
{
    Unknown,

    Login, // days with a login
    MatchPlay, MatchWin, Skip, // skipped matches count as played and won, too
    LeagueWin,
    Hit, Homerun, Steal, Strikeout,
    CharacterMatchPlay, // matches in which the target was a starter
    ActSpend, // spent stamina
    StoryRead, // stories of the chapters
    SaveOrder,
    Levelup, // trainings, however many cards one of them uses
    Raised, // girls whom a training has brought to the level of the target
    Awakening, SkillLearn, SkillUpgrade, TacticUnlock,
    Gacha, // scouted girls
    ShopBuy, // exchanges
    SuccessFinish, // completed story trainings
    DrillFinish, QuestFinish, PracticeSend,
    TrustGrow, // new ranks
    GetItem, // medals with the target's id
    SheetMission, // missions of the target's sheet
    BestTeamGradeScore, JourneyEnd,

    // Only used for titles.
    WinByOne, ComebackWin, WinOfAllElements, Shutout, TenRuns,
    PairJoin, TournamentFinish,
    LeagueTopSet, // sets cleared at the top of the league

    // These aren't counted, because the save contains the values.
    StageClear, ChapterClear, CharacterLevel, YouthRank, DrillFieldLevel, CharacterTrustRank, CharacterTrustLevel, HallOfFame, PhotoCollect,
    GirlsStarted, // the number of different girls
}
