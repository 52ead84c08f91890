/*
 * Runs the given method on the symbol, then yields once and ends.
 */
using System.Collections;

namespace Quorvin.Scene.Stair;

public sealed class MovePin(ISymbol symbol, Action<ISymbol> method) : IOperatable
{
    public IEnumerator Play()
    {
        method(symbol);
        yield return null;
    }
}
