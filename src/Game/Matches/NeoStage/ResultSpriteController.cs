namespace Quorvin.Match.Animation.NeoStage;

using Quorvin.GUI;
using Quorvin.Match.Data;
using Position = Quorvin.Model.Position;

/// The words over a play: what it does to the score, whether it ends the game, its runs, and the kind of play. The largest word
/// is for a play that turns the match.
public sealed class ResultSpriteController : Component
{
    [Layout] readonly Text scoreSituation = null!, gameEnding = null!, baseSituation = null!;
    [Layout] readonly PosterTitle result = null!;

    /// She still has to trot home. The effect on the score is told when she gets there.
    bool isOnHerWay;

    public void SetResultSprite(IUsableAtBat atBat)
    {
        isOnHerWay = atBat.IsPlayerTurn && atBat.IsHomeRun() && !atBat.EndsMatch();
        string? situation = ScoreSituationOf(atBat), what = ResultOf(atBat);
        bool isTurn = situation != null && TurnsMatch(atBat);
        Write(scoreSituation, isOnHerWay || isTurn ? null : situation);
        Write(gameEnding, atBat.EndsMatch() ? "WalkOff" : atBat.WinsWithOut() ? "LastOut" : null);
        Write(baseSituation, BaseSituationOf(atBat) ?? (IsOwnIdea(atBat) ? "OwnIdea" : IsTradedForRunner(atBat) ? "BatterSafe" : null));
        Write(result, what,
            atBat.IsPlayerTurn ? atBat.IsHit() || atBat.IsSacrificeBunt() || atBat.IsOffenceScored() || atBat.HasMovedRunners() : EndsThreat(atBat) || atBat.WinsWithOut());
        if (BaseSituationOf(atBat) != null && (scoreSituation.Object.Active || gameEnding.Object.Active))
        {
            // With other words above, the runs would seem to belong to those.
            baseSituation.Object.Active = false;
            result.Value = PlayOf(atBat, what);
        }
        if (isTurn) WriteTurn(baseSituation, result, situation!, atBat, what);
    }

    /// The words are readable.
    public bool IsTold { get; private set; }

    /// Called by the animation, so that the score in the corner changes together with the words about it.
    public void CountRuns()
    {
        IsTold = true;
        if (!isOnHerWay) Context.Sequence?.Scorekeeper.ShowRuns();
    }

    internal static void Write(Text caption, string? words)
    {
        caption.Object.Active = words != null;
        if (words != null) caption.Key = $"MatchCutin{words}";
    }

    internal static void Write(PosterTitle caption, string? words, bool isHit)
    {
        caption.Object.Active = words != null;
        caption.IsGolden = isHit;
        if (words != null) caption.Value = Localize.I.Get($"MatchCutin{words}");
    }

    /// The play ties the match or takes the lead. The game's first run doesn't count, and a play that ends the match has its own
    /// words.
    public static bool TurnsMatch(IUsableAtBat atBat) => atBat.IsTurn() && !atBat.IsOffenceFirstPoint() && !atBat.EndsMatch();

    /// The kind of play stands above it in small letters.
    internal static void WriteTurn(Text above, PosterTitle title, string situation, IUsableAtBat atBat, string? play)
    {
        above.Value = PlayOf(atBat, play);
        above.Object.Active = above.Value != "";
        Write(title, situation, atBat.IsPlayerTurn);
    }

    /// The play with its runs: "Two-Run Home Run!".
    static string PlayOf(IUsableAtBat atBat, string? play)
    {
        string[] words = [.. new[] { BaseSituationOf(atBat), play }.OfType<string>().Select(word => Localize.I.Get($"MatchCutin{word}"))];
        return words is [var runs, var hit] ? Localize.I.Format("MatchCutinPlay", runs, hit) : string.Concat(words);
    }

    public static string? ScoreSituationOf(IUsableAtBat atBat)
    {
        if (atBat.WinsWithOut()) return null;
        if (EndsThreat(atBat)) return HasEscapedBefore ? "EscapeAgain" : "Escape";
        if (atBat.IsWalkOffOpponent() || atBat.IsWalkOff() && !atBat.IsOffenceReversed()) return null;
        string? turn = TurnOf(atBat);
        return turn == null || atBat.IsPlayerTurn ? turn : $"Rival{turn}";
    }

