/*
 * Folds and unfolds a bar by animating its size between two layouts. Init jumps straight to a
 * state, while Fold and Expand go through Move, and both ways end in OnCompletedContent, which
 * sets the exact final state. Calls during a movement are ignored.
 */
using System.Numerics;

namespace Quorvin.Dirarorev;

/// A bar that the player can fold up.
public sealed class FoldableMenu : Component
{
    static readonly Vector2 xFlip = new(-1, 1);

    [Layout] readonly Vector2 foldSize, expandSize;
    [Layout] readonly float foldDuration = 0.2f, expandDuration = 0.2f, iconFlipThreshold = 0.5f;
    [Layout] readonly Curve foldEase = Ease.OutCubic, expandEase = Ease.OutCubic;
    [Layout] readonly Button foldButton = null!, expandButton = null!;
    [Layout] readonly SceneObject foldObjectRoot = null!, expandObjectRoot = null!;
    [Layout] readonly Rect flexRectRoot = null!, flexContentArrow = null!;
    bool inAnimating;

    public bool Folded { get; private set; } = true;

    protected override void OnCreated()
    {
        expandButton.OnOneClick(Expand);
        foldButton.OnOneClick(Fold);
    }

    public void Init(bool initFolded) => OnCompletedContent(initFolded);

    public void Fold() => Move(fold: true, foldDuration, foldEase);
    public void Expand() => Move(fold: false, expandDuration, expandEase);

    void Move(bool fold, float seconds, Curve ease)
    {
        if (inAnimating) return;
        inAnimating = true;
        flexRectRoot.Object.Active = true;
        // The folded content disappears at the start of expanding, but the expanded content stays
        // until folding is complete.
        if (!fold) foldObjectRoot.Active = false;
        var (from, to) = fold ? (expandSize, foldSize) : (foldSize, expandSize);
        Tweens.Number(0, 1, seconds, v =>
        {
            // Keeps the size between both layouts even if a curve overshoots.
            flexRectRoot.Size = Vector2.Lerp(from, to, Math.Clamp(v, 0, 1));
            // The arrow turns at the threshold: when folding it is flipped below 0.5 and normal
            // from there on, when expanding the other way round.
            flexContentArrow.Scale = v < iconFlipThreshold == fold ? xFlip : Vector2.One;
        }, this).Ease(ease).Then(() => OnCompletedContent(fold));
    }

    void OnCompletedContent(bool fold)
    {
        (Folded, inAnimating) = (fold, false);
        flexRectRoot.Size = fold ? foldSize : expandSize;
        flexContentArrow.Scale = fold ? Vector2.One : xFlip;
        foldObjectRoot.Active = fold;
        expandObjectRoot.Active = !fold;
    }
}
