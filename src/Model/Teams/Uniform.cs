namespace Quorvin.Model;

/// What a school wears in its matches: its colours and its badge, by their names in the art kit.
public sealed record Uniform(string Palette, string Badge)
{
    public static readonly Uniform Home = new("home", "clover");

    // Of a rival that names none: another player's school, or one of an older save.
    static readonly Uniform Visitors = new("crimson", "sun");

    public static Uniform Of(ICharacter? player, bool isOwn) => isOwn ? Home : player?.Uniform ?? Visitors;
}
