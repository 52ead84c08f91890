/*
 * Collects the at-bats of one half-inning and derives its score figures from them. Start and end
 * are read from the first and last entry of atBats at each call, so Runs and the checks built on
 * it change as Game adds plays.
 */
namespace Quorvin.Match.Data;

/// The record of a half-inning.
public sealed partial class Inning(int num, bool isTop, bool isPlayer)
{
    public readonly int number = num;
    public readonly bool topFlag = isTop;
    public readonly bool isPlayerTurn = isPlayer;
    public readonly List<IUsableAtBat> atBats = [];
    public int point; // the runs of the last at-bat

    public bool IsTop => topFlag;
    public bool IsPlayerTurn => isPlayerTurn;

    public GameSituation? StartSituation => atBats.FirstOrDefault()?.BeforeGameSituation;
    public GameSituation? EndSituation => atBats.LastOrDefault()?.AfterGameSituation;

    /// <summary>
    /// Before the first at-bat, this asks with a score of 0 to 0.
    /// </summary>
    public bool IsCalledGame => MatchCommon.IsCalledGame(number, EndSituation?.playerScore ?? 0, EndSituation?.rivalScore ?? 0);

    public bool IsPlayerWinningAtStart => StartSituation?.IsPlayerWinning == true;
    public bool IsPlayerLosingAtStart => StartSituation?.IsPlayerLosing == true;
    public int PointDiffAtStart => StartSituation?.PointDiff ?? 0;
    public int Runs => PointSinceStart(EndSituation);
    public bool IsOffenceScored => Runs > 0;

    /// The bases were full with fewer than two outs, and yet nobody scored.
    public bool HasHeldFullBases => !IsOffenceScored
        && atBats.Exists(play => play.AfterGameSituation is { outCount: < MatchCommon.OutCountMax - 1, baseSituation.IsFullBase: true });

    /// <summary>
    /// If the side at bat goes from 3 to 5, the result is 2. Without at-bats or a saved start it is
    /// 0, which counts as not having scored.
    /// </summary>
    int PointSinceStart(GameSituation? situation) => situation == null || StartSituation == null ? 0 : situation.OffenceScore - StartSituation.OffenceScore;
}
