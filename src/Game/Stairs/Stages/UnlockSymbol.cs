using System.Collections;

namespace Quorvin.Scene.Stair;

/// Scrolls to an unlocked stage and plays its animation. In a hurry, it doesn't scroll.
public sealed class UnlockSymbol(ISymbol targetSymbol, AutoMoveTo way, Func<bool> isHurried) : IOperatable
{
    public IEnumerator Play()
    {
        if (!isHurried()) yield return way.Play();
        yield return targetSymbol.PlayUnlockEffect(isHurried);
    }
}
