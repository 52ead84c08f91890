using Quorvin.Card;
using static Quorvin.Dirarorev.CommonDef;

namespace Quorvin.Scene.Stair;

/// The sky over the map of the year. When the quarter changes, the new one moves in from the side.
public sealed class BackgroundTransition : Component
{
    Tween? currentTween;
    IReadOnlyList<string> paths = [];

    [Layout] readonly Image currentImage = null!;

    /// Shows the old sky in front of the new one.
    [Layout] readonly Image maskImage = null!;
    [Layout] readonly SoftMask softMask = null!;

    public int CurrentQuarterIndex { get; private set; }

    protected override void OnCreated()
    {
        maskImage.Object.Active = false;
        Watch(() => CardPlace.Now, _ => Show());
    }

    public void SetSprites(IReadOnlyList<string> bgPaths, int firstIndex)
    {
        Cancel();
        (paths, CurrentQuarterIndex) = (bgPaths, firstIndex);
        Show();
    }

    // A quarter without a picture keeps the previous one.
    void Show() => currentImage.Picture = PictureOf(CurrentQuarterIndex) ?? currentImage.Picture;

    Picture? PictureOf(int index) => paths.ElementAtOrDefault(index) is { } path ? ByHour(path) : null;

    /// The picture for the time of day, or else that for the day.
    public static Picture? ByHour(string path) => ByHour(path, CardPlace.Now);

    public static Picture? ByHour(string path, BackgroundTimeSlot light) => light switch
    {
        BackgroundTimeSlot.Sunset => Picture.Find($"{path}.evening"),
        BackgroundTimeSlot.Night => Picture.Find($"{path}.night"),
        _ => null,
    } ?? Picture.Find(path);

    public void Transit(int fromIndex, int toIndex, float duration, bool leftToRight)
    {
        if (fromIndex == toIndex) return;
        Cancel();
        var old = currentImage.Picture;
        CurrentQuarterIndex = toIndex;
        Show();
        if (old == currentImage.Picture) return;
        (maskImage.Picture, maskImage.Object.Active) = (old, true);
        // The old sky disappears first on the side where the new one comes in.
        softMask.From = leftToRight ? Sweep.Right : Sweep.Left;
        currentTween = Tweens.Number(1, 0, duration, share => softMask.Amount = share, this).Ease(Ease.Linear).Then(Cancel);
    }

    void Cancel()
    {
        currentTween?.Kill();
        currentTween = null;
        maskImage.Object.Active = false;
    }
}
