using System.Numerics;
using Quorvin.Tutorial;
using R3;
using SkiaSharp;

namespace Quorvin.Dialog;

/// Points at a control and allows the player to press only that. If it has several buttons, the answer is the index of the pressed one.
public sealed class TutorialGuideFingerDialog : DialogBase<TutorialGuideFingerDialog, GuideFingerData, int>
{
    const float Near = 1e-10f;

    /// How far the finger moves along its length while it points.
    const float Swing = 18;

    [Layout] readonly AnnouncerWords announcer = null!;
    [Layout] readonly SceneObject contentsRoot = null!, forLightup = null!;
    [Layout] readonly SceneObject fingerUp = null!, fingerDown = null!, fingerBeside = null!, fingerBehind = null!;
    [Layout] readonly SceneObject fingerOn = null!, fingerSlide = null!, fingerVertical = null!;

    /// Lies at the position of the control; the finger is relative to it.
    [Layout] readonly Rect pointer = null!;

    SceneObject? finger;
    LiftedPicture[] alsoLit = [];
    Vector2 fingerPlace;
    GuideFingerData? data;
    Vector2 told;
    bool isTold;

    /// The copy that is shown above the darkened screen instead of the control.
    public SceneObject? HighlightObject { get; private set; }

    public SceneObject? GuideFinger(GuideFingerData.Direction direction) => direction switch
    {
        GuideFingerData.Direction.Up => fingerUp,
        GuideFingerData.Direction.Down => fingerDown,
        GuideFingerData.Direction.Beside => fingerBeside,
        GuideFingerData.Direction.Behind => fingerBehind,
        GuideFingerData.Direction.On => fingerOn,
        GuideFingerData.Direction.Slide => fingerSlide,
        GuideFingerData.Direction.Vertical => fingerVertical,
        _ => null,
    };

    protected override void OnBackEvent() { }

    public override void Show(GuideFingerData argument)
    {
        if (!argument.target.Alive() || !argument.target.ActiveInTree)
        {
            GiveUp("There is nothing to point at");
            return;
        }
        (data, isTold) = (argument, false);
        announcer.Clear();
        this.DrawWith(argument.camera, argument.layer);
        // Without an explanation, the finger is enough and the screen isn't darkened.
        MaskObject!.Get<Shape>()!.Fill = argument is { isBright: true } or { words: null, inSight: [], isLightupOnly: false } ? SKColors.Transparent : Shade!;
        alsoLit = [.. argument.inSight.Where(seen => seen.Alive() && seen.ActiveInTree).Select(seen => LiftedPicture.Of(seen, contentsRoot))];
        LiftOut(argument.target);
        bool pressable = argument.isLightupOnly || BindButtons(argument);
        if (argument.requireOriginObjectOff) argument.target.Active = false;
        if (argument.overrideLocalScale is { } scale) HighlightObject!.Rect.Scale = new(scale.X, scale.Y);
        forLightup.Active = argument.isLightupOnly || argument.isBright || argument.direction == GuideFingerData.Direction.Around;
        if (argument.isLightupOnly) return;
        if (pressable) PlaceFinger(argument);
        else GiveUp($"'{argument.target.Path}' has no button to press");
    }

    // Closes the guide, because otherwise the player could never leave it.
    void GiveUp(string reason)
    {
        Log.Error($"[TutorialGuideFingerDialog] {reason}");
        Close(0);
    }

    void LiftOut(SceneObject target)
    {
        var copy = target.Copy(target.Parent);
        copy.MoveTo(contentsRoot, keepOnScreen: true);
        copy.Rect.AnchorAt(new(0.5f));
        copy.Rect.Pivot = target.Rect.Pivot;
        HighlightObject = copy;
        Follow();
    }

    protected override void OnLateFrame()
    {
        Follow();
        TellPlace();
    }

    // The control may move, or may still be growing with a dialog that is opening.
    void Follow()
    {
        if (data?.target is not { } target || !target.Alive() || !target.ActiveInTree || HighlightObject?.Rect is not { } copy) return;
        var (here, there) = (copy.OnScreen, target.Rect.OnScreen);
        if (data.overrideLocalScale != null) there.Scale = here.Scale;
        if (here.Size != there.Size || !IsNear(here.Position, there.Position) || !IsNear(here.Scale, there.Scale)) copy.OnScreen = there;
        (pointer.Pivot, pointer.Size) = (copy.Pivot, copy.Size * copy.Scale);
        pointer.ScreenPosition = copy.ScreenPosition;
        KeepFingerOnScreen();
    }

