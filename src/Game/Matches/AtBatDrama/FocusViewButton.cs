namespace Quorvin.Match.AtBatDrama;

using Quorvin.GUI;
using Quorvin.Match.Game.NeoUi;

/// Returns from the view of the whole field to the duel. So does Escape.
public sealed class FocusViewButton : Component, IFrontPanel
{
    public Action? OnClose { get; set; }

    protected override void OnCreated() => Get<Button>().OnOneClick(Close);

    public void Close() => OnClose?.Invoke();
}
