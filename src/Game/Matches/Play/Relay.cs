namespace Quorvin.Match.Game.Play;

using System.Numerics;
using Quorvin.Match.Data;
using Position = Quorvin.Model.Position;

/// A throw to a base where a runner is out, and who waits there for it.
/// <param name="Arrives">As a share of the wait in which the play is shown.</param>
sealed record Relay(Position.Index Receiver, FigurePlace Place, float Arrives)
{
    /// Whoever has left it for an order comes back.
    public Vector2 Spot => Place.Post;

    /// Only balls on the ground are thrown on.
    public static IEnumerable<Relay> Of(IUsableAtBat atBat, Figures figures)
    {
        if (!atBat.IsCaughtBattingOut() || atBat.Ballistic?.Angle != Ballistic.AngleEnum.Grounder || atBat.DefensePlayer is not { } from) yield break;
        bool isDouble = atBat.IsDoublePlay(), isFirst = from == Position.Index.First;
        if (isDouble || atBat.IsForceOut())
        {
            var goal = atBat.ForceOutReceiver(from);
            var place = goal is Position.Index.Catcher or Position.Index.Third ? figures.PlaceOf(goal) : figures.Second;
            if (from != goal) yield return new(goal, place, isDouble ? Story.RelayArrives : Story.ThrowArrives);
        }
        if (isDouble || !atBat.IsForceOut() && !isFirst)
            yield return new(isFirst ? Position.Index.Pitcher : Position.Index.First, figures.PlaceOf(Position.Index.First), Story.ThrowArrives);
    }
}
