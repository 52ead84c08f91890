namespace Quorvin.Model;

/// How a value grows with the level of a card.
public static class StatusGrowth
{
    /// <paramref name="levelMax"/> is the highest level of the card's rarity. Cards in the hall of fame can go beyond it.
    public static int CalcCommonStatus(int currentLevel, int levelMax, bool isHallOfFame, int statusInit, int statusMax, float hallOfFameGrowthStatus)
    {
        if (isHallOfFame && currentLevel > levelMax) return statusMax + (int)MathF.Floor((currentLevel - levelMax) * hallOfFameGrowthStatus);
        if (levelMax <= 1) return statusInit;
        return (int)MathF.Floor((float)(statusMax - statusInit) / (levelMax - 1) * (currentLevel - 1) + statusInit);
    }
}
