using System.Collections;

namespace Quorvin.Scene.Stair;

/// What is to happen on a map, one step after the other. Steps may join while others play.
public sealed class OperationQueue
{
    readonly Queue<IOperatable> waiting = [];
    bool running;

    public void Add(IOperatable operation) => waiting.Enqueue(operation);

    public void Add(IEnumerable<IOperatable> operations)
    {
        foreach (var operation in operations) Add(operation);
    }

    /// Ends when nothing is left. Whoever comes second waits for the first.
    public IEnumerator Run()
    {
        while (running) yield return null;
        running = true;
        try
        {
            yield return Wait.EndOfFrame;
            while (waiting.TryDequeue(out var next)) yield return next.Play();
        }
        finally { running = false; }
    }
}
