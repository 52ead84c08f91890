using Quorvin.Match.Game.NeoUi;
using Quorvin.Model.Master;

namespace Quorvin.Match.Data;

/// An order of the skipper, and what has come of it. It has paid off where nobody can argue: the play after it did what the order is for,
/// and the chance on its card came true.
public sealed class OrderCall(Tactic order, IUsableAtBat now)
{
    readonly ulong batter = now.Batter.memberId;
    readonly int runsBefore = now.AfterGameSituation.OffenceScore;
    int runs;
    bool isHalfOver;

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

    /// Whether that chance has come true. Null as long as it still may, and without one.
    public bool? HasComeTrue =>
        Promise?.Aim is not { } aim ? null : aim.IsReach ? !Play?.IsOut() : runs >= aim.Runs ? !aim.IsKeptAway : isHalfOver ? aim.IsKeptAway : null;

    /// Its play did what it is for. That is golden on the field, so it is counted at the end.
    public bool HasWorked => !WasSpared && IsMerit;

    /// Without a promise the runs of its half tell.
    public bool HasPaidOff => !IsChange && HasWorked && (Promise == null ? IsOwnTurn == runs > 0 : HasComeTrue == true);

    // Nobody is praised for what her card has advised against.
    bool IsMerit => Promise is not { Gain: < 0 } && Play?.IsMeritOf(order) == true;

    /// Praise or regret only where the play and the chance agree. Else what became of the chance, and that it has worked where it is counted as such.
    public string Verdict => Localize.I.Format(Play?.HasGotOnlyOne(order) == true ? "MatchCallOnlyOne"
        : WasSpared ? Play!.InsteadOf(order)
        : HasPaidOff ? "MatchResultOrdersPaidOff"
        : HasWorked ? runs == 0 ? "MatchResultOrdersWorkedNoRun" : IsOwnTurn ? "MatchResultOrdersWorkedFew" : "MatchResultOrdersWorkedLost"
        : HasComeTrue != true ? "MatchResultOrdersInVain"
        : runs == 0 ? IsOwnTurn ? "MatchResultOrdersNoRun" : "MatchResultOrdersHeld"
        : IsOwnTurn ? "MatchResultOrdersAnyway" : "MatchResultOrdersFew", runs);

    /// Whether the chance on its card has come true, once its half is over: the number was about all of it, not this batter alone. Empty
    /// where it was about her, or its moment never came.
    /// Nor does anybody hear of it beside runs that would seem to say the opposite: some were in before it, or it was about more of them.
    public string Echo => !IsChange && !WasSpared && Promise is { Aim: { IsReach: false, IsAnother: false } aim, After: var chance }
        && HasComeTrue is { } hasCome && hasCome == (runs > 0 == IsOwnTurn)
        ? Localize.I.Format(!hasCome ? "MatchHalfChanceMissed" : IsOwnTurn ? "MatchHalfChanceTrue" : "MatchHalfChanceHeld", chance, aim.Hope) : "";

    /// The chance on its card, while its play is over and the half may still make it come true.
    public int? OpenChance => !IsChange && !WasSpared && Play != null && HasComeTrue == null ? Promise?.After : null;

    /// Null until one has decided.
    public IUsableAtBat? Play { get; private set; }

    /// Its moment never came, and its energy is back: nobody counts it.
    public bool WasSpared { get; private set; }

    public bool IsFor(IUsableAtBat play) => Reliever == null && (Inning, IsTop, batter) == (play.InningNumber, play.TopFlag, play.Batter.memberId);

    /// <param name="play">Any of its half, from the order on.</param>
    /// <returns>Null unless this play has decided it.</returns>
    public OrderNews? See(IUsableAtBat play, Func<int, int>? repaid = null)
    {
        (runs, isHalfOver) = (play.AfterGameSituation.OffenceScore - runsBefore, play.IsEndOffense() || play.EndsMatch());
        if (Reliever != null || Play != null || !play.Decides(order)) return null;
        Play = play;
        bool hasGoneWell = play.HasGoneWell(order);
        // A stolen base has its own scene and its own words, and so has a throw after which the runner was safe.
        bool isTold = order.groupId == TacticGroup.Steal && hasGoneWell || order.groupId == TacticGroup.PickOffThrow && !play.IsCaughtLeaning();
        if (isTold) return null;
        int energy = repaid?.Invoke(order.groupId) ?? 0;
        // Nobody runs hard for a walk or a home run: no order boasts of what went well without it. It says so, or the player would look for what it has done.
        WasSpared = !IsChange && energy > 0;
        string outcome = play.HasGotOnlyOne(order) ? "MatchCallOnlyOne" : WasSpared ? play.InsteadOf(order) : play.OutcomeOf(order);
        string words = Localize.I.Format(outcome, play.Point());
        return new(order, energy > 0 ? Localize.I.Format("MatchCallRepaid", words, energy) : words, HasWorked);
    }
}
