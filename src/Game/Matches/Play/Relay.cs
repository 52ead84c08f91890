namespace Quorvin.Match.Game.Play;

using System.Numerics;
using Quorvin.Match.Data;
using Position = Quorvin.Model.Position;

/// A throw to a base, and the fielder who waits for it there. The runner is out, just safe, or doesn't dare to go.
/// <param name="Arrives">As a share of the wait in which the play is shown.</param>
sealed record Relay(Position.Index Receiver, FigurePlace Place, float Arrives)
{
    /// A fielder who has left the base for an order returns to it.
    public Vector2 Spot => Place.Bag;

    /// On outs, only ground balls are thrown to a base.
    public static IEnumerable<Relay> Of(IUsableAtBat atBat, Figures figures)
    {
        if (atBat.HoldsAtThird()) yield return new(Position.Index.Catcher, figures.PlaceOf(Position.Index.Catcher), Story.ThrowArrives);
        else if (LateThrow(atBat, figures) is { } late) yield return late;
        if (!atBat.IsCaughtBattingOut() || atBat.Ballistic?.Angle != Ballistic.AngleEnum.Grounder || atBat.DefensePlayer is not { } from) yield break;
        bool isDouble = atBat.IsDoublePlay(), isFirst = from == Position.Index.First;
        if (isDouble || atBat.IsForceOut())
        {
            var goal = atBat.ForceOutReceiver(from);
            FigurePlace place = goal is Position.Index.Catcher or Position.Index.Third ? figures.PlaceOf(goal) : figures.SecondBase;
            if (from != goal) yield return new(goal, place, isDouble ? Story.RelayArrives : Story.ThrowArrives);
        }
        if (isDouble || !atBat.IsForceOut() && !isFirst)
            yield return new(isFirst ? Position.Index.Pitcher : Position.Index.First, figures.PlaceOf(Position.Index.First), Story.ThrowArrives);
    }

    /// The runner reaches the base before the ball.
    static Relay? LateThrow(IUsableAtBat atBat, Figures figures)
    {
        var fielder = atBat.GetDefensePlayerForDirection();
        if (atBat.IsTriple()) return new(Position.Index.Third, figures.PlaceOf(Position.Index.Third), Story.LateThrowArrives);
        if (atBat.IsDouble())
            return new(fielder == Position.Index.Left ? Position.Index.Second : Position.Index.ShortStop, figures.SecondBase, Story.LateThrowArrives);
        if (atBat.IsSacrificefly() || atBat.IsSingle() && atBat.IsOffenceScored())
            return new(Position.Index.Catcher, figures.PlaceOf(Position.Index.Catcher), Story.LateThrowArrives);
        return !atBat.IsInfieldHit() ? null
            : new(fielder == Position.Index.First ? Position.Index.Pitcher : Position.Index.First, figures.PlaceOf(Position.Index.First),
                Story.LateThrowArrives);
    }
}
