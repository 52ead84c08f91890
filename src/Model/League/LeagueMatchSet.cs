namespace Quorvin.Model;

/// The matches that decide about the promotion. A draw counts as a defeat.
public class LeagueMatchSet
{
    public int leagueMatchSetId;
    public int matchCount;
    public int winCount;
    public int drawCount; // how many times the opponents were redrawn

    public Master.LeagueMatchSet? SetMaster => Manager.Master.LeagueMatchSet.Get(leagueMatchSetId);
    public Master.LeagueMatchLevel? LevelMaster => SetMaster?.LevelMaster;

    public int LoseOrDrawCount => matchCount - winCount;
    public bool Cleared => LevelMaster is { } level && winCount >= level.clearBorder && matchCount == level.matchCount;
    public bool Failed => LevelMaster is { } level && LoseOrDrawCount > level.matchCount - level.clearBorder;
    public bool Finished => Cleared || Failed;
}
