using System.Collections;

namespace Quorvin.Scene.Stair;

/// Brings into sight what has opened, and lets it open. In a hurry it only opens.
public sealed class UnlockSymbol(ISymbol targetSymbol, AutoMoveTo way, Func<bool> isHurried) : IOperatable
{
    public IEnumerator Play()
    {
        if (!isHurried()) yield return way.Play();
        yield return targetSymbol.PlayUnlockEffect(isHurried);
    }
}
