using R3;

namespace Quorvin.Scene.MatchSetting;

/// Chooses one of the presets for when a match stops.
public sealed class MatchSimpleStopSettingManipulation : Component
{
    [Layout] readonly Toggle nonStop = null!, atPinch = null!, atPinchOrChance = null!, atRunnerExistsScoringPositionFielding = null!, customize = null!;

    /// Opens the player's own rule. Missing during a match, because that would take too long.
    [Layout] readonly ToggleButton? customizeSetting;

    public Action? CustomizeAction { get; set; }
    public bool MuteSe { get; set; }

    (Toggle Toggle, SimpleStopTiming Timing)[] Choices => field ??=
    [
        (nonStop, SimpleStopTiming.NoStop),
        (atPinch, SimpleStopTiming.AtPinch),
        (atPinchOrChance, SimpleStopTiming.AtPinchOrChance),
        (atRunnerExistsScoringPositionFielding, SimpleStopTiming.AtRunnerExistsScoringPositionFielding),
        (customize, SimpleStopTiming.Customize),
    ];

    protected override void OnCreated()
    {
        foreach (var (toggle, _) in Choices)
            Own(toggle.Changes.Where(on => on && !MuteSe).Subscribe(_ => AudioManager.I.PlaySe(Sound.Press)));
        Own(nonStop.Changes.Where(_ => !MuteSe).Subscribe(MatchFocusSetting.Rest));
        if (customizeSetting == null) return;
        Watch(() => customize.IsOn, customizeSetting.SetState);
        customizeSetting.CheckButtonOn.OnOneClick(() => CustomizeAction?.Invoke());
    }

    /// Disabled until the player has made a rule, unless it is already selected.
    public void OfferOwnRule(bool exists) => customize.Interactable = exists || customize.IsOn;

    public void Revert(SimpleStopTiming timing)
    {
        MuteSe = true;
        foreach (var (toggle, value) in Choices) toggle.IsOn = value == timing;
        MuteSe = false;
    }

    public SimpleStopTiming GetChosen()
    {
        if (Array.Find(Choices, choice => choice.Toggle.IsOn) is { Toggle: not null } chosen) return chosen.Timing;
        Log.Error("No way to stop the match is chosen");
        return SimpleStopTiming.NoStop;
    }
}
