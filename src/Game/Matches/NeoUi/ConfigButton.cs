namespace Quorvin.Match.Game.NeoUi;

using Quorvin.GUI;
using Quorvin.Match.Game.Ui;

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

    /// The first match stops where there is something to learn.
    public void Reload()
    {
        if (Sequence.Sequence.IsTutorial) Object.Active = false;
    }

    public void OnDramaMode(bool on)
    {
        if (on && settings.IsShown) settings.Close();
        Object.Active = !on && !Sequence.Sequence.IsTutorial;
    }
}
