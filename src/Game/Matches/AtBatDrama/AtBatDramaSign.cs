namespace Quorvin.Match.AtBatDrama;

using System.Collections;
using Quorvin.Model;

/// Announces that a duel may follow: whoever has just reached base runs across the field.
public sealed class AtBatDramaSign : Component
{
    public const int DramasSignMax = 3;

    [Layout] readonly AtBatDramaSignRunner[] allyDramaSignRunner = null!, enemyDramaSignRunner = null!;

    /// <param name="signOrder">From 0: each of a half inning runs along a way of its own.</param>
    public IEnumerator ShowSequence(ICharacter? hitter, bool isOpponent, int signOrder)
    {
        foreach (var runner in allyDramaSignRunner.Concat(enemyDramaSignRunner)) runner.Object.Active = false;
        yield return (isOpponent ? enemyDramaSignRunner : allyDramaSignRunner)[signOrder].ShowSequence(hitter, !isOpponent);
    }
}
