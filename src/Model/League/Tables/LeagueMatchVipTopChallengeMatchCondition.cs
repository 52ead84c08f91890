/*
 * Decides whether the statistics of a match meet one condition of a challenge. The type string of
 * the row is read as a ConditionType, which selects both the check in CheckCondition and the class
 * in ToChallengeEvaluation. LeagueMatchVipTopChallenge combines the two during a match, to tell a
 * settled result from one that can still change, and uses the check alone afterwards. The
 * controller supplies the conditions that belong to a challenge by their group.
 */
using Quorvin.Match.NeoLogic.LuaData;

namespace Quorvin.Model.Master;

using MatchDetail = Quorvin.Match.NeoLogic.LuaData.MatchDetail;

[MasterTable("league_match_vip_top_challenge_match_conditions")]
public class LeagueMatchVipTopChallengeMatchCondition : MasterRecord
{
    /// <summary>
    /// The names have to agree with the type strings in the table, without TypePrefix. A new kind
    /// needs a case in CheckCondition, and one in ToChallengeEvaluation if it is an upper limit.
    /// </summary>
    public enum ConditionType
    {
        Unknown, FielderHits, FielderTwoBaseHits, FielderThreeBaseHits, FielderHomeruns, FielderAnyHits, FielderCycleHits, FielderStolenBases,
        FielderStrikeouts, FielderTimesOnBase, FielderContinuousHits, FielderScores, FielderErrors, PitcherFourballs, PitcherStrikeouts,
        PitcherLossScores, PitcherHits, PitcherPitchedCharacterNum,
    }

    /// Conditions that can't be evaluated before the end of the match.
    public enum ChallengeEvaluation { SuccessFinalOnly, FailureFinalOnly, Unknown }

    const string TypePrefix = "LeagueMatch::Vip::Top::Challenge::MatchCondition::";

    public int groupId;
    public string type = "";
    public int requireCharacterNum; // how many players have to reach the target each; 0 when their total counts
    /// <summary>
    /// A minimum for most kinds, but a maximum for those that ToChallengeEvaluation classes as
    /// SuccessFinalOnly.
    /// </summary>
    public int targetCount;

    public ConditionType ToConditionType() => EnumNames.Read(type, TypePrefix, ConditionType.Unknown);

    /// <summary>
    /// Counts only grow during a match. An upper limit can thus still be broken until the end, but
    /// once broken it stays so: with at most 2 errors allowed, 1 leaves the challenge open and 3
    /// fails it. A target to be reached is the reverse, met for good once it is met. Unknown
    /// settles neither way.
    /// </summary>
    public ChallengeEvaluation ToChallengeEvaluation() => ToConditionType() switch
    {
        ConditionType.Unknown => ChallengeEvaluation.Unknown,
        ConditionType.FielderStrikeouts or ConditionType.FielderErrors or ConditionType.PitcherFourballs or ConditionType.PitcherLossScores
            or ConditionType.PitcherHits or ConditionType.PitcherPitchedCharacterNum => ChallengeEvaluation.SuccessFinalOnly,
        _ => ChallengeEvaluation.FailureFinalOnly,
    };

    public bool CheckCondition(MatchDetail? matchDetail)
    {
        // Without statistics no condition is met, not even an upper limit that a count of 0 would
        // satisfy.
        if (matchDetail is not { characterFielderResults: var fielders, characterPitcherResults: var pitchers, teamResult: var team }) return false;
        switch (ToConditionType())
        {
            // Singles only; FielderAnyHits counts all hits.
            case ConditionType.FielderHits: return Reached(fielders, Singles);
            case ConditionType.FielderTwoBaseHits: return Reached(fielders, fielder => fielder.twoBaseHits);
            case ConditionType.FielderThreeBaseHits: return Reached(fielders, fielder => fielder.threeBaseHits);
            case ConditionType.FielderHomeruns: return Reached(fielders, fielder => fielder.homeruns);
            case ConditionType.FielderAnyHits: return Reached(fielders, fielder => fielder.hits);
            case ConditionType.FielderCycleHits:
                // Counts the players who have at least one hit of each of the four kinds;
                // targetCount plays no part.
                return fielders.Count(fielder => Singles(fielder) > 0
                    && fielder is { twoBaseHits: > 0, threeBaseHits: > 0, homeruns: > 0 }) >= requireCharacterNum;
            case ConditionType.FielderStolenBases: return Reached(fielders, fielder => fielder.stolenBases);
            // Upper limits like this one apply to the total of the side, so requireCharacterNum
            // has no effect on them.
            case ConditionType.FielderStrikeouts: return fielders.Sum(fielder => fielder.strikeouts) <= targetCount;
            case ConditionType.FielderTimesOnBase: return Reached(fielders, fielder => fielder.hits + fielder.fourball);
            // The combo and the score below belong to the team, so they are compared directly,
            // without Reached.
            case ConditionType.FielderContinuousHits: return team.maxHitCombo >= targetCount;
            case ConditionType.FielderScores: return team.score >= targetCount;
            case ConditionType.FielderErrors: return fielders.Sum(fielder => fielder.errors) <= targetCount;
            case ConditionType.PitcherFourballs: return pitchers.Sum(pitcher => pitcher.fourball) <= targetCount;
            case ConditionType.PitcherStrikeouts: return Reached(pitchers, pitcher => pitcher.strikeouts);
            case ConditionType.PitcherLossScores: return pitchers.Sum(pitcher => pitcher.runs) <= targetCount;
            case ConditionType.PitcherHits: return pitchers.Sum(pitcher => pitcher.hits) <= targetCount;
            // Pitchers who are listed but haven't thrown a pitch don't count.
            case ConditionType.PitcherPitchedCharacterNum: return pitchers.Count(pitcher => pitcher.pitchCount > 0) <= targetCount;
        }
        // Reached for Unknown, so a type that can't be read leaves the challenge unmet.
        Log.WarningOnce("There is no such kind of challenge");
        return false;
    }

    /// <summary>
    /// With a targetCount of 3, hits of 2, 1 and 0 are enough if requireCharacterNum is 0, as the
    /// total is 3. If it is 1, they aren't, because no single player has 3.
    /// </summary>
    bool Reached<T>(List<T> players, Func<T, int> count) => requireCharacterNum == 0
        ? players.Sum(count) >= targetCount
        : players.Count(player => count(player) >= targetCount) >= requireCharacterNum;

    // In the scripts, the number of hits includes extra-base hits.
    static int Singles(FielderResult fielder) => fielder.hits - fielder.twoBaseHits - fielder.threeBaseHits - fielder.homeruns;
}

public class MasterLeagueMatchVipTopChallengeMatchConditionController : Table<LeagueMatchVipTopChallengeMatchCondition>
{
    /// <summary>
    /// Created at the first access and then reused.
    /// </summary>
    RowIndex<int, LeagueMatchVipTopChallengeMatchCondition> Groups => field ??= new(this, row => row.groupId);

    public IReadOnlyList<LeagueMatchVipTopChallengeMatchCondition> GetConditionsByGroupId(int groupId) => Groups.All(groupId);
}
