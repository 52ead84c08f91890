/*
 * Fills a panel with a title, a text and pictures; its button runs whichever action the latest
 * Init stored, or nothing if that was null.
 */
using R3;

namespace Quorvin.Dialog;

/// A short report of a match.
public sealed class MatchSimpleResultNewsPaper : Component
{
    [Layout] readonly Image[] charaImgs = [];
    [Layout] readonly Text contentTex = null!, titleTex = null!;
    [Layout] readonly Button nextBtn = null!;

    Action? completeAct;

    protected override void OnCreated() => Own(nextBtn.Clicks.Subscribe(_ => completeAct?.Invoke()));

    public void Init(string title, string content, IEnumerable<Picture> sprites, Action? completeAct)
    {
        (titleTex.Value, contentTex.Value, this.completeAct) = (title, content, completeAct);
        // Zip stops at the shorter side, so surplus sprites are dropped and surplus images keep
        // their picture.
        foreach (var (image, sprite) in charaImgs.Zip(sprites)) image.Picture = sprite;
    }
}
