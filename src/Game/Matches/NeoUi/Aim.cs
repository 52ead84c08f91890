namespace Quorvin.Match.Game.NeoUi;

using Quorvin.Match.Data;

/// What a half-inning is about: that the side at bat scores a number of runs, or in the field that it doesn't. A higher chance is
/// always better.
/// <param name="Key">The text key of its name.</param>
/// <param name="IsKeptAway">Whether the chance is that the runs are prevented.</param>
public readonly record struct Aim(string Key, int Runs, bool IsKeptAway = false)
{
    // If the rivals are this many times as likely to score two runs as none, the first run is almost certain, and the question is
    // about the second. Only with a runner in scoring position.
    const double FirstIsCertain = 4;

    // A lower limit for two cases. One is a large difference in the score, so that one run changes little. The other is a half
    // whose cards were already about two runs: they shouldn't change after a single out, because the chance would seem to fall.
    const double FirstMattersLittle = 0.4;

    /// The text key for what the chance is about, independent of the score, so that the cards of two moments can be compared.
    /// Null if the score decides.
    public string? Measure { get; init; }

    /// Runs have already scored in this half, and the next one counts.
    public bool IsAnother { get; init; }

    /// The runs bring the side closer, but don't tie the match.
    public bool IsToComeBack { get; init; }

    /// Nobody has scored yet, so the next run is the first of the match.
    public bool IsFirst { get; init; }

    /// The full name of the chance, for places without other context.
    public string ChanceName => Localize.I.Format(ChanceKey, Hope);

    /// The same for the heading of the cards, with the changing part highlighted.
    public string MarkedChanceName => Localize.I.Format(ChanceKey, $"<color=ink.textAccentOnDark>{Hope}</color>");

    /// The player's side leads in the last half and only has to hold the lead. If the rivals tie, the match isn't lost yet.
    bool IsLeadHeld => IsKeptAway && PlainKey == "MatchOutlookWin";

    string ChanceKey => IsLeadHeld ? "MatchOutlookChanceHeld" : IsReach ? "MatchOutlookChanceNow" : "MatchOutlookChance";

    /// It is only about this batter getting on base, not about runs.
    public bool IsReach => Runs == 0;

    /// For example "They don't score", in the words of the cards.
    public string Hope => Localize.I.Get(IsLeadHeld ? "MatchOutlookHoldChance" : $"{Measure ?? PlainKey}{(IsAnother ? "More" : "")}Chance");

    /// The same in one or two words.
    public string ShortKey => $"{Measure ?? PlainKey}Short";

    /// The short name is that of a danger: a big inning of the rivals.
    public bool IsRisk => IsKeptAway && Runs > 1;

    /// The same as a call to the team.
    public string CallKey => IsToComeBack ? "MatchOutlookComeBackCall"
        : IsFirst && PlainKey is "MatchOutlookLead" or "MatchOutlookStayLevel" ? $"{Key}FirstCall" : $"{Key}Call";

    string PlainKey => Key.EndsWith("More", StringComparison.Ordinal) ? Key[..^4] : Key;

    /// The two aims of a moment: a single run and a big inning, or in the last half, what is still needed.
    /// - The smaller number of runs comes first, unless the rivals will almost certainly score it.
    /// - If no swing can save the last half, the batter only has to get on base.
    /// <param name="hasScored">Runs have already scored in this half, and only further runs count.</param>
    /// <param name="wasForTwo">The last question was about two runs, and none has scored since.</param>
    public static Aim[] In(MatchMoment now, bool bats, bool hasScored = false, bool wasForTwo = false)
    {
        bool isFar = bats && now is { MayEnd: true, IsWithinOneSwing: false };
        bool isForScore = now.MayEnd;
        int[] runs = !isForScore ? [1, 2]
            : now.Lead >= 0 ? [1]
            : isFar ? [0, -now.Lead] : [-now.Lead, 1 - now.Lead];
        // With full bases, a lead of two runs has to be held; a scoreless inning is no longer the aim.
        bool isFarApart = now is { Lead: < 0, IsClose: false } or { Lead: < -1, HasFullBases: true };
        bool mayBeOneTooMany = now is { IsLate: true, Lead: 0 or -1 };
        bool isForTwo = !bats && !isForScore && !mayBeOneTooMany && now.HasScorer
            && now.ChanceOf(2) > (isFarApart || wasForTwo ? FirstMattersLittle : FirstIsCertain) * (1 - now.ChanceOf(1));
        var aims = runs.Select(count => new Aim($"MatchOutlook{Name(count)}", count, IsKeptAway: !bats)
        {
            Measure = isForScore ? null : $"MatchOutlook{(bats ? "Own" : "Rival")}{(count > 1 ? "Big" : "")}", IsAnother = hasScored && !isForScore,
            IsToComeBack = bats && !hasScored && count > 0 && now.Lead + count < 0,
        });
        return isForTwo ? [.. aims.Reverse()] : [.. aims];

        string Name(int count) => (bats, now.Lead + count) switch
        {
            (true, 0) => "CatchUp",
            (true, 1) => now.EndsWithLead ? "Win" : "Lead",
            (false, 0) => now.IsInLastHalf ? "Win" : "KeepLead",
            (true, < 0) when count == 0 => "Reach",
            // before that, it makes no sense to speak of a tie
            (false, 1) when now.Half > 1 && !(isForTwo && count > 1) => now.EndsWithLead ? "NoLoss" : "StayLevel",
            _ => $"{(bats ? "Own" : "Rival")}{(count > 1 ? "Big" : "")}{(hasScored ? "More" : "")}",
        };
    }
}
