namespace Quorvin.Model;

/// Selects materials for the missing experience, with as little waste as possible.
public static class LevelupPieces
{
    /// <param name="stacks">The experience per piece and the amount of each stack, the preferred ones first.</param>
    /// <returns>The selected amount of each stack.</returns>
    public static int[] Choose(int missing, IReadOnlyList<(int Worth, int Amount)> stacks, int mostStacks)
    {
        int[] taken = new int[stacks.Count], best = taken;
        int leastLost = int.MaxValue;
        for (int i = 0; i < stacks.Count && missing > 0 && taken.Count(pieces => pieces > 0) < mostStacks; i++)
        {
            var (worth, amount) = stacks[i];
            if (worth <= 0) continue;
            taken[i] = Math.Min(amount, missing / worth);
            missing -= taken[i] * worth;
            if (taken[i] == amount || missing == 0) continue;
            // One more piece would be enough. The loop continues to look for a closer match with smaller pieces.
            int[] enough = [.. taken];
            enough[i]++;
            int lost = GiveBack(enough, worth - missing, stacks);
            if (lost < leastLost) (best, leastLost) = (enough, lost);
        }
        return missing > 0 && leastLost < int.MaxValue ? best : taken;
    }

    // A large piece at the end can make earlier small ones unnecessary.
    static int GiveBack(int[] taken, int lost, IReadOnlyList<(int Worth, int Amount)> stacks)
    {
        for (int i = taken.Length - 1; i >= 0; i--)
        {
            if (taken[i] == 0) continue;
            int needless = Math.Min(taken[i], lost / stacks[i].Worth);
            taken[i] -= needless;
            lost -= needless * stacks[i].Worth;
        }
        return lost;
    }
}
