using Quorvin.Model.Master;
using Quorvin.Model.OrivelleStairs;

namespace Quorvin.Scene.Stair;

/// Slides in beside the map and tells what a chapter holds.
public sealed class ChapterDetailOverlay : Component
{
    ChapterDetail? detail;

    [Layout] readonly AnimMovement animMovement = null!;
    [Layout] readonly Text chapterName = null!;
    [Layout] readonly Button chapterStartButton = null!, closeButton = null!;

    public bool IsShown { get; private set; }
    public Action<ChapterDetail>? OnChapterStartClicked { get; set; }

    protected override void OnCreated()
    {
        animMovement.SuppressionPlayOnStart();
        chapterStartButton.OnOneClick(() =>
        {
            if (detail != null) OnChapterStartClicked?.Invoke(detail);
        });
        closeButton.OnOneClick(Close);
    }

    public void Reset() => IsShown = Object.Active = false;

    public void Show()
    {
        IsShown = Object.Active = true;
        animMovement.Play(isReverse: false);
    }

    public void Close()
    {
        IsShown = false;
        animMovement.Play(isReverse: true);
    }

    public void Set(ChapterDetail chapterDetail, OrivelleStairsChapter chapterMaster) => (detail, chapterName.Value) = (chapterDetail, chapterMaster.title);
}
