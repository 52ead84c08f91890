namespace Quorvin;

/// Somewhere that doors and links lead to, named by the first word of their paths.
public sealed record Place(string Name, Action<ViewPath> Go)
{
    /// The school rank that opens it: mostly a youthRankLimit of the constants.
    public Func<int> Rank { get; init; } = () => 0;

    /// Keys of a title and a text with the rank, where a dialog tells more than the usual sentence to those below it.
    public (string Title, string Words)? RankDialog { get; init; }

    /// Whether there is something to see at present.
    public Func<bool> IsOpen { get; init; } = () => true;

    /// What home has to know of it beforehand.
    public Func<IEnumerable<ApiTask>> AskedAtHome { get; init; } = () => [];
}
