namespace Quorvin.Match.Game.Play;

using System.Numerics;
using Quorvin.Match.Data;
using Position = Quorvin.Model.Position;

// What is shown below and above the figures.
public sealed partial class Figures
{
    const float BelowFeet = 24, BesidePitcher = 45;

    // Between the infielder who backs up the ball and the one at her base.
    const float LeftGap = 228, RightGap = 1046;

    static readonly Vector2 HomeRunLabel = new(640, -196);

    /// Whom an order is for.
    IEnumerable<FigurePlace> TargetsOf(Tactics order) =>
        order.ToHitter() ? Seen(Batters)
        : order.ToFirstRunner() ? OnBase(0)
        : order.ToSecondRunner() ? OnBase(1)
        : order.ToThirdRunner() ? OnBase(2)
        : order.ToAllRunner() ? Seen([.. Bases, .. Leads])
        : order.ToPitcher() ? Seen([Fielders[Position.Index.Pitcher]])
        : order.ToCatcher() ? Seen([Fielders[Position.Index.Catcher]])
        : order.ToInfielder() ? Seen(Infielders)
        : order.ToOutfielder() ? Seen(Outfielders)
        : order.ToDefence() ? Seen([Fielders[Position.Index.Catcher], .. Infielders, .. Outfielders])
        : [];

    /// The one who is about to lead off counts although nobody sees her yet.
    IEnumerable<FigurePlace> OnBase(int index) => [.. Seen([Bases[index]]), places[Leads[index]]];

    IEnumerable<FigurePlace> Seen(IEnumerable<string> names) => names.Select(name => places[name]).Where(place => place.Object.ActiveInTree);

    /// Marks whom an order is for, until the play is over.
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
        foreach (var place in places.Values) place.TacticEffect.Object.Active = false;
    }

    /// Who tags a runner that steals.
    public FigurePlace TagPlaceFor(IUsableAtBat steal) => places[steal.IsStealBaseThird() ? "ThirdbasemanTouch" : "ShortstopTouch"];

    /// Over the head of whoever dealt with the ball, or of the batter. At the feet of an outfielder, or it would lie on the scoreboard.
    public Vector2 LabelPlaceFor(IUsableAtBat atBat)
    {
        if (atBat.IsHomeRun()) return HomeRunLabel;
        if (atBat.IsBat() && atBat.GetDefensePlayerForDirection() is >= Position.Index.Left and var outfielder)
        {
            var spot = PlaceOf(outfielder).CloseSpot;
            return new(outfielder switch { Position.Index.Left => LeftGap, Position.Index.Right => RightGap, _ => spot.X + BesidePitcher }, spot.Y - BelowFeet);
        }
        bool isClose = atBat.IsBat();
        var place = atBat.IsStealBase() ? TagPlaceFor(atBat)
            : isClose && atBat.GetDefensePlayerForDirection() is { } fielder ? PlaceOf(fielder)
            : BoxPlaceOf(atBat.Batter.OrderMember);
        return (isClose ? place.CloseSpot : place.Spot) + new Vector2(0, place.Rect.Height * (isClose ? place.CloseScale : 1) * 0.8f + 22);
    }
}
