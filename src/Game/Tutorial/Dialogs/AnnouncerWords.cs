using System.Numerics;
using Quorvin.Tutorial;

namespace Quorvin.Dialog;

/// The announcer with her words. She stands where these have room, and where she hides least of what she speaks of.
public sealed class AnnouncerWords : Component
{
    /// Her words may come so much nearer to the edge of the panel.
    const float MostOverflow = 6;

    /// From the right edge of the panel, where the number of the page stands and the mark that leads on.
    const float PageMargin = 70;

    [Layout] readonly AnnouncerStand[] stands = [];
    [Layout] readonly SceneObject commentTextObject = null!;
    [Layout] readonly Text commentText = null!, commentPageText = null!;

    // Her words wait so long for her face.
    const double LongestWait = 1.5;

    AnnouncerStand? taken;
    double patientUntil;

    Group Group => field ??= Object.GetOrAdd<Group>();

    /// There is something to read.
    public bool IsSeen => Group.Alpha > 0;

    protected override void OnFrame() => Appear();

    void Appear() => Group.Alpha = taken?.IsReady != false || World.RealTime >= patientUntil ? 1 : 0;

    public void Clear() => Object.Active = false;

    /// Her words stand on it. None before she has said any.
    public Rect? Panel => taken?.Panel;

    /// Her words are there.
    public bool IsUnder(Vector2 place) => Panel?.ShareAt(place) is { X: >= 0 and <= 1, Y: >= 0 and <= 1 };

    /// <param name="key">Of her words.</param>
    /// <param name="page">Which of how many it is. Null when a press doesn't lead on.</param>
    /// <param name="wish">Where she stands if she hides nothing there.</param>
    /// <param name="about">What she speaks of.</param>
    /// <param name="readable">What else she leaves in sight if there is room.</param>
    /// <returns>Where she stands.</returns>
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
