/*
 * Shows one order and lets the player confirm or cancel it. Set fills the texts and stores the
 * callback, which replaces that of the order before. Only submit runs the callback; cancelling,
 * the start of play and either change of duel mode just close the dialog.
 */
namespace Quorvin.Match.Game.NeoUi;

using Quorvin.GUI;
using Quorvin.Manager;
using Quorvin.Match.Data;

/// The details of an order.
public sealed class OrderDialog : Component, NeoMatchUiGadget, IFrontPanel
{
    [Layout] readonly Button submit = null!, cancel = null!;
    [Layout] readonly Image title = null!;
    [Layout] readonly Text name = null!, cost = null!, description = null!, effectDescription = null!;
    [Layout] readonly Text? level;
    [Layout] readonly TextGuideGroup textGuideGroup = null!;

    Action? callback;

    protected override void OnCreated()
    {
        Context.Displays.OrderDialog = this;
        textGuideGroup.DialogTargetCamera = Context.Cameras?.GameUiCamera;
        submit.OnOneClick(() =>
        {
            // Closed first, so that a callback that opens the dialog again isn't undone.
            Close();
            callback?.Invoke();
        });
        cancel.OnOneClick(Close);
        Close();
    }

    /// Fills the dialog. The caller has to show it.
    public void Set(Tactics tactic, Action callback)
    {
        this.callback = callback;
        // Without master data the picture and texts are emptied, so nothing of the previous order
        // remains.
        var master = tactic.MasterTactic;
        title.Picture = master == null ? null : IconAtlasManager.I.GetTacticsIcon(master.groupId);
        name.Value = master?.title ?? "";
        cost.Value = $"{tactic.Cost}";
        // Level 3 gives ★3, level 0 an empty text; a layout without this text is skipped.
        level?.Value = master is { level: > 0 } ? $"★{master.level}" : "";
        (description.Value, effectDescription.Value) =
            ((tactic.Tidal ? master?.TidalTactic?.description : null) ?? master?.description ?? "", tactic.EffectDescription);
    }

    public void Close() => Object.Active = false;

    /// The at-bat for which it was opened is over.
    public void OnPlay() => Close();
    public void OnDramaMode(bool on) => Close();
}
