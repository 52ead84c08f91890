namespace Quorvin.Match.AtBatDrama;

using System.Collections;
using Quorvin.Model;

/// Announces a possible duel. The runner who has just reached base runs beside the words.
public sealed class AtBatDramaSign : Component
{
    [Layout] readonly AtBatDramaSignRunner ally = null!, enemy = null!;

    public IEnumerator ShowSequence(ICharacter? hitter, bool isOpponent)
    {
        ally.Object.Active = enemy.Object.Active = false;
        yield return (isOpponent ? enemy : ally).ShowSequence(hitter, !isOpponent);
    }
}
