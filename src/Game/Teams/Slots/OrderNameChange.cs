/*
 * Edits the name of the line-up stored under key and saves it by button or by the Enter key. Set
 * has to supply the key before Save can rename the right one. Success leads back to the list, and
 * failure is reported as a full disk.
 */
using Quorvin.Scene.OrderFormation.Data;
using R3;

namespace Quorvin.GUI;

/// Renames a saved line-up. Without a name, its number is shown.
public sealed class OrderNameChange : Component
{
    string key = "";

    [Layout] readonly TextInput orderName = null!;
    [Layout] readonly Button submitButton = null!;

    protected override void OnCreated()
    {
        submitButton.OnOneClick(Save);
        orderName.SoundWhenPressed();
        // Submits that don't come from Enter are filtered out, so they save nothing.
        Own(orderName.Submits.Where(_ => orderName.ByEnter).Subscribe(_ => Save()));
        Own(orderName.Changes.Subscribe(text =>
        {
            string clean = NgWords.RemoveNgWord(text);
            // Writing back only a changed text keeps a clean one from being assigned again and
            // again.
            if (clean != text) orderName.Value = clean;
        }));
    }

    public void Set(string prevName, string setKey)
    {
        (orderName.Value, key) = (prevName, setKey);
        World.Focus.Set(orderName);
    }

    void Save()
    {
        if (OrderSetTemplate.Rename(key, orderName.Value))
            DialogUtil.ShowOkDialog(Localize.I.Get("OrderSetRenameTitle"), Localize.I.Get("OrderSetRenameBody"),
                () => OrderSetScene.CurrentInstance?.ShowList());
        else OrderSetScene.TellDiskFull();
    }
}
