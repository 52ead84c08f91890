using System.Collections;
using System.Numerics;

namespace Quorvin.GUI;

/// A toast that rises into place, stays for a moment and goes by itself.
public sealed class PassingNote : Component
{
    const float Way = 40;

    // Longer words take two lines, or they would leave the window.
    const float Widest = 600;

    // A toast with a button stays so many times longer.
    const float Reach = 5;

    static readonly PerWorld<PassingNote?> Latest = new(() => null);

    SceneObject? next;
    PassingNote? former;

    /// Shows a toast on the front dialog or the screen. It replaces the last one, or waits for it where the layout has an object "notes".
    /// <param name="kind">The name of a layout in Common: "Toast", "WarningToast", "ErrorToast" or "InfoToast".</param>
    public static void Show(string words, string kind = "Toast") => Show(words, kind, null);

    /// A toast with a button that runs <paramref name="more"/>. In an "UndoToast" or "ChangeToast" that undoes what was done.
    public static void Show(string words, Action more, string kind = "MoreToast") => Show(words, kind, more);

    /// Removes the latest toast, because its words are no longer true or are shown elsewhere.
    /// <returns>False when it had gone already.</returns>
    public static bool Drop()
    {
        if (!Latest.Value.Alive()) return false;
        Latest.Value.Object.Destroy();
        Latest.Value = Latest.Value.former;     // what is shown in this frame must not wait for the one that goes
        Latest.Value?.next = null;
        return true;
    }

    static void Show(string words, string kind, Action? more)
    {
        // The same words again replace the toast instead of queueing behind it.
        if (Latest.Value?.Object.InChildren<Text>(inactive: true)?.Value == words) Drop();
        var front = DialogManager.FrontDialog?.Object ?? SceneManager.I.CurrentScene!.Canvas.Object;
        var notes = front.Find("notes");
        var toast = Layouts.Get("Common/" + kind).Copy(notes ?? front);
        var label = toast.InChildren<Text>()!;
        label.Value = words;
        if (label.Measure(Axis.X).Preferred > Widest)
        {
            label.Wrap = true;
            label.Object.Add<LayoutElement>().PreferredWidth = Widest;
        }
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

    protected override void OnStarted() => Run(Pass());

    /// Goes with the dialog that it lies on.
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
