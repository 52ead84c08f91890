using System.Collections;
using R3;

namespace Quorvin.Engine;

public static class StreamSteps
{
    /// For a step sequence that waits until a stream ends, and hears what it brings.
    public static IEnumerator Awaited<T>(this Observable<T> stream, Action<T>? received = null)
    {
        bool ended = false;
        using var subscription = stream.Subscribe(value => received?.Invoke(value), _ => ended = true);
        while (!ended) yield return null;
    }
}
