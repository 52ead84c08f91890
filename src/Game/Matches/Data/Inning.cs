namespace Quorvin.Match.Data;

/// A half-inning as it was played.
public sealed partial class Inning(int num, bool isTop, bool isPlayer)
{
    public enum Sequence { Start, BeforeAnimation, AfterAnimation, End }

    public readonly int number = num;
    public readonly bool topFlag = isTop;
    public readonly bool isPlayerTurn = isPlayer;
    public readonly List<IUsableAtBat> atBats = [];
    public int point; // of the last at-bat
    public Sequence sequence; // how far it has been shown

    public bool IsTop => topFlag;
    public bool IsPlayerTurn => isPlayerTurn;

    public GameSituation? StartSituation => atBats.FirstOrDefault()?.BeforeGameSituation;
    public GameSituation? EndSituation => atBats.LastOrDefault()?.AfterGameSituation;

    /// A bottom half that was not needed.
    public bool IsNoAfter => !topFlag && atBats.Count == 0;

    /// It ended before the third out.
    public bool IsWalkOff => !topFlag && number == MatchCommon.InningMax && EndSituation is { outCount: < MatchCommon.OutCountMax };

    public bool IsCalledGame => MatchCommon.IsCalledGame(number, EndSituation?.playerScore ?? 0, EndSituation?.rivalScore ?? 0);

    public int PointAtStart => 0;
    public int PointAtEnd => point;
    public int OffencePointAtBeforeAnimation => PointSinceStart(animationAtBat?.BeforeGameSituation);
    public int OffencePointAtAfterAnimation => PointSinceStart(animationAtBat?.AfterGameSituation);

    public int PointAtSequence => sequence switch
    {
        Sequence.BeforeAnimation => OffencePointAtBeforeAnimation,
        Sequence.AfterAnimation => OffencePointAtAfterAnimation,
        Sequence.End => point,
        _ => PointAtStart,
    };

    public bool IsPlayerWinningAtStart => StartSituation?.IsPlayerWinning == true;
    public bool IsPlayerLosingAtStart => StartSituation?.IsPlayerLosing == true;
    public bool IsPlayerDrawingAtStart => StartSituation?.IsDrawing == true;
    public int PointDiffAtStart => StartSituation?.PointDiff ?? 0;
    public int Runs => PointSinceStart(EndSituation);
    public bool IsOffenceScored => Runs > 0;

    int PointSinceStart(GameSituation? situation) => situation == null || StartSituation == null ? 0 : situation.OffenceScore - StartSituation.OffenceScore;
}
