/*
 * Connects three toggles to AdventureSetting and offers the exit through QuitMapHelper. There is
 * no save step: a changed toggle goes straight to its setting.
 */
using Quorvin.Adventure;

namespace Quorvin.Dialog;

/// Settings of the journey, such as which actions need a confirmation, and the way out of it.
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

    /// <summary>
    /// The stored value is put on the toggle before Watch starts, so watching begins from the
    /// setting rather than from the layout's state.
    /// </summary>
    void Bind(Toggle toggle, bool now, Action<bool> keep)
    {
        toggle.IsOn = now;
        Watch(() => toggle.IsOn, keep);
    }
}
