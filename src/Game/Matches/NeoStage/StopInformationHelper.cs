namespace Quorvin.Match.Animation.NeoStage;

using Quorvin.Match.Data;
using Quorvin.Scene.MatchSetting;
using DramaPlayTimingType = Quorvin.Match.AtBatDrama.DramaPlayTimingType;
using static StopInformationHelper.CauseType;

/// Why the match stops for the player. A stop and a duel name their reasons in different orders.
public static class StopInformationHelper
{
    public enum CauseType { Custom, HRReverse, Overcoming, Pinch, PointGet, Preemptive, Reverse, Tie, Sayonara, TacticArt, Tired, HitHard, NextPitcher }

    /// Before that one runner is no reason for alarm.
    const int LateInning = 7;

    /// <param name="inningCount">From 1.</param>
    public static CauseType GetCauseType(GameSituation situation, int inningCount, bool topFlag)
    {
        if (MatchStopSetting.Reason is { } reason) return reason;
        if (!situation.isPlayerTurn) return MatchStopSetting.IsPinchAtDefence(situation) ? Pinch : Custom;
        if (situation.IsScoringRunnerPreemptive && !IsLastChance(inningCount, topFlag)) return Preemptive;
        if (situation.IsOffenceIsDrawingOverComing) return Overcoming;
        if (situation.IsOffenceScoringRunnerTie) return Tie;
        if (situation.IsOffenceScoringRunnerReversal) return Reverse;
        if (situation.IsOffenceHRReversal) return HRReverse;
        return situation.IsPlayerWinningScoringRunner ? PointGet : Custom;
    }

    public static CauseType GetDramaCauseType(GameSituation situation, DramaPlayTimingType dramaPlayTimingType, int inningCount, bool topFlag)
    {
        if (dramaPlayTimingType == DramaPlayTimingType.Defense) return Pinch;
        if (dramaPlayTimingType != DramaPlayTimingType.Offense) return Custom;
        if (situation.IsScoringRunnerPreemptive) return IsLastChance(inningCount, topFlag) ? Custom : Preemptive;
        if (situation.IsOffenceHRReversal) return HRReverse;
        if (situation.IsOffenceIsDrawingOverComing) return Overcoming;
        if (situation.IsOffenceScoringRunnerReversal) return Reverse;
        return situation.IsOffenceScoringRunnerTie ? Tie : Custom;
    }

    /// What stands over the moment. The last out, a hit that ends the match and full bases say more than the reason.
    public static string TitleKeyOf(CauseType cause, GameSituation situation, int inningCount, bool topFlag) => cause switch
    {
        Pinch when IsLastOut(situation, inningCount) => "MatchCutinClimaxDefense",
        Pinch when situation.baseSituation.IsFullBase => "MatchCutinStopFullPinch",
        Pinch when inningCount < LateInning && !situation.baseSituation.IsScoringAreaTwoRunner => "MatchCutinStopGuard",
        Pinch when situation.IsDrawing && IsLastChance(inningCount, topFlag) => "MatchCutinStopLastPinch",
        Pinch when !situation.baseSituation.IsScoringArea => "MatchCutinStopGuard",
        Overcoming or Reverse when IsLastChance(inningCount, topFlag) => $"MatchCutinStop{Sayonara}",
        Preemptive or Overcoming or PointGet when situation.baseSituation.IsFullBase => "MatchCutinStopFullChance",
        Custom when !situation.isPlayerTurn => "MatchCutinStopGuard",
        Custom when situation.IsOffenceEqualChance => "MatchCutinStopHRTie",
        HRReverse when IsLastChance(inningCount, topFlag) => "MatchCutinStopHRWin",
        Custom when situation.IsDrawing => IsLastChance(inningCount, topFlag) ? situation.baseSituation.IsScoringArea ? $"MatchCutinStop{Sayonara}" : "MatchCutinStopHRWin"
            : situation.playerScore == 0 ? "MatchCutinStopHRFirst" : "MatchCutinStopHRLead",
        _ => $"MatchCutinStop{cause}",
    };

    static bool IsLastOut(GameSituation situation, int inningCount) => inningCount >= MatchCommon.InningMax && situation.IsPlayerWinning
        && situation.outCount == MatchCommon.OutCountMax - 1 && !situation.baseSituation.IsScoringArea;

    static bool IsLastChance(int inningCount, bool topFlag) => inningCount == MatchCommon.InningMax && !topFlag;
}
