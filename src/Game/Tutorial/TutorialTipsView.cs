namespace Quorvin.Tutorial;

/// Lets the announcer explain something beside a help picture.
public sealed class TutorialTipsView : Component
{
    [Layout] readonly int tipsImageNum;

    public void SetTipsImage(List<CommentaryData> pages) =>
        TutorialCommentaryDialog.Open([CommentaryData.Picture(tipsImageNum), .. pages]);
}
