namespace Quorvin;

/// A destination of buttons and links, identified by the first word of their paths.
public sealed record Place(string Name, Action<ViewPath> Go)
{
    /// The school rank that unlocks it: mostly a youthRankLimit of the constants.
    public Func<int> Rank { get; init; } = () => 0;

    /// The text keys of a dialog that explains the rank in more detail than the usual sentence.
    public (string Title, string Words)? RankDialog { get; init; }

    /// Whether there is anything to see there at the moment.
    public Func<bool> IsOpen { get; init; } = () => true;

    /// The requests that the home screen has to send for this place in advance.
    public Func<IEnumerable<ApiTask>> AskedAtHome { get; init; } = () => [];
}
