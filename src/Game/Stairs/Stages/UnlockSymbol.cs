using System.Collections;

namespace Quorvin.Scene.Stair;

public sealed class UnlockSymbol(ISymbol targetSymbol) : IOperatable
{
    public IEnumerator Play() => targetSymbol.PlayUnlockEffect();
}
