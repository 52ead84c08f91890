namespace Quorvin.GUI;

/// The way back, with the title of the screen.
public sealed class CommonBackButton : Component
{
    [Layout] readonly Button backButton = null!;
    [Layout] readonly LocalizeText title = null!;

    /// Instead of what the back key does.
    public Action? OverrideBackButtonEvent { get; set; }

    protected override void OnCreated() => backButton.OnOneClick(() =>
    {
        if (OverrideBackButtonEvent != null) OverrideBackButtonEvent();
        else BackActionManager.I.BackAction();
    });

    public void SetTitle(string? titleKey)
    {
        if (titleKey != null) title.SetKey(titleKey);
    }

    public void PlayOnce() => Get<AnimBase>()?.Play(false);
}
