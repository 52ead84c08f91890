using System.Globalization;

namespace Quorvin.Tutorial;

/// One page of what the announcer explains.
public sealed record CommentaryData
{
    CommentaryData(CommentaryPattern pattern, string? nameOrKey = null, bool setBefore = false, bool simultaneously = false,
        CommentaryPosition position = CommentaryPosition.Bottom) =>
        (Pattern, NameOrKey, SetBefore, Simultaneously, Position) = (pattern, nameOrKey, setBefore, simultaneously, position);

    public static CommentaryData Words(string key, bool setBefore = true, CommentaryPosition position = CommentaryPosition.Bottom) =>
        new(CommentaryPattern.String, key, setBefore, position: position);

    /// A help picture above the remark that follows.
    public static CommentaryData Picture(int number, bool setBefore = true) =>
        new(CommentaryPattern.Image, number.ToString(CultureInfo.InvariantCulture), setBefore, simultaneously: true);

    /// Parts of the screen with a glow around them, together with the remark that follows.
    public static CommentaryData Parts(params SceneObject[] parts) => new(CommentaryPattern.ScreenObject, simultaneously: true) { ObjectsList = [.. parts] };

    /// Of a text, or the number of a help picture.
    public string? NameOrKey { get; }
    public CommentaryPattern Pattern { get; }

    /// Where she stands unless she would hide what she speaks of.
    public CommentaryPosition Position { get; }

    /// What she must not hide, either.
    public IReadOnlyList<SceneObject> Readable { get; init; } = [];

    /// Keeps what the page before has shown.
    public bool SetBefore { get; }

    /// The next page follows at once and shows together with this one.
    public bool Simultaneously { get; }
    public List<SceneObject> ObjectsList { get; private init; } = [];
}
