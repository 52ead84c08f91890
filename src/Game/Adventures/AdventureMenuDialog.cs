using Quorvin.Adventure;

namespace Quorvin.Dialog;

/// What the journey asks before it acts, and the way out of it.
public sealed class AdventureMenuDialog : DialogBase<AdventureMenuDialog>
{
    [Layout] readonly Toggle checkMoveSquareToggle = null!, checkQuitToggle = null!, checkSkitSkipToggle = null!;
    [Layout] readonly Button closeButton = null!, quitButton = null!;

    protected override void OnCreated()
    {
        Bind(checkMoveSquareToggle, AdventureSetting.CheckMoveSquare, on => AdventureSetting.CheckMoveSquare = on);
        Bind(checkQuitToggle, AdventureSetting.CheckQuit, on => AdventureSetting.CheckQuit = on);
        Bind(checkSkitSkipToggle, AdventureSetting.CheckSkitSkip, on => AdventureSetting.CheckSkitSkip = on);
        closeButton.OnOneClick(Close);
        quitButton.OnOneClick(QuitMapHelper.QuitMap);
    }

    void Bind(Toggle toggle, bool now, Action<bool> keep)
    {
        toggle.IsOn = now;
        Watch(() => toggle.IsOn, keep);
    }
}
