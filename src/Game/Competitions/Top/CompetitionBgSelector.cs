/*
 * Picks a background prefab for the tournament and copies it under this object. SetBg asks
 * GetBgPath just once; later calls keep the first background, even if the class or the day has
 * changed since.
 */
namespace Quorvin.Scene.Competition;

/// The background of the tournament's screens. The light changes with the school's class, and again on the last day.
public sealed class CompetitionBgSelector : Component
{
    const string DefaultBgPath = "AnimationPrefabs/Competition/Pre_CompetitionTop_BG_01",
        ClimaxBgPath = "AnimationPrefabs/Competition/Pre_CompetitionTop_BG_Climax";

    /// Applies up to this class.
    public sealed class BgIndexByCompetitionClass
    {
        [Layout] public int classId;
        [Layout] public string bgPath = "";
    }

    [Layout] readonly List<BgIndexByCompetitionClass> index = [];

    bool loaded;

    public void SetBg(Model.Competition competition)
    {
        if (!loaded) Layouts.Get(GetBgPath(competition)).Copy(Object);
        loaded = true;
    }

    string GetBgPath(Model.Competition competition)
    {
        if (competition is { InHolding: true, Entered: false }) return DefaultBgPath;
        var lastDay = TimeManager.BeginningOfLogicalDay(competition.GameEndAt);
        // Time left until the last logical day begins, in seconds. It is negative once that day
        // has begun, so the climax stays.
        if (!competition.InHolding || (lastDay - TimeManager.Now).TotalSeconds <= SharedConstants.I.competition.lastPeriod) return ClimaxBgPath;
        int points = competition.Status?.CompetitionClass?.borderPoint ?? 0;
        // The first match wins, so the entries must run from low to high classes. With borders 0,
        // 500 and 2000, a school at 500 gets the second.
        if (index.Find(entry => Master.CompetitionClass.Get(entry.classId)?.borderPoint >= points) is { } found) return found.bgPath;
        Log.Warning("This class has no background");
        return DefaultBgPath;
    }
}
