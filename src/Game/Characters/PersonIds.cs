namespace Quorvin.Characters;

/// How the game's tables and scripts number the people of the art kit.
public static class PersonIds
{
    /// From here on they are people around the club and girls of other schools: they have no voice.
    public const int FirstSilent = 901;

    /// From here on they are girls whom no story tells of.
    public const int FirstRival = 1001;

    /// Whom somebody in a team looks like; "" for nobody.
    public static string Of(ICharacter? player) => player?.SkinCharacter is { } look ? Of(look.characterProfileId) : "";

    /// 1 to 60 are the club, and 65 and on who joined it later; 61 to 64 as profiles and 905 to 908 in scripts the captains who visit,
    /// 901 and on the people around the club, 921 and on the rivals of the chapters.
    public static string Of(int id) => id switch
    {
        >= FirstRival => $"r{id}",
        > 920 => $"g{id - 920:00}",
        > 900 => $"o{id - 900:00}",
        > 60 and < 65 => $"o{id - 56:00}",
        _ => $"c{id:00}",
    };
}
