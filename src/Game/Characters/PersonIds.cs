namespace Quorvin.Characters;

/// Converts the numbers in the game's tables and scripts to people of the art kit.
public static class PersonIds
{
    /// From this number on there are people around the club and girls of other schools. They have no voice.
    public const int FirstSilent = 901;

    /// From this number on there are girls who appear in no story.
    public const int FirstRival = 1001;

    /// The person whom a team member looks like; "" for nobody.
    public static string Of(ICharacter? player) => player?.SkinCharacter is { } look ? Of(look.characterProfileId) : "";

    /// 1 to 60 are the club's first members, 65 and up those who joined later. The visiting captains are 61 to 64 as profiles and
    /// 905 to 908 in scripts. 901 and up are the people around the club, 921 and up the rivals of the chapters.
    public static string Of(int id) => id switch
    {
        >= FirstRival => $"r{id}",
        > 920 => $"g{id - 920:00}",
        > 900 => $"o{id - 900:00}",
        > 60 and < 65 => $"o{id - 56:00}",
        _ => $"c{id:00}",
    };
}
