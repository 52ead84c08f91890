using R3;

namespace Quorvin.Match.Game.Ui;

using Quorvin.GUI;
using Quorvin.Match.Game.NeoUi;
using Quorvin.Scene.MatchSetting;

/// Settings for when the match stops, available during the match. The match is stopped while they are open.
public sealed class StopSettingInGame : Component, IFrontPanel
{
    const float MoveSeconds = 0.2f;

    [Layout] readonly Button close = null!, closeBackGroundButton = null!;
    [Layout] readonly Rect objectBase = null!;
    [Layout] readonly MatchSimpleStopSettingManipulation simpleStopSetting = null!;

    /// Whether the player decides important at-bats in duels.
    [Layout] readonly Toggle duels = null!;

    /// Set where the match is already stopped, or may go on.
    [Layout] readonly bool ignoreTempStop;

    IDisposable? hold;

    public bool IsShown => Object.Active;

    static MatchStopSetting Setting => Context.GameData!.stopSetting;

    protected override void OnCreated()
    {
        close.OnOneClick(Close);
        closeBackGroundButton.OnOneClick(Close);
        Own(duels.Changes.Where(on => on != MatchFocusSetting.FocusEnable).Subscribe(on => MatchFocusSetting.FocusEnable = on));
        Watch(() => MatchFocusSetting.FocusEnable, on => duels.IsOn = on);
    }

    public void Show()
    {
        Object.Active = true;
        simpleStopSetting.Revert(Setting.SimpleStopTiming);
        simpleStopSetting.OfferOwnRule(Setting.HasOwnRule);
        objectBase.Object.KillTweens();
        objectBase.Scale = new(0);
        objectBase.ScaleTo(1, MoveSeconds).Ease(Ease.OutBack);
        if (!ignoreTempStop) hold ??= Speed.Hold();
    }

    public void Close()
    {
        objectBase.Object.KillTweens();
        objectBase.ScaleTo(0, MoveSeconds).Then(() => Object.Active = false);
    }

    /// The match goes on, however the settings were closed.
    protected override void OnDisabled()
    {
        hold?.Dispose();
        hold = null;
        Object.Active = false;
        if (Context.GameData == null || simpleStopSetting.GetChosen() is var chosen && chosen == Setting.SimpleStopTiming) return;
        Setting.SimpleStopTiming = chosen;
        Setting.SavePrefs();
    }
}
