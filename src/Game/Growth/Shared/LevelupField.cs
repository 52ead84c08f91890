namespace Quorvin.GUI;

/// A value before and after.
public sealed class LevelupField : Component
{
    public const string UpstringFormat = "<color=#ffa500ff>{0}</color>", DownStringFormat = "<color=#46b9e9>{0}</color>";

    [Layout] readonly Animator arrow = null!;
    [Layout] readonly Text beforeStatus = null!, afterStatus = null!;

    protected override void OnCreated() => HideAfterStatus();

    public static string GetFormattedValueString(int before, int after) => after > before ? UpstringFormat : after < before ? DownStringFormat : "{0}";

    /// Without a new value, only the old one is shown.
    public void SetStatusString(string before, string after = "")
    {
        (beforeStatus.Value, afterStatus.Value) = (before, after);
        arrow.Object.Active = afterStatus.Object.Active = after != "";
    }

    public void HideAfterStatus() => arrow.Object.Active = afterStatus.Object.Active = false;

    /// Restarts the animation. Calling it on all arrows at once keeps them in step.
    public void RewindArrowAnimation()
    {
        if (arrow.Object.ActiveInTree) arrow.Play("Ani_anim_up_arrow");
    }
}
