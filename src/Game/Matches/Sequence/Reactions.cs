namespace Quorvin.Match.Game.Sequence;

using Quorvin.Match.AtBatDrama;
using Quorvin.Match.Data;
using Quorvin.Match.Game.Play;

/// Picks whose face is seen after a play: who has done it, or who has to bear it. Never the same kind twice in a row.
sealed class Reactions
{
    const float AfterPlay = 0.86f;

    string last = "";
    int cheered = -1;

    /// Null when the field has shown enough.
    public Reaction? Pick(IUsableAtBat atBat)
    {
        var found = Of(atBat).FirstOrDefault(reaction => reaction.Scene != last);
        last = found?.Scene ?? "";
        return found;
    }

    /// The bench at the first run of a half.
    public BallisticAnimation.Argument? PickBench(IUsableAtBat atBat, int half)
    {
        if (!atBat.IsPlayerTurn || !atBat.IsOffenceScored() || atBat.EndsMatch() || half == cheered) return null;
        cheered = half;
        return new(IsSafe: true, IsPlayerTurn: true, null, null, null, atBat.Pitcher) { Homecomers = [.. FigureDirector.MatesOf(atBat)] };
    }

    static IEnumerable<Reaction> Of(IUsableAtBat atBat)
    {
        bool isOwn = atBat.IsPlayerTurn;
        var batter = atBat.Batter;
        if (atBat.IsStrikeOut())
        {
            Reaction proud = new("Proud", Face(atBat.Pitcher, !isOwn, isGlad: true), Story.BatterHasMissed), beaten = new("Beaten", Face(batter, isOwn, isGlad: false), Story.BatterHasMissed);
            return isOwn ? [beaten, proud] : [proud, beaten];
        }
        var fielder = atBat.GetDefensePlayerForDirection() is { } position ? AtBatDramaController.PeopleOf(atBat, position).DefenceCharacter : null;
        if (atBat.IsFinePlay()) return [new("Proud", Face(fielder, !isOwn, isGlad: true), Story.EndOf(atBat))];
        if (atBat.IsHomeRun()) return [];
        if (!atBat.IsHit() && !atBat.IsError()) return atBat.IsOut() && atBat.IsEndOffense() ? [new("Proud", Face(fielder, !isOwn, isGlad: true), AfterPlay)] : [];
        return isOwn ? [new("OnBase", Face(batter, isOwn, isGlad: true), AfterPlay)]
            : [new("Stung", Face(atBat.IsError() ? fielder : atBat.Pitcher, !isOwn, isGlad: false), AfterPlay)];

        // The scene is about a batter, whoever she is.
        BallisticAnimation.Argument Face(PlayerBase? girl, bool isOurs, bool isGlad) => new(isGlad, isOurs, girl, null, null, atBat.Pitcher);
    }

    /// <param name="Begins">As a share of the play.</param>
    public sealed record Reaction(string Scene, BallisticAnimation.Argument People, float Begins);
}
