namespace Quorvin.Match.Animation.NeoStage;

using Quorvin.Match.Data;
using Quorvin.Match.Game.NeoUi;
using Quorvin.Match.VictoryCondition;
using Quorvin.Scene.MatchSetting;
using static StopInformationHelper.CauseType;

/// Finds the reason why the match stops for the player. Stops and duels check the reasons in different orders.
public static class StopInformationHelper
{
    public enum CauseType { Custom, HRReverse, Overcoming, Pinch, PointGet, Preemptive, Reverse, Tie, Sayonara, TacticArt, Tired, HitHard, NextPitcher }

    /// <param name="inningCount">From 1.</param>
    public static CauseType GetCauseType(GameSituation situation, int inningCount, bool topFlag)
    {
        if (MatchStopSetting.Reason is { } reason) return reason;
        if (!situation.isPlayerTurn) return IsPinch(situation) ? Pinch : Custom;
        if (situation.IsScoringRunnerPreemptive && !IsLastChance(inningCount, topFlag)) return Preemptive;
        if (situation.IsScoringAreaRunnerAndTieScore) return Overcoming;
        if (situation.IsOffenceScoringRunnerTie) return Tie;
        if (situation.IsOffenceScoringRunnerReversal) return Reverse;
        if (situation.IsOffenceReversalChance) return HRReverse;
        return situation.IsPlayerWinningScoringRunner ? PointGet : Custom;
    }

    public static CauseType GetDuelCauseType(GameSituation situation, int inningCount, bool topFlag)
    {
        if (!situation.isPlayerTurn) return Pinch;
        if (situation.IsScoringRunnerPreemptive) return IsLastChance(inningCount, topFlag) ? Custom : Preemptive;
        if (situation.IsOffenceReversalChance) return HRReverse;
        if (situation.IsScoringAreaRunnerAndTieScore) return Overcoming;
        if (situation.IsOffenceScoringRunnerReversal) return Reverse;
        return situation.IsOffenceScoringRunnerTie ? Tie : Custom;
    }

    /// The runners may tie the match or take the lead. With full bases, a home run that would do so is enough.
    static bool IsPinch(GameSituation situation) => situation.baseSituation.IsFullBase ? situation.IsPointDifferenceWithIn(3)
        : situation.baseSituation.IsScoringArea && !situation.IsPlayerLosing && situation.PointDiff <= situation.baseSituation.ScoringRunnerCount;

    public static string TitleFor(IUsableAtBat next) =>
        Localize.I.Get(TitleKeyOf(GetCauseType(next.AfterGameSituation, next.InningNumber, next.TopFlag), next));

    /// The title of a stop. If the moment isn't special, or only for other runs than the cards are about, the title says what the
    /// cards are about.
    public static string TitleKeyOf(CauseType cause, IUsableAtBat next)
    {
        var (outlook, now) = (new AtBatOutlook(), next.AfterGameSituation);
        string? special = TitleKeyOf(cause == Pinch && outlook.IsCalm ? Custom : cause, now, next.InningNumber, next.TopFlag,
            StatusRanks.Of((int)Context.LogicCore.CurrentInning().atBatInfo.hitter.Power) >= StatusRank.A);
        var aim = outlook.Main.Aim;
        return GoalKeyOf(cause, now) ?? (special != null && IsAbout(special, aim.Runs, now) ? special : null)
            ?? (next.IsPlayerTurn && outlook.IsForTheLastOut ? "MatchFieldLastChance" : aim.CallKey);
    }

    /// Whether a title fits the number of runs that the cards are about. "Keep the run away" doesn't fit cards that accept one
    /// run, for example.
    public static bool IsAbout(string title, int runs, GameSituation now)
    {
        int behind = now.rivalScore - now.playerScore;
        return title["MatchCutin".Length..] switch
        {
            "StopGuardThird" or "StopPointGet" or "StopPreemptive" or "StopOvercoming" => runs == 1,
            "StopTie" or "StopHRTie" => runs == behind,
            "StopReverse" or "StopSayonara" or "StopHRReverse" or "StopHRWin" or "StopHRFirst" or "StopHRLead" => runs == behind + 1,
            _ => true,
        };
    }

