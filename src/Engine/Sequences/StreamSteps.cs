using System.Collections;
using R3;

namespace Quorvin.Engine;

public static class StreamSteps
{
    /// Waits until a stream ends, and passes on its values.
    public static IEnumerator Awaited<T>(this Observable<T> stream, Action<T>? received = null)
    {
        bool ended = false;
        using var subscription = stream.Subscribe(value => received?.Invoke(value), _ => ended = true);
        while (!ended) yield return null;
    }
}
