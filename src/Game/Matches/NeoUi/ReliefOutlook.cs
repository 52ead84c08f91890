namespace Quorvin.Match.Game.NeoUi;

using Quorvin.Match.Data;
using Quorvin.Scene.MatchSetting;

/// Compares a pitcher from the bench with the current one. The chances on the cards only cover this inning, but she stays until the
/// end of the match. So the runs still expected decide. They hardly depend on outs and runners, and the advice doesn't change with
/// every batter.
public sealed class ReliefOutlook
{
    // In percent, for this inning alone. A change that brings less isn't worth a stop.
    const int WorthAChange = 5;

    // The part of the runs still expected that she has to save to be better, and to be worth a stop.
    const double BetterPart = 0.1, ClearPart = 0.25;

    // In runs. Less than the first isn't mentioned on the card, and less than the second is lost when rounded.
    const double WorthSaving = 0.5, Visible = 0.1;

    readonly string name;
    readonly Lazy<(double Saved, double Part)> runs;        // until the end of the match

    public ReliefOutlook(Tactics order, PlayerBase coming, AtBatOutlook now)
    {
        name = coming.LastName;
        Brings = now.Of(order, coming)!;
        runs = new(() => RunsAhead.Now is > 0 and var before && before - RunsAhead.With(order, coming) is var saved ? (saved, saved / before) : default);
    }

    /// With the best pitcher on the bench. Null if the pitcher can't be replaced now.
    public static ReliefOutlook? OfBest()
    {
        if (PitcherWatch.Relief is not { } order) return null;
        var now = new AtBatOutlook();
        return SubstitutionCandidates.ComingIn(order, now) is [var best, ..] ? new(order, best, now) : null;
    }

    static PitcherWatch Pitchers => Context.GameData!.stopSetting.Pitchers;

    /// The effect on this inning.
    public OrderOutlook Brings { get; }

    /// By how much she raises the main chance of this inning, in percent.
    public int Gain => Brings.Main.Gain;

    /// She would allow fewer runs until the end of the match.
    public bool IsBetter => runs.Value.Part >= BetterPart;

    /// The change is worth a stop of the match.
    public bool IsClearlyBetter => IsBetter && (SavesRuns && runs.Value.Part >= ClearPart || Gain >= WorthAChange);

    /// It makes no great difference which of them pitches.
    public bool IsAlike => Math.Abs(runs.Value.Part) < BetterPart;

    /// She is enough of an improvement. In the first innings the difference has to be larger.
    public bool IsWorthIt => !PitcherWatch.MayFinishShutout && (OrderMenu.IsTimeForChanges ? IsBetter : IsClearlyBetter);

    /// The match has stopped for a change of pitchers, or the pitcher is tired and this one would do better. The player then has the
    /// choice, even if the effect is small.
    public bool IsNeeded => !Pitchers.IsKept
        && (MatchStopSetting.IsAboutRelief || Context.LogicCore.IsPitcherTired && IsWorthIt && Gain >= OrderOffer.Least);

    /// It makes sense to bring her in. A pitcher who isn't tired is only replaced by one who is better until the end of the match.
    public bool IsAdvised => IsNeeded || !Pitchers.IsKept && OrderMenu.IsTimeForChanges && IsWorthIt;

    /// The change gets a card. Smaller improvements are listed among the other orders.
    public bool IsWorthACard => IsNeeded || IsAdvised && Gain >= WorthAChange;

    /// The chance on her card agrees with the advice, which also considers the runs until the end of the match.
    public bool IsSeenInChance => IsBetter ? Gain >= OrderOffer.Least || runs.Value.Saved < Visible : Gain < OrderOffer.Least;

    /// She would also help in the next innings.
    public bool SavesRuns => runs.Value.Saved >= WorthSaving;

    /// Why the current pitcher should leave. Empty if she should stay.
    public string Reason => IsWorthIt ? Localize.I.Format("MatchBenchRelieveBetter", name) : "";
}
