namespace Quorvin.Model;

/// How far a gain takes a girl.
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

    /// Of that level, from 0 to 1.
    public float Share { get; }

    /// To the next one; 0 at the last.
    public int Missing { get; }

    /// The same in words. They name the level, since a preview is further on than the girl.
    public string Words => Missing > 0 ? Localize.I.Format("LevelUpExpForNextLevel", $"{Missing:N0}", Level + 1)
        : $"{Localize.I.Get("Level")} {Localize.I.Get("LevelMax")}";

    /// What would be lost beyond her last level, also as a share of that level.
    public int Spilled { get; }
    public float SpilledShare { get; }
}
