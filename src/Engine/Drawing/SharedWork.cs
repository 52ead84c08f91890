using System.Runtime.ExceptionServices;

namespace Quorvin.Engine;

/// A short task in parts that all cores take on. It doesn't wait for cores that are busy with something else.
sealed class SharedWork(int parts, Action<int> work) : IThreadPoolWorkItem
{
    int begun, done;
    Exception? error;

    public static void Run(int parts, Action<int> work)
    {
        var shared = new SharedWork(parts, work);
        for (int helpers = Math.Min(parts, Environment.ProcessorCount) - 1; helpers > 0; helpers--)
            ThreadPool.UnsafeQueueUserWorkItem(shared, preferLocal: false);
        shared.Execute();
        for (var wait = new SpinWait(); Volatile.Read(ref shared.done) < parts;) wait.SpinOnce(sleep1Threshold: -1);
        if (shared.error is { } error) ExceptionDispatchInfo.Throw(error);
    }

    public void Execute()
    {
        for (int part; (part = Interlocked.Increment(ref begun) - 1) < parts; Interlocked.Increment(ref done))
            try { work(part); }
            catch (Exception e) { error = e; }
    }
}
