using System.Numerics;
using Quorvin.Tutorial;

namespace Quorvin.Dialog;

/// The announcer with her text. She stands where there is room for it, and where she covers as little as possible of what she explains.
public sealed class AnnouncerWords : Component
{
    /// How far the text may extend beyond its usual area.
    const float MostOverflow = 6;

    /// The space at the right edge of the panel for the page number and the arrow.
    const float PageMargin = 70;

    [Layout] readonly AnnouncerStand[] stands = [];
    [Layout] readonly SceneObject commentTextObject = null!;
    [Layout] readonly Text commentText = null!, commentPageText = null!;

    // How long the text waits for her picture, in seconds.
    const double LongestWait = 1.5;

    AnnouncerStand? taken;
    double patientUntil;

    Group Group => field ??= Object.GetOrAdd<Group>();

    /// Whether a text is visible.
    public bool IsSeen => Group.Alpha > 0;

    protected override void OnFrame() => Appear();

    void Appear() => Group.Alpha = taken?.IsReady != false || World.RealTime >= patientUntil ? 1 : 0;

    public void Clear() => Object.Active = false;

    /// The panel with her text. Null before the first one.
    public Rect? Panel => taken?.Panel;

    /// Whether her text covers this point.
    public bool IsUnder(Vector2 place) => Panel?.ShareAt(place) is { X: >= 0 and <= 1, Y: >= 0 and <= 1 };

    /// <param name="key">The text key.</param>
    /// <param name="page">The page number and the number of pages. Null when a press doesn't lead on.</param>
    /// <param name="wish">Her position, if she covers nothing important there.</param>
    /// <param name="about">The objects that she explains.</param>
    /// <param name="readable">Other objects that stay visible if possible.</param>
    /// <returns>Her position.</returns>
    public CommentaryPosition Say(string? key, string? page, CommentaryPosition wish, IReadOnlyCollection<Rect> about, IReadOnlyCollection<Rect> readable)
    {
        Object.Active = true;
        (commentText.Value, int expression) = LocalizeTutorial.I.Get(key);
        var words = commentText.Rect;
        words.OffsetMax = words.OffsetMax with { X = page != null ? -PageMargin : -words.OffsetMin.X };
        Rect[] faces = [.. World.Scenes.Loaded.SelectMany(scene => scene.Roots).SelectMany(root => root.AllInChildren<KeptInSight>())
            .Select(face => face.Object.Rect)];
        var best = stands.OrderBy(stand => about.Sum(stand.Hides)).ThenBy(stand => faces.Sum(stand.Hides)).ThenBy(stand => readable.Sum(stand.Hides))
            .ThenBy(stand => stand.Position != wish).ToList();
        var chosen = best.Find(HasRoom) ?? best[0];
        foreach (var stand in stands) stand.Object.Active = stand == chosen;
        commentPageText.Value = page ?? "";
        chosen.Enter(expression, commentTextObject, goesOn: page != null);
        (taken, patientUntil) = (chosen, World.RealTime + LongestWait);
        Appear();
        return chosen.Position;
    }

    bool HasRoom(AnnouncerStand stand) =>
        commentText.OverflowIn(stand.Panel.Size - (commentTextObject.Rect.Size - commentText.Rect.Size)) <= MostOverflow;
}
