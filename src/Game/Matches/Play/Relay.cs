namespace Quorvin.Match.Game.Play;

using System.Numerics;
using Quorvin.Match.Data;
using Position = Quorvin.Model.Position;

/// A throw to a base where a runner is out, has just arrived or doesn't dare to go, and who waits there for it.
/// <param name="Arrives">As a share of the wait in which the play is shown.</param>
sealed record Relay(Position.Index Receiver, FigurePlace Place, float Arrives)
{
    /// Whoever has left it for an order comes back.
    public Vector2 Spot => Place.Bag;

    /// Of outs, only balls on the ground are thrown on.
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

    /// The runner is there before the ball.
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
