namespace Quorvin.Match.Game.Ui;

using Quorvin.GUI;
using Quorvin.Match.Game.NeoUi;

/// What only this player can do: her tactic art, tide break or mastery.
public sealed class AbilityDetailView : Component, IFrontPanel
{
    [Layout] readonly Text title = null!, description = null!;

    object? shown;

    protected override void OnCreated() => Get<TextGuideGroup>()!.DialogTargetCamera = Context.Cameras?.GameUiCamera;

    /// Closes when the same one is asked for again.
    public void Toggle(object ability, string title, string description)
    {
        Object.Active = !Object.Active || shown != ability;
        shown = ability;
        (this.title.Value, this.description.Value) = (title, description);
    }

    public void Close() => Object.Active = false;
}
