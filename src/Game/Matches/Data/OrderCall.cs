using Quorvin.Match.Game.NeoUi;
using Quorvin.Model.Master;

namespace Quorvin.Match.Data;

/// An order of the player and its result. It has paid off only if both are true: the play did what the order was for, and the
/// chance on its card came true.
public sealed class OrderCall(Tactic order, IUsableAtBat now)
{
    // In percent.
    const int EvenChance = 50;

    readonly ulong batter = now.Batter.memberId;
    readonly int runsBefore = now.AfterGameSituation.OffenceScore;
    int runs;
    bool isHalfOver;

    public Tactic Order => order;
    public int Inning { get; } = now.InningNumber;
    public bool IsTop { get; } = now.TopFlag;
    public bool IsOwnTurn { get; } = now.IsPlayerTurn;

    /// A team member came in with this order. What she does then is her own merit.
    public bool IsChange => order.groupId is TacticGroup.PinchHitter or TacticGroup.Relief;

    /// The member id of the pitcher who came in with this order.
    public ulong? Reliever { get; init; }

    /// Her record as the pitcher in this match.
    public RecordCalculator.Record? OnMound => Reliever is { } id ? Context.GameData!.Record.Records.Find(record => record.TeamCharacter!.id == id) : null;

    /// The chance shown on its card.
    public AimChance? Promise { get; init; }

    /// Whether that chance has come true. Null while this is still open, and without a chance.
    public bool? HasComeTrue =>
        Promise?.Aim is not { } aim ? null : aim.IsReach ? !Play?.IsOut() : runs >= aim.Runs ? !aim.IsKeptAway : isHalfOver ? aim.IsKeptAway : null;

    /// The play did what the order was for. Such an order is golden on the field and counted at the end.
    public bool HasWorked => !WasSpared && IsMerit;

    /// Without a chance on the card, the runs of its half decide.
    public bool HasPaidOff => !IsChange && HasWorked && (Promise == null ? IsOwnTurn == runs > 0 : HasComeTrue == true);

    // If the order lowered all chances, its success isn't praised, except for a home run: that is what a swing for power is for.
    bool IsMerit => Play?.IsMeritOf(order) == true && (Promise is not { Gain: < 0, IsTraded: false } || Play.IsHomeRun());

    /// Praise or regret is only shown if the play and the chance agree. Otherwise the text says what became of the chance, and
    /// whether the order has worked.
    public string Verdict => Localize.I.Format(Play?.HasGotOnlyOne(order) == true ? "MatchCallOnlyOne"
        : WasSpared ? Play!.InsteadOf(order)
        : HasPaidOff ? "MatchResultOrdersPaidOff"
        : HasWorked ? runs == 0 ? "MatchResultOrdersWorkedNoRun" : IsOwnTurn ? "MatchResultOrdersWorkedFew" : "MatchResultOrdersWorkedLost"
        : HasComeTrue != true ? "MatchResultOrdersInVain"
        : runs == 0 ? IsOwnTurn ? "MatchResultOrdersNoRun" : "MatchResultOrdersHeld"
        : IsOwnTurn ? "MatchResultOrdersAnyway" : "MatchResultOrdersFew", runs);

    /// Whether the chance on the card has come true, told at the end of the half, since the chance was about the whole half.
    /// Empty if the chance was about this batter alone, or if the order never came into play. Also empty if the runs of the half
    /// would seem to contradict it, because some of them came before the order or the chance was about several runs, and if the
    /// player has read another chance since. A success against the odds names the chance; otherwise that would sound like a report.
    public string Echo => !IsChange && !WasSpared && Context.GameData?.ShownChances.IsLast(batter) != false
        && Promise is { Aim: { IsReach: false, IsAnother: false } aim, After: var chance }
        && HasComeTrue is { } hasCome && hasCome == (runs > 0 == IsOwnTurn)
        ? Localize.I.Format((hasCome, IsLikely: chance >= EvenChance, IsOwnTurn) switch
        {
            (false, IsLikely: false, _) => "MatchHalfChanceMissed",
            (false, IsLikely: true, _) => "MatchHalfChanceWasted",
            (true, IsLikely: false, true) => "MatchHalfChanceTrue",
            (true, IsLikely: false, false) => "MatchHalfChanceHeld",
            (true, IsLikely: true, true) => "MatchHalfChanceTaken",
            (true, IsLikely: true, false) => "MatchHalfChanceKept",
        }, chance, aim.Hope) : "";

    /// The chance on the card if the order's play is over, but the half may still make the chance come true.
    public int? OpenChance => !IsChange && !WasSpared && Play != null && HasComeTrue == null ? Promise?.After : null;

    /// The play that has decided about the order; null until there is one.
    public IUsableAtBat? Play { get; private set; }

    /// The order never came into play and its energy was given back, so it doesn't count.
    public bool WasSpared { get; private set; }

    public bool IsFor(IUsableAtBat play) => Reliever == null && (Inning, IsTop, batter) == (play.InningNumber, play.TopFlag, play.Batter.memberId);

    /// <param name="play">Any play of the same half after the order.</param>
    /// <returns>Null unless this play has decided about the order.</returns>
    public OrderNews? See(IUsableAtBat play, Func<int, int>? repaid = null)
    {
        (runs, isHalfOver) = (play.AfterGameSituation.OffenceScore - runsBefore, play.IsEndOffense() || play.EndsMatch());
        if (Reliever != null || Play != null || !play.Decides(order)) return null;
        Play = play;
        bool hasGoneWell = play.HasGoneWell(order);
        // A stolen base, and a pick-off throw that fails, already have their own scene and text.
        bool isTold = order.groupId == TacticGroup.Steal && hasGoneWell || order.groupId == TacticGroup.PickOffThrow && !play.IsCaughtLeaning();
        if (isTold) return null;
        int energy = repaid?.Invoke(order.groupId) ?? 0;
        // An order to run hard, for example, has no effect on a walk or a home run. The text says so, or the player would wonder
        // what the order has done.
        WasSpared = !IsChange && energy > 0;
        string outcome = play.HasGotOnlyOne(order) ? "MatchCallOnlyOne" : WasSpared ? play.InsteadOf(order) : play.OutcomeOf(order);
        string words = Localize.I.Format(outcome, play.Point());
        return new(order, energy > 0 ? Localize.I.Format("MatchCallRepaid", words, energy) : words, HasWorked);
    }
}
