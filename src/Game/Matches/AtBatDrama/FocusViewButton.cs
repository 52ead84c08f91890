namespace Quorvin.Match.AtBatDrama;

using Quorvin.GUI;
using Quorvin.Match.Game.NeoUi;

/// Leads from the whole field back to the two who face each other. So does Escape.
public sealed class FocusViewButton : Component, IFrontPanel
{
    public Action? OnClose { get; set; }

    protected override void OnCreated() => Get<Button>().OnOneClick(Close);

    public void Close() => OnClose?.Invoke();
}
