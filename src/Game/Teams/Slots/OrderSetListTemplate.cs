/*
 * Shows one saved line-up and passes taps on to the current OrderSetScene. Show loads the slot for
 * a key and decides which buttons appear: recording for an empty slot, overwriting for a filled
 * one, and reading back only if a character is in it.
 */
using Quorvin.Scene.OrderFormation.Data;

namespace Quorvin.GUI;

/// A row in the list of saved line-ups. An empty one can only store the current line-up.
public sealed class OrderSetListTemplate : Component
{
    string key = "";
    OrderSetTemplate slot = new();

    [Layout] readonly List<OrderSetCharacterTemplate> members = [];
    [Layout] readonly SceneObject emptyNotice = null!;
    [Layout] readonly Text orderSetTitle = null!;
    [Layout] readonly Button recordButton = null!, overWriteButton = null!, overReadButton = null!, titleRenameButton = null!;

    protected override void OnCreated()
    {
        // The handlers read key, slot and title at the time of the tap, so they are wired once and
        // still follow each later Show.
        recordButton.OnOneClick(() => OrderSetScene.CurrentInstance?.Record(key, orderSetTitle.Value));
        overWriteButton.OnOneClick(() => OrderSetScene.CurrentInstance?.OverWrite(key, orderSetTitle.Value));
        overReadButton.OnOneClick(() => OrderSetScene.CurrentInstance?.Call(slot));
        titleRenameButton.OnOneClick(() => OrderSetScene.CurrentInstance?.ChangeRenameView(key, orderSetTitle.Value));
    }

    public void Show(string key)
    {
        this.key = key;
        slot = OrderSetTemplate.Load(key, this.Draft);
        // An unnamed slot gets the default name plus whatever follows KeyName in its key, such as
        // 3 for KeyName followed by 3. The key must therefore begin with KeyName.
        orderSetTitle.Value = slot.orderSetTitle == "" ? Localize.I.Get("OrderSetDefaultName") + key[OrderSetScene.KeyName.Length..] : slot.orderSetTitle;
        emptyNotice.Active = recordButton.Object.Active = slot.IsEmpty;
        overWriteButton.Object.Active = !slot.IsEmpty;
        overReadButton.Object.Active = slot.characters.Exists(cell => cell.Character != null);
        foreach (var (i, member) in members.Index())
        {
            member.Object.Active = !slot.IsEmpty;
            // A filled slot needs at least as many cells as the row has members, as they are
            // matched by index.
            if (!slot.IsEmpty) member.DisplayCharacter(slot.characters[i], slot.characters[i].id == slot.captainId);
        }
    }
}
