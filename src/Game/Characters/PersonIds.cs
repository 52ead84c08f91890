namespace Quorvin.Characters;

/// How the game's tables and scripts number the people of the art kit.
public static class PersonIds
{
    /// By CharacterProfile id: the club, then the captains who visit.
    public static string OfProfile(int profileId) => profileId <= 60 ? $"c{profileId:00}" : $"o{profileId - 56:00}";

    /// By the charaId of a story script: 901 and on are the people around the club, 921 and on the rival captains.
    public static string OfStory(int charaId) => charaId switch
    {
        > 920 => $"g{charaId - 920:00}",
        > 900 => $"o{charaId - 900:00}",
        _ => $"c{charaId:00}",
    };
}
