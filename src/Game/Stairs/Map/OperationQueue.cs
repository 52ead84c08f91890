using System.Collections;

namespace Quorvin.Scene.Stair;

/// The events on a map, which are played one after another. More can be added in the meantime.
public sealed class OperationQueue
{
    readonly Queue<IOperatable> waiting = [];
    bool running;

    public void Add(IOperatable operation) => waiting.Enqueue(operation);

    public void Add(IEnumerable<IOperatable> operations)
    {
        foreach (var operation in operations) Add(operation);
    }

    /// Completes when the queue is empty. A second call waits for the first.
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
