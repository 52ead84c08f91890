namespace Quorvin.GUI;

public static class RankIcon
{
    public static string GetSpritePath(int rank) => rank < 0 ? "Character/Rank/hyphen" : $"Character/Rank/{rank}";
    public static Picture? GetSprite(int rank) => ResourceManager.I.LoadObject<Picture>(GetSpritePath(rank));
}
