namespace Quorvin.Match.Game.Play;

using System.Numerics;
using Quorvin.Match.Data;
using Position = Quorvin.Model.Position;

// What is shown below and above the figures.
public sealed partial class LittleCharacter
{
    static readonly Vector2 HomeRunLabel = new(640, -196), BelowFeet = new(0, -24), BesidePitcher = new(45, -24);

    /// Whom an order is for. The one who is about to lead off counts although nobody sees her yet.
    public SceneObject[] GetTargetCharacter(Tactics tactic, bool isIncludeLead) =>
        tactic.ToHitter() ? [.. BatterLittleCharacter]
        : tactic.ToFirstRunner() ? OnBase(0, isIncludeLead)
        : tactic.ToSecondRunner() ? OnBase(1, isIncludeLead)
        : tactic.ToThirdRunner() ? OnBase(2, isIncludeLead)
        : tactic.ToAllRunner() ? [.. AllRunnerLittleCharacter, .. isIncludeLead ? AllRunnerLeadLittleCharacter : []]
        : tactic.ToPitcher() ? [.. PitcherLittleCharacter]
        : tactic.ToCatcher() ? [.. CatcherLittleCharacter]
        : tactic.ToInfielder() ? [.. InfielderLittleCharacter]
        : tactic.ToOutfielder() ? [.. OutfielderLittleCharacter]
        : tactic.ToDefence() ? [.. DefenseLittleCharacter]
        : [];

    SceneObject[] OnBase(int runner, bool isIncludeLead) =>
        [.. GetLittleCharacter([Bases[runner]]), .. isIncludeLead ? GetLittleCharacter([Leads[runner]], isTestActive: false) : []];

    /// Marks whom an order is for, until the play is over.
    public void SetCurrentTacticEffect(Tactics tactic)
    {
        if (tactic.MasterTactic is not { } order)
        {
            Log.Error($"No table knows the order {tactic.Id}");
            return;
        }
        foreach (var target in GetTargetCharacter(tactic, isIncludeLead: true)) target.Get<LittleCharacterBase>()!.TacticEffect.Show(order.groupId);
    }

    public void SetInActiveCurrentTacticEffect()
    {
        foreach (var place in places.Values) place.TacticEffect.Object.Active = false;
    }

    /// Who tags a runner that steals.
    public LittleCharacterBase TagPlaceFor(IUsableAtBat steal) => places[steal.IsStealBaseThird() ? "ThirdbasemanTouch" : "ShortstopTouch"];

    /// Over the head of whoever dealt with the ball, or of the batter. At the feet of an outfielder, or it would lie on the scoreboard.
    public Vector2 LabelPlaceFor(IUsableAtBat atBat)
    {
        if (atBat.IsHomeRun()) return HomeRunLabel;
        if (atBat.IsBat() && atBat.GetDefensePlayerForDirection() is >= Position.Index.Left and var outfielder)
            return PlaceOf(outfielder).CloseSpot + (outfielder == Position.Index.Center ? BesidePitcher : BelowFeet);
        bool isClose = atBat.IsBat();
        var place = atBat.IsStealBase() ? TagPlaceFor(atBat)
            : isClose && atBat.GetDefensePlayerForDirection() is { } fielder ? PlaceOf(fielder)
            : BoxPlaceOf(atBat.Batter.OrderMember);
        return (isClose ? place.CloseSpot : place.Spot) + new Vector2(0, place.Rect.Height * (isClose ? place.CloseScale : 1) * 0.8f + 22);
    }
}
