namespace Quorvin.Model;

/// The uniform of a school: its colors and its badge, by their names in the art kit.
public sealed record Uniform(string Palette, string Badge)
{
    public static readonly Uniform Home = new("home", "clover");

    // The default for opponents without a uniform, such as other players' schools and those in older saves.
    static readonly Uniform Visitors = new("crimson", "sun");

    public static Uniform Of(ICharacter? player, bool isOwn) => isOwn ? Home : player?.Uniform ?? Visitors;
}
