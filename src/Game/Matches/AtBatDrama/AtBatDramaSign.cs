namespace Quorvin.Match.AtBatDrama;

using System.Collections;

/// Announces that a duel may follow: whoever has just reached base runs across the field.
public sealed class AtBatDramaSign : Component
{
    public const int DramasSignMax = 3;

    const int AllyColor = 1, OpponentColor = 2;

    [Layout] readonly AtBatDramaSignRunner[] allyDramaSignRunner = null!, enemyDramaSignRunner = null!;

    /// <param name="signOrder">From 0: each of a half inning runs along a way of its own.</param>
    public IEnumerator ShowSequence(int characterId, bool isOpponent, int signOrder)
    {
        foreach (var runner in allyDramaSignRunner.Concat(enemyDramaSignRunner)) runner.Object.Active = false;
        yield return (isOpponent ? enemyDramaSignRunner : allyDramaSignRunner)[signOrder].ShowSequence(characterId, isOpponent ? OpponentColor : AllyColor);
    }
}
