namespace Quorvin.SuccessCardGame.UI;

/// The remaining days for a task or homework. The last ones are highlighted.
public sealed class SuccessCountdownAnimationController : SuccessCardAnimationController
{
    [Layout] readonly Image mark = null!;
    [Layout] readonly Text countDownText = null!;

    public void Show(bool homework, int count, bool danger)
    {
        mark.Picture = Picture.Find($"ui/training/marks/count-{(homework ? "homework" : "task")}");
        countDownText.Value = Localize.I.Format("SuccessCountdown", count);
        SetBool("Danger", danger);
    }
}
