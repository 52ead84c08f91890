namespace Quorvin.Model;

/// The effect of additional experience on a girl's level.
public readonly struct LevelProgress
{
    public LevelProgress(Character girl, int gain)
    {
        Level = girl.GetLevelFromTotalExp(girl.exp + gain);
        int most = girl.GetMaxLevel();
        if (Level < most)
        {
            int begin = girl.GetTotalExpLevelAt(Level), end = girl.GetTotalExpLevelAt(Level + 1);
            Missing = end - girl.exp - gain;
            Share = end == begin ? 0 : (float)(end - begin - Missing) / (end - begin);
            return;
        }
        int last = girl.GetTotalExpLevelAt(most) - girl.GetTotalExpLevelAt(most - 1);
        (Share, Spilled) = (1, girl.GetSpilledExpFromAdditionalExp(gain));
        SpilledShare = last == 0 ? 0 : Math.Min(1, (float)Spilled / last);
    }

    public int Level { get; }

    /// The fraction of that level, from 0 to 1.
    public float Share { get; }

    /// The missing experience for the next level; 0 at the highest.
    public int Missing { get; }

    /// The same as text. It names the level, because in a preview that differs from the girl's.
    public string Words => Missing > 0 ? Localize.I.Format("LevelUpExpForNextLevel", $"{Missing:N0}", Level + 1)
        : $"{Localize.I.Get("Level")} {Localize.I.Get("LevelMax")}";

    /// The experience that would be wasted beyond her highest level, also as a fraction of that level.
    public int Spilled { get; }
    public float SpilledShare { get; }
}
