using System.Collections;
using System.Numerics;

namespace Quorvin.GUI;

/// A toast that rises into place, stays for a moment and disappears.
public sealed class PassingNote : Component
{
    const float Way = 40;

    // Longer texts are wrapped to two lines. Near the edge of the window, even shorter ones are.
    const float Widest = 600, Edge = 12;

    const float HeightOfTwo = 72;

    // The factor by which toasts with a button stay longer.
    const float Reach = 5;

    static readonly PerWorld<PassingNote?> Latest = new(() => null);

    SceneObject? next;
    PassingNote? former;

    /// Shows a toast on the front dialog or the screen. It replaces the previous one, or queues behind it where the layout has an object "notes".
    /// <param name="kind">The name of a layout in Common: "Toast", "WarningToast", "ErrorToast" or "InfoToast".</param>
    public static void Show(string words, string kind = "Toast") => Show(words, kind, null);

    /// A toast with a button that runs <paramref name="more"/>. In an "UndoToast" or "ChangeToast", this has to undo the change.
    public static void Show(string words, Action more, string kind = "MoreToast") => Show(words, kind, more);

    /// Removes the latest toast, because it is no longer true or is shown elsewhere.
    /// <returns>False when it had disappeared already.</returns>
    public static bool Drop()
    {
        if (!Latest.Value.Alive()) return false;
        Latest.Value.Object.Destroy();
        Latest.Value = Latest.Value.former;     // a new toast in the same frame must not wait for the removed one
        Latest.Value?.next = null;
        return true;
    }

    static void Show(string words, string kind, Action? more)
    {
        // A toast with the same text is replaced instead of queued.
        if (Latest.Value?.Object.InChildren<Text>(inactive: true)?.Value == words) Drop();
        var front = DialogManager.FrontDialog?.Object ?? SceneManager.I.CurrentScene!.Canvas.Object;
        var notes = front.Find("notes");
        var toast = Layouts.Get("Common/" + kind).Copy(notes ?? front);
        var label = toast.InChildren<Text>()!;
        label.Value = words;
        World.Current.Arranger.Rebuild(toast);
        float length = label.Measure(Axis.X).Preferred, widest = Math.Min(Widest, length + RoomFor(toast) - toast.Rect.Width);
        if (length > widest)
        {
            label.Wrap = true;
            label.Object.Add<LayoutElement>().PreferredWidth = widest;
        }
        if (label.Wrap || words.Contains('\n')) toast.Rect.Height = HeightOfTwo;
        if (more != null) toast.Find<Button>("moreButton").OnOneClick(() =>
        {
            toast.Destroy();
            more();
        });
        PassingNote? former = null;
        if (Latest.Value.Alive())
        {
            if (notes == null || Latest.Value.Object.Parent != notes) Latest.Value.Object.Destroy();
            else (former, Latest.Value.next, toast.Active) = (Latest.Value, toast, false);
        }
        Latest.Value = toast.Add<PassingNote>();
        Latest.Value.former = former;
    }

    /// The width of the window around the middle of its place, in its own units.
    static float RoomFor(SceneObject toast)
    {
        var place = toast.Parent!.Rect;
        return 2 * (Math.Min(place.Middle.X, Screen.Width - place.Middle.X) - Edge) / place.OnScreen.Scale.X;
    }

    protected override void OnStarted() => Run(Pass());

    /// The toast disappears with the dialog on which it is shown.
    protected override void OnDisabled() => Object.Destroy();

    IEnumerator Pass()
    {
        var group = Object.GetOrAdd<Group>();
        var place = Rect.Position;
        group.FadeTo(0, Theme.Seconds("toast.in")).From().Ease(Ease.Linear);
        yield return Rect.MoveTo(place - new Vector2(0, Way), Theme.Seconds("toast.in")).From().Ease(Curve.Parse("out"));
        yield return Wait.Seconds(Theme.Seconds("toast.hold") * (Object.InChildren<Button>() == null ? 1 : Reach));
        Rect.MoveTo(place + new Vector2(0, Way), Theme.Seconds("toast.out"));
        yield return group.FadeTo(0, Theme.Seconds("toast.out"));
        next?.Active = true;
        Object.Destroy();
    }
}
