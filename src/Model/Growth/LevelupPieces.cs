namespace Quorvin.Model;

/// Which materials bring the experience that a girl still misses, so that little of theirs is lost.
public static class LevelupPieces
{
    /// <param name="stacks">What a piece is worth and how many there are, those to be used first at the beginning.</param>
    /// <returns>How many are taken of each.</returns>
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
            // One more would do. Smaller pieces go on looking for something closer.
            int[] enough = [.. taken];
            enough[i]++;
            int lost = GiveBack(enough, worth - missing, stacks);
            if (lost < leastLost) (best, leastLost) = (enough, lost);
        }
        return missing > 0 && leastLost < int.MaxValue ? best : taken;
    }

    // A large piece at the end makes small ones before it needless.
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