    static bool IsNear(Vector2 here, Vector2 there) => Vector2.DistanceSquared(here, there) < Near;

    bool BindButtons(GuideFingerData argument)
    {
        var buttons = HighlightObject!.AllInChildren<Button>();
        foreach (var (place, button) in buttons.Index())
        {
            button.Interactable = true;     // otherwise the player could never leave the guide
            var pressed = argument.removeButtonEventListener ? Quiet(button) : button;
            pressed.OnEnter |= buttons.Count == 1;
            pressed.Own(pressed.Clicks.Take(1).Subscribe(_ => Close(place)));
        }
        return buttons.Count > 0;
    }

    // The other components have bound the copied button again. Disabled, it doesn't trigger them.
    static Button Quiet(Button button)
    {
        button.Enabled = false;
        return button.Object.Add<Button>();
    }

    void PlaceFinger(GuideFingerData argument)
    {
        Point(argument, argument.direction);
        if (argument.fingerPosition != default) return;
        // At the edge of the screen the finger would cover the control.
        if (finger?.Rect.Overlap(pointer) > 0 && Opposite(argument.direction) is { } other) Point(argument, other);
    }

    static GuideFingerData.Direction? Opposite(GuideFingerData.Direction direction) => direction switch
    {
        GuideFingerData.Direction.Up => GuideFingerData.Direction.Down,
        GuideFingerData.Direction.Down => GuideFingerData.Direction.Up,
        GuideFingerData.Direction.Beside => GuideFingerData.Direction.Behind,
        _ => null,
    };

    void Point(GuideFingerData argument, GuideFingerData.Direction direction)
    {
        finger?.Destroy();
        if (GuideFinger(direction) is not { } template) return;
        finger = template.Copy(pointer.Object);
        finger.InChildren<GuidedPress>()!.Target = HighlightObject!.AllInChildren<Button>().FindAll(button => button.Enabled) is [var only]
            ? only.Object : null;
        finger.Rect.Scale = new(argument.fingerScale.X, argument.fingerScale.Y);
        fingerPlace = argument.fingerPosition.LengthSquared() >= Near ? argument.fingerPosition : finger.Rect.Position * finger.Rect.Scale;
        KeepFingerOnScreen();
    }

    // Beside a control at the edge, the finger would be cut off.
    void KeepFingerOnScreen()
    {
        if (finger?.Rect is not { } hand) return;
        hand.Position = fingerPlace;
        var (swing, scale) = (hand.Size.X > hand.Size.Y ? new Vector2(Swing, 0) : new(0, Swing), Vector2.Abs(hand.Scale));
        var (before, behind) = (hand.Size * hand.Pivot + swing, hand.Size * (Vector2.One - hand.Pivot) + swing);
        hand.ScreenPosition = Vector2.Clamp(hand.ScreenPosition, before * scale, Screen.Size - behind * scale);
    }

    // Writes to the log where scripts that play the game have to press, as soon as the control has stopped moving.
    void TellPlace()
    {
        var place = pointer.ScreenPosition;
        if (place == told && !isTold && data is { isLightupOnly: false })
        {
            isTold = true;
            var button = HighlightObject!.AllInChildren<Button>()[0].Rect.Middle;     // there may be several buttons with gaps between them
            Log.Info($"Finger {button.X:0},{button.Y:0}");
            if (data is { words: { } words }) announcer.Say(words, null, data.announcer, [.. About(data)], [.. Readable(data)]);
        }
        else if (place != told) (told, isTold) = (place, false);
    }

    IEnumerable<Rect> About(GuideFingerData data)
    {
        yield return pointer;
        foreach (var seen in data.inSight.Where(seen => seen.Alive())) yield return seen.Rect;
        if (finger != null) yield return finger.Rect;
    }

    static IEnumerable<Rect> Readable(GuideFingerData data) => data.readable.Where(part => part.Alive() && part.ActiveInTree).Select(part => part.Rect);

    public override void Hide()
    {
        finger?.Destroy();
        HighlightObject?.Destroy();
        foreach (var seen in alsoLit) seen.Object.Destroy();
        (finger, HighlightObject, alsoLit) = (null, null, []);
        if (data is { requireOriginObjectOff: true } && data.target.Alive()) data.target.Active = true;
        data = null;
        base.Hide();
    }
}
