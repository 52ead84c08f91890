using Quorvin.Match.Game.NeoUi;
using Quorvin.Model.Master;

namespace Quorvin.Match.Data;

/// An order of the skipper, and whether its half has ended as its card has promised. That alone decides, at bat as in the field: of two orders for the same run both have worked, or neither.
public sealed class OrderCall(Tactic order, IUsableAtBat now, AimChance promise)
{
    readonly ulong batter = now.Batter.memberId;
    readonly List<IUsableAtBat> scoring = [];

    bool hasBatted;

    public Tactic Order => order;
    public int Inning { get; } = now.InningNumber;
    public bool IsTop { get; } = now.TopFlag;
    public bool IsOwnTurn { get; } = now.IsPlayerTurn;
    public AimChance Promise => promise;

    /// Null until it is decided.
    public bool? HasWorked { get; private set; }

    /// How it ended, in a few words.
    public string Outcome { get; private set; } = "";

    /// On which runs came in until it was decided.
    public IEnumerable<IUsableAtBat> ScoringPlays => scoring;

    /// A later order is praised for the same runs: nobody shall count them twice.
    public void ShareRuns() => Outcome = Localize.I.Get("MatchOutlookOwnShared");

    public bool IsFor(IUsableAtBat play) => (Inning, IsTop, batter) == (play.InningNumber, play.TopFlag, play.Batter.memberId);

    /// <returns>Null as long as it isn't decided, unless something went wrong with it. The play itself stands on the field.</returns>
    public OrderNews? See(IUsableAtBat play)
    {
        bool isOwnPlay = !hasBatted;
        hasBatted |= !play.IsStealBase() && !play.IsCaughtLeaning();
        if (HasWorked != null) return null;
        if (play.IsOffenceScored()) scoring.Add(play);
        if (scoring.Sum(run => run.Point()) >= promise.Aim.Runs) return End(IsOwnTurn, Answer(play, hasScored: true));
        if (play.IsEndOffense()) return End(!IsOwnTurn, Answer(play, hasScored: false));
        return isOwnPlay && play.MishapOf(order) is { } mishap ? new(order, Localize.I.Get(mishap), IsGood: false) : null;
    }

    OrderNews End(bool hasWorked, string outcome)
    {
        (HasWorked, Outcome) = (hasWorked, outcome);
        return new(order, outcome, hasWorked);
    }

    string Answer(IUsableAtBat play, bool hasScored)
    {
        var after = play.AfterGameSituation;
        string aim = (promise.Aim.Key, after.OffenceScore > after.DefenseScore) switch
        {
            ("MatchOutlookCatchUp", true) => "MatchOutlookLead",        // more than was asked for
            ("MatchOutlookKeepLead", true) => "MatchOutlookStayLevel",
            var (key, _) => key,
        };
        return hasScored && aim == "MatchOutlookOwn" && play.Point() > 1 ? Localize.I.Format("MatchOutlookOwnRuns", play.Point())
            : Localize.I.Get($"{aim}{(hasScored == IsOwnTurn ? "Kept" : hasScored ? "Lost" : "Missed")}");
    }
}
