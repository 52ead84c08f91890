namespace Quorvin.Engine;

static class Rounds
{
    /// Gives each its turn, and lets those go that don't want another. Whoever joins meanwhile waits for the next round.
    /// <param name="state">What a turn needs to know, so that no round makes a closure.</param>
    public static void Go<T, TState>(this List<T> running, TState state, Func<T, TState, bool> turn)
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
