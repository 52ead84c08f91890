using Quorvin.Adventure;
using Quorvin.Match;

namespace Quorvin.Scene;

/// A match on a journey, played by those who came along. What it brings stays on the journey.
public sealed class AdventureMode() : MatchMode(MatchCommon.MatchType.Adventure)
{
    [StartUp(StartUp.BeforeFirstScene)]
    static void Enter() => MatchModes.Add(new AdventureMode());

    public override bool IsForClub => false;

    public override void Take(MatchGameSetContent answer, MatchResultScene.Argument result) =>
        result.AdventureMatchParam = new() { isClearWinCondition = result.IsVictoryPerMatch, resource = answer.AdventureResult?.resource };

    public override void Record(MatchResultScene.Argument result) { }

    /// The map goes on from how it has ended.
    public override void GoOn(MatchResultScene.Argument result)
    {
        AdventureManager.I.MatchResultInfo = (result.IsDefeat, result.AdventureMatchParam.resource);
        base.GoOn(result);
    }
}
