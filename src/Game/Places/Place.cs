namespace Quorvin;

/// Somewhere that doors and links lead to, named by the first word of their paths.
public sealed record Place(string Name, Action<ViewPath> Go)
{
    /// Whether this player may go there by now.
    public Func<bool> IsOpen { get; init; } = () => true;

    /// What home has to know of it beforehand.
    public Func<IEnumerable<ApiTask>> AskedAtHome { get; init; } = () => [];
}
