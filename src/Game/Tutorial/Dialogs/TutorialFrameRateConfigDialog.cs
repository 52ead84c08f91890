/*
 * Applies a choice at once through SettingManager and then sets the marks from its state, so
 * closing only answers true and undoes nothing.
 */
namespace Quorvin.Dialog;

/// Lets the player choose how smoothly the game moves.
public sealed class TutorialFrameRateConfigDialog : DialogBase<TutorialFrameRateConfigDialog, object, bool>
{
    [Layout] readonly Button _button30Fps = null!, _button60Fps = null!, _closeButton = null!;

    SceneObject _button30FpsIcon = null!, _button60FpsIcon = null!;

    protected override void OnCreated()
    {
        (_button30FpsIcon, _button60FpsIcon) = (_button30Fps.Object.Find("mark")!, _button60Fps.Object.Find("mark")!);
        Mark();
        _button30Fps.OnOneClick(() => Choose(SettingManager.AnotherTargetFrameRate));
        _button60Fps.OnOneClick(() => Choose(SettingManager.DefaultTargetFrameRate));
        _closeButton.OnOneClick(() => Close(true));
    }

    protected override void OnBackEvent() => Close(true);

    public override void Show() => Mark();

    void Choose(int rate)
    {
        // The switch below isn't told which rate was pressed, so without this check a press on the
        // current rate would switch too.
        if (SettingManager.TargetFrameRate == rate) return;
        SettingManager.SwitchTargetFrameRate();
        Mark();
    }

    /// <summary>
    /// Both marks depend on one flag, so a press lights one and clears the other.
    /// </summary>
    void Mark() => (_button60FpsIcon.Active, _button30FpsIcon.Active) = (SettingManager.TargetFrameRateIsDefault, !SettingManager.TargetFrameRateIsDefault);
}
