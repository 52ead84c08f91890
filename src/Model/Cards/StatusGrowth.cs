namespace Quorvin.Model;

/// How a status grows with the level of a card.
public static class StatusGrowth
{
    /// <paramref name="levelMax"/> is the last level of the card's rarity. A card in the hall of fame goes on from there.
    public static int CalcCommonStatus(int currentLevel, int levelMax, bool isHallOfFame, int statusInit, int statusMax, float hallOfFameGrowthStatus)
    {
        if (isHallOfFame && currentLevel > levelMax) return statusMax + (int)MathF.Floor((currentLevel - levelMax) * hallOfFameGrowthStatus);
        if (levelMax <= 1) return statusInit;
        return (int)MathF.Floor((float)(statusMax - statusInit) / (levelMax - 1) * (currentLevel - 1) + statusInit);
    }
}
