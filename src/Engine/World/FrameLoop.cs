namespace Quorvin.Engine;

static class FrameLoop
{
    /// Calls each entry, and removes those that don't want another call. Entries that are added meanwhile wait for the next
    /// round.
    /// <param name="state">Passed to each call, so that no closure has to be allocated.</param>
    public static void RunEach<T, TState>(this List<T> running, TState state, Func<T, TState, bool> turn)
    {
        int count = running.Count, kept = 0;
        for (int i = 0; i < count; i++)
        {
            var item = running[i];
            if (!turn(item, state)) continue;
            if (kept < i) running[kept] = item;
            kept++;
        }
        running.RemoveRange(kept, count - kept);
    }
}