    /// How the play changes who leads, as seen by the side at bat. Null if it doesn't.
    public static string? TurnOf(IUsableAtBat atBat) => atBat.IsOffenceReversed() ? "Reverse"
        : atBat.IsOffenceEqualized() ? TieOf(atBat)
        : !atBat.IsTakeLead() ? null : atBat.IsOffenceFirstPoint() ? "TakeLead" : "GoAhead";

    /// A tie in the last inning saves the match, so it has its own words.
    static string TieOf(IUsableAtBat atBat) => atBat is { IsPlayerTurn: true, InningNumber: MatchCommon.InningMax } ? "LastTie" : "Tie";

    /// The rivals leave a runner in scoring position and haven't scored in this half.
    static bool EndsThreat(IUsableAtBat atBat) => !atBat.IsPlayerTurn && atBat.IsEndOffense() && atBat.BeforeGameSituation!.baseSituation.IsScoringArea
        && Context.GameData?.innings.LastOrDefault() is not { IsPlayerTurn: false, IsOffenceScored: true };

    static bool HasEscapedBefore => Context.GameData?.innings.SkipLast(1)
        .Any(half => half is { IsPlayerTurn: false, IsOffenceScored: false, atBats: [.., var last] }
        && last.IsEndOffense() && last.BeforeGameSituation!.baseSituation.IsScoringArea) == true;

    /// The runner tried to steal without an order.
    static bool IsOwnIdea(IUsableAtBat atBat) => atBat.IsPlayerTurn && atBat.IsStealBase() && Context.Sequence?.Data.OrderBehind(atBat) == null;

    /// The scene shows the runner who is out, so the words have to say that the batter is safe.
    static bool IsTradedForRunner(IUsableAtBat atBat) => atBat.IsPlayerTurn && atBat.IsForceOut() && !atBat.IsEndOffense();

    /// The words before the name of a hit, as in "Three-Run Triple".
    public static string? BaseSituationOf(IUsableAtBat atBat) => !atBat.IsHit() ? null : (atBat.Point(), atBat.IsHomeRun()) switch
    {
        (3, true) => "ThreeRunHomeRun",
        (2, true) => "TwoRunHomeRun",
        (3, false) => "ThreeRunClutch",
        (2, false) => "TwoRunClutch",
        (1, false) when ScoreSituationOf(atBat) == null => "Clutch",     // otherwise the effect on the score says enough
        _ => null,
    };

    /// Only successful bunts. A rival's bunt only counts if a run scores.
    public static string? BuntOf(IUsableAtBat atBat) =>
        !atBat.IsSacrificeBunt() ? null : atBat.IsOffenceScored() ? "Squeeze" : atBat.IsPlayerTurn ? "Bunt" : null;

    public static string HomeRunOf(IUsableAtBat atBat) => atBat.Point() == 4 ? "GrandSlam" : "HomeRun";

    public static string? ResultOf(IUsableAtBat atBat)
    {
        if (BuntOf(atBat) is { } bunt) return bunt;
        if (atBat.IsWalk() || atBat.IsError()) return !atBat.IsOffenceScored() ? null : atBat.IsWalk() ? "ScoringWalk" : "Error";
        if (atBat.IsSacrificefly()) return "SacrificeFly";
        if (atBat.IsDoublePlay()) return "DoublePlay";
        if (atBat.IsCaughtLeaning()) return "PickOff";
        if (atBat.IsPlayerTurn && atBat.IsOut() && !atBat.IsOffenceScored()) return atBat.IsForceOut() ? "RunnerOut" : atBat.HasMovedRunners() ? "MovedUp" : "Out";
        if (atBat.IsPlayerTurn && atBat.IsCaughtBattingOut()) return null;
        bool byPitcher = atBat.DefensePlayer == Position.Index.Pitcher;
        if (atBat.IsHomeRun()) return HomeRunOf(atBat);
        if (atBat.IsTriple()) return "Triple";
        if (atBat.IsDouble()) return "Double";
        if (atBat.IsStrikeOut()) return "StrikeOut";
        if (byPitcher && !atBat.IsSacrificeBunt() && !atBat.IsPlayerTurn) return "NicePlay";
        if (atBat.IsCaughtBattingOut()) return byPitcher ? "NicePlay" : "FinePlay";
        if (atBat.IsFailureStealBase()) return atBat.IsPlayerTurn ? "StealBaseFailed" : "CaughtStealing";
        if (atBat.IsSuccessStealBase()) return atBat.IsPlayerTurn ? "StealBase" : "CaughtStealingFailed";
        return atBat.IsHit() ? "Hit" : null;
    }
}
