using Quorvin.Match;

namespace Quorvin.Scene.MatchResult;

/// What most players want next after a match like this one.
public static class WayOn
{
    public enum Way { Next, Again, Improve }

    public static Way Of(MatchResultScene.Argument argument)
    {
        bool offersAgain = ButtonRematch.IsOffered(argument);
        if (offersAgain && argument.Mode.MeetsOthers) return Way.Again;
        if (ButtonTeamImprove.IsOffered(argument) && !CouldHaveWon(argument)) return Way.Improve;
        return offersAgain && (!argument.IsVictory || argument.LeavesStageOpen) ? Way.Again : Way.Next;
    }

    static bool CouldHaveWon(MatchResultScene.Argument argument) => !argument.IsDefeat
        || Context.GameData is { } match && Loss.Of(match, argument.Mode.RecommendedStrength(argument)) is { IsStrongEnough: true } or { IsClose: true };
}
