namespace Quorvin.Match.Data;

/// A half-inning as it was played.
public sealed class Inning(int num, bool isPlayer)
{
    public readonly int number = num;
    public readonly bool isPlayerTurn = isPlayer;
    public readonly List<IUsableAtBat> atBats = [];

    public bool IsPlayerTurn => isPlayerTurn;

    public GameSituation? StartSituation => atBats.FirstOrDefault()?.BeforeGameSituation;
    public GameSituation? EndSituation => atBats.LastOrDefault()?.AfterGameSituation;

    public bool IsCalledGame => MatchCommon.IsCalledGame(number, EndSituation?.playerScore ?? 0, EndSituation?.rivalScore ?? 0);

    public int Runs => StartSituation is { } start && EndSituation is { } end ? end.OffenceScore - start.OffenceScore : 0;
}
