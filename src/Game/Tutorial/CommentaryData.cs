using System.Globalization;

namespace Quorvin.Tutorial;

/// One page of what the announcer explains.
public sealed class CommentaryData
{
    /// <param name="key">Of a text, or the number of a help picture.</param>
    public CommentaryData(string key, CommentaryPattern pattern, bool setBefore, bool simultaneously, CommentaryPosition position, bool hideMask) :
        this(pattern, setBefore, simultaneously, position, hideMask) => NameOrKey = key;

    public CommentaryData(int key, CommentaryPattern pattern, bool setBefore, bool simultaneously, CommentaryPosition position, bool hideMask) :
        this(key.ToString(CultureInfo.InvariantCulture), pattern, setBefore, simultaneously, position, hideMask) { }

    /// Copies of what is on the screen.
    public CommentaryData(List<SceneObject> objectsList, bool setBefore, bool simultaneously, CommentaryPosition position, bool hideMask) :
        this(CommentaryPattern.ScreenObject, setBefore, simultaneously, position, hideMask) => ObjectsList = objectsList;

    /// A layout by its path.
    public CommentaryData(string resourcePath, bool setBefore, bool simultaneously, CommentaryPosition position, bool hideMask) :
        this(CommentaryPattern.ResourcePath, setBefore, simultaneously, position, hideMask) => NameOrKey = resourcePath;

    CommentaryData(CommentaryPattern pattern, bool setBefore, bool simultaneously, CommentaryPosition position, bool hideMask) =>
        (Pattern, SetBefore, Simultaneously, Position, HideMask) = (pattern, setBefore, simultaneously, position, hideMask);

    /// A remark at the bottom.
    public static CommentaryData Words(string key, bool setBefore = true) => new(key, CommentaryPattern.String, setBefore, simultaneously: false, CommentaryPosition.Bottom, hideMask: false);

    /// Remarks at the top, one after the other; their keys end in 1, 2 and so on.
    public static List<CommentaryData> Speech(string key, int pages) =>
        [.. Enumerable.Range(1, pages).Select(page => new CommentaryData($"{key}{page}", CommentaryPattern.String, false, false, CommentaryPosition.Upside, false))];

    /// A help picture above the remark that follows.
    public static CommentaryData Picture(int number, bool setBefore = true) => new(number, CommentaryPattern.Image, setBefore, simultaneously: true, CommentaryPosition.Bottom, hideMask: false);

    /// Parts of the screen, lit together with the remark that follows.
    public static CommentaryData Parts(params SceneObject[] parts) => new([.. parts], setBefore: false, simultaneously: true, CommentaryPosition.Bottom, hideMask: false);

    public string? NameOrKey { get; }
    public CommentaryPattern Pattern { get; }
    public CommentaryPosition Position { get; }

    /// Keeps what the page before has shown.
    public bool SetBefore { get; }

    /// The next page follows at once and shows together with this one.
    public bool Simultaneously { get; }
    public bool HideMask { get; }
    public List<SceneObject> ObjectsList { get; } = [];
}
