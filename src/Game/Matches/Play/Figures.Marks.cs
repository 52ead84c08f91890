namespace Quorvin.Match.Game.Play;

using System.Numerics;
using Quorvin.Match.Data;
using SkiaSharp;
using Position = Quorvin.Model.Position;

// Everything that is shown below and above the figures.
public sealed partial class Figures
{
    /// The free grass between the infielders' feet and the heads at the plate, on both sides of the mound.
    const float FreeStrip = -328, BesideMound = 280, NextToMound = 200, WayOut = 430, Slightly = 180, Step = 20, FarthestAside = 320,
        FarthestDown = 100, RoomForSteps = 20;

    /// At the catcher's feet, measured from the middle.
    static readonly Vector2 BesideCatcher = new(190, -505);

    /// Between two infielders, above runners who score.
    static readonly Vector2 OverRunners = new(315, -255);

    /// Beside the plate, below a batter who runs to first base.
    static readonly Vector2 BelowBatter = new(962, -510);

    /// The figures that an order is for.
    IEnumerable<FigurePlace> TargetsOf(Tactics order) =>
        order.ToHitter() ? Seen(Batters)
        : order.ToFirstRunner() ? OnBase(0)
        : order.ToSecondRunner() ? OnBase(1)
        : order.ToThirdRunner() ? OnBase(2)
        : order.ToAllRunner() ? Enumerable.Range(0, bases.Length).Where(index => IsTaken((Runner)index)).SelectMany(OnBase)
        : order.ToPitcher() ? Seen([PlaceOf(Position.Index.Pitcher)])
        : order.ToCatcher() ? Seen([PlaceOf(Position.Index.Catcher)])
        : order.ToInfielder() ? Seen(fielders.Where(place => place.IsInfielder))
        : order.ToOutfielder() ? Seen(fielders.Where(place => place.IsOutfielder))
        : order.ToDefence() ? Seen(fielders.Where(place => place.Role != Position.Index.Pitcher))
        : [];

    /// Also includes the figure who is about to take her lead, although she isn't visible yet.
    IEnumerable<FigurePlace> OnBase(int index) => [.. Seen([bases[index]]), leads[index]];

    /// Marks the figures that an order is for until the play is over.
    public void SetCurrentTacticEffect(Tactics tactic)
    {
        if (tactic.MasterTactic is not { } order)
        {
            Log.Error($"No table knows the order {tactic.Id}");
            return;
        }
        foreach (var target in TargetsOf(tactic)) target.TacticEffect.Show(order.groupId);
    }

    public void HideTactics()
    {
        foreach (var place in places) place.TacticEffect.Object.Active = false;
    }

    /// The nearest place, at the same height or lower, where text of this size covers as little as possible of the heads.
    public Vector2 ClearOfHeads(Vector2 spot, Vector2 size)
    {
        SKRect[] heads = [.. Seen(places).Select(place => place.Head)];     // hidden figures also count, because they return before the text disappears
        var room = size + new Vector2(2 * RoomForSteps);
        return Places().MinBy(place => (Covered(place), Vector2.Distance(place, spot)));

        IEnumerable<Vector2> Places()
        {
            yield return spot;
            for (float down = 0; down <= FarthestDown; down += Step)
                for (float aside = -FarthestAside; aside <= FarthestAside; aside += Step)
                    if (MathF.Abs(spot.X + aside - Screen.Width / 2) < (Screen.Width - room.X) / 2) yield return spot + new Vector2(aside, -down);
        }

        float Covered(Vector2 place)
        {
            var words = SKRect.Create(place.X - room.X / 2, place.Y - room.Y / 2, room.X, room.Y);
            return heads.Select(head => SKRect.Intersect(words, head)).Sum(part => part.Width * part.Height);
        }
    }

    /// The place for the result: as close to the play as possible without covering a head.
    public Vector2 LabelPlaceFor(IUsableAtBat atBat)
    {
        float middle = Screen.Width / 2, aside = (atBat.IsStealBase() ? TagPlaceFor(atBat).Spot : Watched).X - middle;
        if (!atBat.IsStealBase() && (!atBat.IsBat() || atBat.GetDefensePlayerForDirection() == Position.Index.Catcher))
        {
            // Avoids the batter's way. After a strikeout she goes back on the side of her box.
            bool isLeft = !atBat.IsStrikeOut() || BoxPlaceOf(atBat.Batter.OrderMember) == leftBatter;
            return new(middle + (isLeft ? -BesideCatcher.X : BesideCatcher.X), BesideCatcher.Y);
        }
        // Text in the middle moves aside for the next batter, who comes from her bench. A hit stays on the side of first base,
        // because nobody would look for it at third. The same is true for a double play, which ends at first.
        float side = atBat.IsDoublePlay() ? 1 : MathF.Abs(aside) > Slightly ? MathF.Sign(aside) : atBat.IsPlayerTurn || atBat.IsHit() ? 1 : -1;
        // If nobody runs to second, there is room right below the fielder.
        if (atBat.IsOut() && !atBat.IsOffenceScored() && atBat.BeforeGameSituation?.baseSituation.IsFirst == false)
            return new(middle + side * Math.Clamp(MathF.Abs(aside), NextToMound, WayOut), FreeStrip);
        if (side > 0 && !atBat.IsHomeRun() && !atBat.IsStealBase())
        {
            if (atBat.IsPlayerTurn) return BelowBatter;
            return new(middle + OverRunners.X, OverRunners.Y);      // above the rival's next batter, who comes from there
        }
        if (atBat.IsHomeRun() || side < 0 && atBat.IsOffenceScored()) return new(middle + side * OverRunners.X, OverRunners.Y);
        return new(middle + side * Math.Clamp(MathF.Abs(aside), BesideMound, WayOut), FreeStrip);
    }
}
