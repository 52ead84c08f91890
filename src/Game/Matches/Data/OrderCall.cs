using Quorvin.Match.Game.NeoUi;
using Quorvin.Model.Master;

namespace Quorvin.Match.Data;

/// An order of the skipper, and the play that has decided about it. It has worked if it had a part in what went well; what later batters do is neither its merit nor its fault.
public sealed class OrderCall(Tactic order, IUsableAtBat now)
{
    readonly ulong batter = now.Batter.memberId;
    readonly int runsBefore = now.AfterGameSituation.OffenceScore;

    public Tactic Order => order;
    public int Inning { get; } = now.InningNumber;
    public bool IsTop { get; } = now.TopFlag;
    public bool IsOwnTurn { get; } = now.IsPlayerTurn;

    /// Somebody has come in by it. What she does then is her own merit.
    public bool IsChange => order.groupId is TacticGroup.PinchHitter or TacticGroup.Relief;

    /// Who has come to the mound by it.
    public ulong? Reliever { get; init; }

    /// Her day there.
    public RecordCalculator.Record? OnMound => Reliever is { } id ? Context.GameData!.Record.Records.Find(record => record.TeamCharacter!.id == id) : null;

    /// The chance on its card.
    public AimChance? Promise { get; init; }

    /// Whether that chance has come true, once its half is over. Empty where its own play has brought the run or the last out: that was plain to see. In the field the end of the half says it all.
    public string EchoAfter(Inning half)
    {
        if (Promise is not { After: var chance, Aim: { IsKeptAway: false } aim } || Play == null || Play.IsOffenceScored() || Play.IsEndOffense()) return "";
        bool hasScored = half.EndSituation!.OffenceScore - runsBefore >= aim.Runs;
        return Localize.I.Format(hasScored ? "MatchHalfChanceScored" : "MatchHalfChanceHeld", chance);
    }

    /// Null until one has decided.
    public IUsableAtBat? Play { get; private set; }

    public bool HasWorked => !IsChange && Play?.IsMeritOf(order) == true;

    /// That play went as it would have without the order.
    public bool HadNoPart => order.groupId is not (TacticGroup.PickOffThrow or TacticGroup.IntentionalWalk) && Play is { } play && play.HasHelped(order) == null;

    public bool IsFor(IUsableAtBat play) => Reliever == null && (Inning, IsTop, batter) == (play.InningNumber, play.TopFlag, play.Batter.memberId);

    /// <returns>Null unless this play has decided it.</returns>
    public OrderNews? See(IUsableAtBat play, Func<int, int>? repaid = null)
    {
        if (Reliever != null || Play != null || !play.Decides(order)) return null;
        Play = play;
        bool isMerit = play.IsMeritOf(order), hasGoneWell = play.HasGoneWell(order);
        // A stolen base has its own scene and its own words, and so has a throw after which the runner was safe.
        bool isTold = order.groupId == TacticGroup.Steal && hasGoneWell || order.groupId == TacticGroup.PickOffThrow && !play.IsCaughtLeaning();
        if (isTold) return null;
        if (repaid?.Invoke(order.groupId) is > 0 and var energy) return new(order, Localize.I.Format(play.IsError() ? "MatchCallRepaidByError" : "MatchCallRepaid", energy), false);
        // Nobody runs hard for a walk or a home run: no order boasts of what went well without it. It says so, or the player would look for what it has done.
        bool isNeeded = isMerit || !hasGoneWell || play.IsError() || play.HasHeldRunners(order);
        return new(order, Localize.I.Format(isNeeded ? play.OutcomeOf(order) : "MatchCallNotNeeded", play.Point()), isMerit);
    }
}
