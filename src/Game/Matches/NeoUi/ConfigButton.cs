namespace Quorvin.Match.Game.NeoUi;

using Quorvin.GUI;
using Quorvin.Match.Game.Ui;
using Quorvin.Scene;
using Quorvin.Tutorial;

/// Opens the settings for when the match stops.
public sealed class ConfigButton : Component, NeoMatchUiGadget
{
    [Layout] readonly StopSettingInGame settings = null!;

    public bool IsInteractable { get; set => Get<Button>()!.Interactable = field = value; } = true;

    protected override void OnCreated()
    {
        Context.Displays.ConfigButton = this;
        Get<Button>().OnOneClick(settings.Show);
    }

    /// The second lesson shows it without letting anybody press it.
    public void Reload()
    {
        if (!Sequence.Sequence.IsTutorial) return;
        Object.Active = TutorialData.IsTutorialProgress(TutorialProgress.MatchPartBStart_2);
        IsInteractable = false;
        Get<Hint>()!.WhyNot = Localize.I.Get("MatchBenchSettingsLater");
    }

    public void OnDramaMode(bool on)
    {
        if (on && settings.IsShown) settings.Close();
        Object.Active = !on;
    }
}
