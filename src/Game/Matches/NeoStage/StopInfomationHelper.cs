/*
 * Turns a game situation into one cause, by testing its flags in a fixed order and returning at
 * the first match. Several flags may be true at once, so moving a test changes the result.
 * GetCauseType serves stops and GetDramaCauseType serves duels.
 */
namespace Quorvin.Match.Animation.NeoStage;

using Quorvin.Match.Data;
using Quorvin.Scene.MatchSetting;
using DramaPlayTimingType = Quorvin.Match.AtBatDrama.DramaPlayTimingType;
using static StopInfomationHelper.CauseType;

/// Why the match stops for the player. A stop and a duel name their reasons in different orders.
public static class StopInfomationHelper
{
    public enum CauseType { Custom, HRReverse, Overcoming, Pinch, PointGet, Preemptive, Reverse, Tie, Sayonara, TacticArt, Tired, HitHard }

    /// <param name="inningCount">From 1.</param>
    public static CauseType GetCauseType(GameSituation situation, int inningCount, bool topFlag)
    {
        // A reason that is already set overrides everything the situation says.
        if (MatchStopSetting.Reason is { } reason) return reason;
        if (!situation.isPlayerTurn) return MatchStopSetting.IsPinchAtDefence(situation) ? Pinch : Custom;
        // In the last chance this doesn't return, so the later tests still decide. A duel gives
        // Custom there instead.
        if (situation.IsScoringRunnerPreemptive && !IsLastChance(inningCount, topFlag)) return Preemptive;
        if (situation.IsOffenceIsDrawingOverComing) return Overcoming;
        if (situation.IsOffenceScoringRunnerTie) return Tie;
        if (situation.IsOffenceScoringRunnerReversal) return Reverse;
        if (situation.IsOffenceHRReversal) return HRReverse;
        return situation.IsPlayerWinningScoringRunner ? PointGet : Custom;
    }

    /// <summary>
    /// The timing decides the side, not isPlayerTurn. If a home run and a runner could both turn
    /// the score, HRReverse wins here, but Reverse wins in GetCauseType.
    /// </summary>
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

    /// <summary>
    /// True only in the bottom half of inning InningMax itself, so later innings don't count.
    /// </summary>
    static bool IsLastChance(int inningCount, bool topFlag) => inningCount == MatchCommon.InningMax && !topFlag;
}
