namespace Quorvin.Match.Game.NeoUi;

/// Opens the settings for when the match stops.
public sealed class ConfigButton : Component, NeoMatchUiGadget
{
    public bool Tutorial { get; set; }
    public bool IsInteractable { get; set => Get<Button>()!.Interactable = field = value; } = true;

    protected override void OnCreated() => Context.GameSequence.ConfigButton = this;
}
