namespace Quorvin.Match.Game.NeoUi;

using Quorvin.Match.Data;

/// What a half inning is about: so many runs of the side at bat, or that they don't come. The higher its chance, the better.
/// <param name="Key">Of its name.</param>
/// <param name="IsKeptAway">It shows as the chance that they don't come.</param>
public readonly record struct Aim(string Key, int Runs, bool IsKeptAway = false)
{
    // With somebody on second or third. Once two runs are so many times as likely as none, the first is nearly sure, and only the second still open.
    const double Clearly = 4;

    // So much is enough in the field where the side at bat is so far behind that one run changes little, and where the cards have been about
    // two: an out doesn't change that at once, or the chance would seem to fall with it.
    const double Nearly = 0.4;

    /// Of what its chance is called: the next run, or the one after it, whatever that makes of the score, or the cards of two moments
    /// couldn't be compared. Null where the score decides.
    public string? Measure { get; init; }

    /// Runs have come in already in this half, and it is about the one after them.
    public bool IsAnother { get; init; }

    /// It brings her side nearer, and no more than that.
    public bool IsToComeBack { get; init; }

    /// Nobody has scored yet, and the next run is the first.
    public bool IsFirst { get; init; }

    /// What its chance is called where nothing beside it tells what it is about.
    public string ChanceName => Localize.I.Format(ChanceKey, Hope);

    /// Over the cards. What changes from half to half stands out of words that stay the same.
    public string MarkedChanceName => Localize.I.Format(ChanceKey, $"<color=ink.textAccentOnDark>{Hope}</color>");

    /// Who leads in the last half only has to keep it so. Caught up, she hasn't lost yet.
    bool IsLeadHeld => IsKeptAway && PlainKey == "MatchOutlookWin";

    string ChanceKey => IsLeadHeld ? "MatchOutlookChanceHeld" : IsReach ? "MatchOutlookChanceNow" : "MatchOutlookChance";

    /// It is about this batter alone, and no runs.
    public bool IsReach => Runs == 0;

    /// "They don't score", in the words of the cards.
    public string Hope => Localize.I.Get(IsLeadHeld ? "MatchOutlookHoldChance" : $"{Measure ?? PlainKey}{(IsAnother ? "More" : "")}Chance");

    /// Of it as a call to all who play.
    public string CallKey => IsToComeBack ? "MatchOutlookComeBackCall"
        : IsFirst && PlainKey is "MatchOutlookLead" or "MatchOutlookStayLevel" ? $"{Key}FirstCall" : $"{Key}Call";

    /// That an order makes it less likely. Runs that have come in already change nothing about that.
    /// <param name="isMain">It does harm, and doesn't only trade one aim for the other.</param>
    public string LossWords(bool isMain) => Runs == 1 && PlainKey is "MatchOutlookOwn" or "MatchOutlookLead"
        ? Localize.I.Get(isMain ? "MatchOutlookAnyLess" : "MatchOutlookOwnLess")
        : Localize.I.Format($"{PlainKey}Less", Runs);

    string PlainKey => Key.EndsWith("More", StringComparison.Ordinal) ? Key[..^4] : Key;

    /// One run or a big inning, named after what that makes of the score; in the last half, what is left to decide. The fewest that are still
    /// open come first. As long as no swing could save that half, the batter only has to get on base. Once the run is on base that would put
    /// her side ahead, nobody plays for the tie any more.
    /// <param name="hasScored">Runs have come in already, and only more of them count.</param>
    /// <param name="wasForTwo">So it was at the last question, and none has come in since.</param>
    public static Aim[] In(MatchMoment now, bool bats, bool hasScored = false, bool wasForTwo = false)
    {
        bool isFar = bats && now is { MayEnd: true, IsWithinOneSwing: false };
        // nothing is left to save energy for, and a clean inning to play for
        bool isSafe = !bats && now is { IsInLastHalf: true, IsWithinOneSwing: false };
        bool isForScore = now.MayEnd && !isSafe;
        int[] runs = !isForScore ? [1, 2]
            : now.Lead >= 0 ? [1]
            : isFar ? [0, -now.Lead]
            : bats && now.HasLeadOnBase ? [1 - now.Lead, -now.Lead] : [-now.Lead, 1 - now.Lead];
        // With full bases, a lead of two is to be kept, not a clean inning.
        bool isFarApart = !bats && (now is { Lead: < 0, IsClose: false } or { Lead: < -1, HasFullBases: true });
        bool mayBeOneTooMany = !bats && now is { IsLate: true, Lead: 0 or -1 };
        bool isForTwo = !isForScore && !mayBeOneTooMany && now.HasScorer
            && now.ChanceOf(2) > (isFarApart || wasForTwo ? Nearly : Clearly) * (1 - now.ChanceOf(1));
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
            // until then there is no tie to speak of
            (false, 1) when now.Half > 1 && !(isForTwo && count > 1) => now.EndsWithLead ? "NoLoss" : "StayLevel",
            _ => $"{(bats ? "Own" : "Rival")}{(count > 1 ? "Big" : "")}{(hasScored ? "More" : "")}",
        };
    }
}