    /// In the lead, the runs that the stage still asks for matter more than another run.
    static string? GoalKeyOf(CauseType cause, GameSituation now) =>
        cause is Custom or PointGet && now is { isPlayerTurn: true, IsPlayerWinning: true }
            ? StageGoal.Current?.RunsLeft(now.playerScore, now.rivalScore) switch
        {
            null or 0 => null,
            1 => "MatchCutinStopGoalRun",
            _ => "MatchCutinStopGoalRuns",
        } : null;

    /// The title for what is special about the moment. The last out, a hit that ends the match and full bases are more important
    /// than the reason for the stop.
    /// <param name="isSlugger">The batter is clearly known for her power.</param>
    public static string? TitleKeyOf(CauseType cause, GameSituation situation, int inningCount, bool topFlag, bool isSlugger) => cause switch
    {
        Pinch when IsLastOut(situation, inningCount) => "MatchCutinClimaxDefense",
        Pinch or Custom when !situation.isPlayerTurn && situation.baseSituation.IsFullBase => $"MatchCutinStopFullPinch{Outs(situation)}",
        Pinch when inningCount < MatchCommon.LateInning && !situation.baseSituation.IsScoringAreaTwoRunner => GuardKeyOf(situation, isSlugger),
        Pinch when situation.IsDrawing && IsLastChance(inningCount, topFlag) => "MatchCutinStopLastPinch",
        Pinch when !situation.baseSituation.IsScoringArea => null,
        Overcoming or Reverse when IsLastChance(inningCount, topFlag) => $"MatchCutinStop{Sayonara}",
        Preemptive or Overcoming or PointGet when situation.baseSituation.IsFullBase => $"MatchCutinStopFullChance{Outs(situation)}",
        Custom when !situation.isPlayerTurn && EndsWithOut(situation, inningCount) => "MatchCutinClimaxDefense",
        Custom when !situation.isPlayerTurn => GuardKeyOf(situation, isSlugger),
        Custom when situation.IsOffenceEqualChance || situation.IsOffenceReversalChance => isSlugger ? "MatchCutinStopHRTie" : null,
        // Don't ask for a home run from a batter who hits none.
        HRReverse when !isSlugger => TitleKeyOf(situation.IsOffenceScoringRunnerReversal ? Reverse : situation.IsOffenceScoringRunnerTie ? Tie : Custom,
            situation, inningCount, topFlag, isSlugger),
        HRReverse when IsLastChance(inningCount, topFlag) => "MatchCutinStopHRWin",
        Custom when situation.IsDrawing => TieKeyOf(situation, inningCount, topFlag, isSlugger),
        Custom => null,
        _ => $"MatchCutinStop{cause}",
    };

    /// Full bases may come up several times in a match, so the titles differ by outs.
    static string Outs(GameSituation situation) => situation.outCount switch { 0 => "NoOut", MatchCommon.OutCountMax - 1 => "LastOut", _ => "" };

    /// At bat with the score tied.
    static string? TieKeyOf(GameSituation situation, int inningCount, bool topFlag, bool isSlugger)
    {
        bool isLastChance = IsLastChance(inningCount, topFlag);
        if (isLastChance && situation.baseSituation.IsScoringArea) return $"MatchCutinStop{Sayonara}";
        return !isSlugger ? null : isLastChance ? "MatchCutinStopHRWin" : situation.playerScore == 0 ? "MatchCutinStopHRFirst" : "MatchCutinStopHRLead";
    }

    /// In the field, before the situation gets dangerous.
    static string? GuardKeyOf(GameSituation situation, bool isSlugger) => situation switch
    {
        { baseSituation.IsThird: true } => "MatchCutinStopGuardThird",
        { outCount: MatchCommon.OutCountMax - 1, NumOfBaseRunner: > 0 } => "MatchCutinStopGuardLastOut",
        _ when isSlugger => "MatchCutinStopGuardSlugger",
        _ => null,
    };

    static bool IsLastOut(GameSituation situation, int inningCount) => EndsWithOut(situation, inningCount) && !situation.baseSituation.IsScoringArea;

    /// One more out, and the player's side wins.
    static bool EndsWithOut(GameSituation situation, int inningCount) =>
        MatchCommon.IsDecidingInning(inningCount) && situation is { IsPlayerWinning: true, outCount: MatchCommon.OutCountMax - 1 };

    static bool IsLastChance(int inningCount, bool topFlag) => !topFlag && MatchCommon.IsDecidingInning(inningCount);
}
