namespace Quorvin.GUI;

/// A value, and what it has become.
public sealed class LevelupField : Component
{
    const string Raised = "<color=#ffa500ff>{0}</color>", Lowered = "<color=#46b9e9>{0}</color>";

    [Layout] readonly Animator arrow = null!;
    [Layout] readonly Text beforeStatus = null!, afterStatus = null!;

    public void SetStatus(int before, int? after)
    {
        if (after is { } changed && changed != before) SetStatus($"{before}", $"{changed}", changed > before ? Raised : Lowered);
        else
        {
            beforeStatus.Value = $"{before}";
            HideAfterStatus();
        }
    }

    public void SetStatus(string before, string after, string format)
    {
        (beforeStatus.Value, afterStatus.Value) = (before, string.Format(format, after));
        arrow.Object.Active = afterStatus.Object.Active = true;
    }

    public void HideAfterStatus() => arrow.Object.Active = afterStatus.Object.Active = false;

    /// All arrows of a screen move in step when each is told at once.
    public void RewindArrowAnimation()
    {
        if (arrow.Object.ActiveInTree) arrow.Play("Ani_anim_up_arrow");
    }
}
