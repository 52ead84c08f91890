using Quorvin.Match.Data;
using Position = Quorvin.Model.Position;

namespace Quorvin.Scene.MatchResult;

/// What tells why a match was lost.
public sealed record Loss
{
    const double Tired = 35;

    /// How many of each are enough to lose by, and from how much stronger a rival on it is no wonder.
    const double ManyRunsOffTired = 2, ManyStrikeouts = 9, ManyLeft = 8, ManyHits = 11, FewHits = 5, Stronger = 0.1;
    const int Close = 2, SpareEnergy = 8;

    public int Behind { get; init; }
    public int Hits { get; init; }
    public int Strikeouts { get; init; }
    public int LeftOnBase { get; init; }
    public int Energy { get; init; } // that nobody has used
    public int HitsAllowed { get; init; }

    /// By a pitcher who had nothing left while another one could have come, from that inning on.
    public int RunsOffTired { get; init; }
    public int TiredSince { get; init; }

    /// The rival's team beside the player's: 0.1 is a tenth more.
    public double Gap { get; init; }

    public static Loss Of(Game match)
    {
        var own = match.innings.Where(half => half.isPlayerTurn).ToList();
        IUsableAtBat[] batting = [.. own.SelectMany(half => half.atBats)],
            pitching = [.. match.innings.Where(half => !half.isPlayerTurn).SelectMany(half => half.atBats)];
        bool hasRelief = Array.Exists(match.playerTeam.members,
            member => member is { position: Position.Index.Bench, pitchingHistory.history.Count: 0 } && member.PlayerCharacter?.IsPitcher() == true);
        IUsableAtBat[] tired = hasRelief ? Array.FindAll(pitching, atBat => atBat.Pitcher.Stamina < Tired) : [];
        return new()
        {
            Behind = match.rivalScore - match.playerScore,
            Hits = batting.Count(atBat => atBat.IsHit()), Strikeouts = batting.Count(atBat => atBat.IsStrikeOut()),
            LeftOnBase = own.Sum(half => half.EndSituation?.NumOfBaseRunner ?? 0),
            Energy = match.LogicCore.Simulator == null ? 0 : match.LogicCore.RemainCost,
            HitsAllowed = pitching.Count(atBat => atBat.IsHit()),
            RunsOffTired = tired.Sum(atBat => atBat.Point()), TiredSince = tired.FirstOrDefault()?.InningNumber ?? 0,
            Gap = match.rivalTeam.teamGradeScore / (double)Math.Max(1, match.playerTeam.teamGradeScore) - 1,
        };
    }

    /// The reason that weighs most, and what to do about it, in the words of the captain.
    public string Words => Heaviest.Words;

    /// Whom the captain wants to train: pitchers, hitters, or with null nobody in particular.
    public bool? TrainsPitchers => Heaviest.TrainsPitchers;

    (double Weight, string Words, bool? TrainsPitchers) Heaviest => Reasons().MaxBy(reason => reason.Weight);

    IEnumerable<(double Weight, string Words, bool? TrainsPitchers)> Reasons()
    {
        yield return (RunsOffTired / ManyRunsOffTired, Say("Tired", TiredSince), null);
        yield return (Gap / Stronger, Say("Stronger"), null);
        yield return (Strikeouts / ManyStrikeouts, Say("Strikeouts", Strikeouts), false);
        yield return Energy >= SpareEnergy
            ? (LeftOnBase / ManyLeft, Say("Energy", LeftOnBase, Energy), null)
            : (LeftOnBase / ManyLeft, Say("LeftOnBase", LeftOnBase), false);
        yield return (HitsAllowed / ManyHits, Say("Hits", HitsAllowed), true);
        yield return (FewHits / Math.Max(1, Hits), Say("FewHits", Hits), false);
        if (Behind <= Close) yield return (1, Say("Close"), null);
    }

    static string Say(string reason, params object[] figures) => Localize.I.Format($"MatchResultLost{reason}", figures);
}
