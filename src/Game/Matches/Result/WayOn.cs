using Quorvin.Match;
using Quorvin.Scene.OrderFormation.Logic;

namespace Quorvin.Scene.MatchResult;

/// The best way to go on after a match.
/// <param name="Step">What makes the team stronger after a match that wasn't won. Null if nothing does.</param>
/// <param name="Words">The captain's comment on it.</param>
public sealed record WayOn(WayOn.Way Best, TeamStep? Step = null, string? Words = null)
{
    public enum Way { Next, Again, Improve }

    /// As a share of the team's strength. A step that brings at least this much helps more than any better decision in the match.
    const double MuchStronger = 0.03;

    /// <param name="better">A stronger line-up, if there is one.</param>
    public static WayOn After(MatchResultScene.Argument argument, LineUpProposal? better)
    {
        bool isAgain = ButtonRematch.IsOffered(argument) && (argument.Mode.MeetsOthers || !argument.IsVictory || argument.LeavesStageOpen);
        var usual = new WayOn(isAgain ? Way.Again : Way.Next);
        if (argument.IsVictory || !argument.Mode.IsForClub || Context.GameData is not { } match) return usual;
        if (argument.IsDraw && argument.Mode.GivesBackDraws)
            return usual with { Words = Localize.I.Get("MatchResultNextDrawn") };
        var loss = Loss.Of(match, argument.Mode.RecommendedStrength(argument));
        var step = TeamStep.Find(better, loss);
        bool isBest = argument.IsDefeat && !argument.RestoreGame
            && (step?.Gain >= Player.Team.StrengthWith() * MuchStronger
                || loss.Tip == null && (step?.Gain > 0 || step != null && (loss.IsByStrength || loss.WeakOnes.Count > 0)));
        return isBest ? new(Way.Improve, step, step!.Words)
            : usual with { Step = step, Words = loss.Tip ?? loss.Reminder
                ?? (loss.WeakSpot == null && loss.WeakOnes.Count == 0 ? null : step?.Words ?? loss.Wanted) };
    }
}
