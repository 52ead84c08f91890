using System.Globalization;

namespace Quorvin.Tutorial;

/// One page of an explanation by the announcer.
public sealed record CommentaryData
{
    CommentaryData(CommentaryPattern pattern, string? nameOrKey = null, bool setBefore = false, bool simultaneously = false,
        CommentaryPosition position = CommentaryPosition.Bottom) =>
        (Pattern, NameOrKey, SetBefore, Simultaneously, Position) = (pattern, nameOrKey, setBefore, simultaneously, position);

    public static CommentaryData Words(string key, bool setBefore = true, CommentaryPosition position = CommentaryPosition.Bottom) =>
        new(CommentaryPattern.String, key, setBefore, position: position);

    /// Shows a help picture above the following text.
    public static CommentaryData Picture(int number, bool setBefore = true) =>
        new(CommentaryPattern.Image, number.ToString(CultureInfo.InvariantCulture), setBefore, simultaneously: true);

    /// Highlights parts of the screen during the following text.
    public static CommentaryData Parts(params SceneObject[] parts) => new(CommentaryPattern.ScreenObject, simultaneously: true) { ObjectsList = [.. parts] };

    /// A text key, or the number of a help picture.
    public string? NameOrKey { get; }
    public CommentaryPattern Pattern { get; }

    /// Where she stands, unless she would cover the highlighted parts.
    public CommentaryPosition Position { get; }

    /// Other objects that she must not cover.
    public IReadOnlyList<SceneObject> Readable { get; init; } = [];

    /// Keeps the highlights of the previous page.
    public bool SetBefore { get; }

    /// The next page is shown together with this one.
    public bool Simultaneously { get; }
    public List<SceneObject> ObjectsList { get; private init; } = [];
}
