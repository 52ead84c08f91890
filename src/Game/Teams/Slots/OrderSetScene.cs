/*
 * Stores the draft line-up under one of fifteen keys and loads a stored one back into the draft.
 * Two pages share the screen, the list and the rename form, and ShowPage switches between them, so
 * the form's Active flag also tells which page is up. Record and OverWrite both end in Store,
 * which writes the draft and refreshes the list. Call goes the other way: up to two questions may
 * come first, then Apply fills the draft and returns to the previous scene. Declining a question
 * ends the chain before the draft changes.
 */
using Quorvin.Scene.OrderFormation.Data;
using Quorvin.Scene.OrderFormation.Helper;
using Quorvin.Scene.OrderFormation.Logic;
using Quorvin.Scene.OrderFormation.UI;
using R3;

namespace Quorvin.Scene;

/// The line-ups that are saved on this device. The screen opens above a line-up screen, whose draft receives the loaded one.
[TipsTag("common")]
[SceneManifest("OrderSet", LoadingScreenType = LoadingScreen.ScreenType.Transparent)]
public sealed class OrderSetScene : SceneBase<OrderSetScene, LineUpDraft>, ILineUpScreen
{
    public const string KeyName = "order";

    /// <summary>
    /// The second argument of Range is a count, so the keys run from order1 to order15, and row 0
    /// of the list shows order1.
    /// </summary>
    public static readonly string[] OrderKeyArray = [.. Enumerable.Range(1, 15).Select(number => $"{KeyName}{number}")];

    [Layout] readonly CommonHeader commonHeader = null!;
    [Layout] readonly ScrollListPool orderSet = null!;
    [Layout] readonly OrderNameChange orderSetNameChange = null!;

    public LineUpDraft Draft { get; private set; } = new();

    public static OrderSetScene? CurrentInstance => SceneManager.I.CurrentScene as OrderSetScene;

    /// <summary>
    /// ShowList sets the item count from the length of the same array, so the index of a shown row
    /// has a key.
    /// </summary>
    protected override void OnCreated() => orderSet.OnShow += (index, row) => row.Get<OrderSetListTemplate>()!.Show(OrderKeyArray[index]);

    protected override void SceneStart(LineUpDraft? argument)
    {
        // Without an argument the scene goes on with the draft it already holds, which is an empty
        // one at first.
        Draft = argument ?? Draft;
        ShowList();
    }

    public override void SceneBackKeyDelegate()
    {
        // In the rename form, back returns to the list and the scene stays open.
        if (orderSetNameChange.Object.Active) ShowList();
        else base.SceneBackKeyDelegate();
    }

    public override void Leave(Action go) => UnsavedLineUpDialog.Leave(Draft, goesBack: false, saved => RequestHelper.Save(Draft, saved), go);

    public void ShowList()
    {
        // Read this before ShowPage, which clears the flag. A return from the rename form keeps
        // the scroll position, and other openings start the list afresh.
        bool comesBack = orderSetNameChange.Object.Active;
        ShowPage(renames: false);
        orderSet.SetItemCount(OrderKeyArray.Length, resetPosition: !comesBack);
    }

    public void ChangeRenameView(string key, string name)
    {
        ShowPage(renames: true);
        // Set takes the name first and the key second, the reverse of this method. Both are
        // strings, so the compiler wouldn't notice a swap.
        orderSetNameChange.Set(name, key);
    }

    void ShowPage(bool renames)
    {
        (orderSet.Object.Active, orderSetNameChange.Object.Active) = (!renames, renames);
        commonHeader.SetTitle(renames ? "OrderSetNameChangeTitle" : "OrderSetTitle");
    }

    /// Only possible with nine starters.
    public void Record(string key, string title)
    {
        if (Draft.EditingOrder.GetStartingMembers().GetValidTeamCharacters().Count == MyOrder.StartingMemberOrderMax) Store(key, title, "OrderSetRecord");
        else
        {
            DialogUtil.ShowRefusal(Localize.I.Get("OrderSetRecordErrorTitle"), Localize.I.Get("OrderSetRecordErrorBody"));
        }
    }

    public void OverWrite(string key, string title) => OkCancelDialog.OpenAsObservable(new()
    {
        title = Localize.I.Get("OrderSetOverWriteTitle"),
        description = Localize.I.Get("OrderSetOverWriteConfirmBody"),
        okButton = new() { text = Localize.I.Get("OverWrite"), color = OkCancelDialog.ButtonColor.Yellow },
    }).Where(agreed => agreed).Subscribe(_ => Store(key, title, "OrderSetOverWrite"));

    /// <summary>
    /// The last parameter is the start of two text keys: OrderSetRecord leads to
    /// OrderSetRecordTitle and OrderSetRecordBody. When the template reports that it couldn't
    /// store, the player sees the disk message and the list isn't refreshed.
    /// </summary>
    void Store(string key, string title, string words)
    {
        if (!new OrderSetTemplate { characters = Draft.EditingOrder, captainId = Draft.EditingCaptainId, orderSetTitle = title }.Store(key))
        {
            TellDiskFull();
            return;
        }
        orderSet.Refresh(false);
        DialogUtil.ShowOkDialog(Localize.I.Get($"{words}Title"), Localize.I.Format($"{words}Body", title));
    }

    /// Loads the line-up, leaving out girls who are away or incompatible.
    public void Call(OrderSetTemplate slot)
    {
        if (slot.characters.Find(cell => cell.id != 0 && Player.Participation.IsInPracticeCharacter(cell.id)) is { } away)
            OkCancelDialog.ShowSimpleDialog(Localize.I.Get("ParticipationInOrderTitle"),
                Localize.I.Get("ParticipationInOrderConfirm")).Where(agreed => agreed).Subscribe(_ =>
            {
                // The search above passes over cells with the id 0, so this empties the cell. It
                // has to happen before PartAndCall, which goes on with the same slot.
                away.id = 0;
                PartAndCall(slot);
            });
        else PartAndCall(slot);
    }

    void PartAndCall(OrderSetTemplate slot)
    {
        if (slot.UrConstraintIsApplied) UrQuestion.TellParting().Where(agreed => agreed).Subscribe(_ =>
        {
            // ForceFormat works on the slot's own characters, so it must come before Apply hands
            // them to the draft.
            slot.characters.ForceFormat();
            Apply(slot);
        });
        else Apply(slot);
    }

    void Apply(OrderSetTemplate slot)
    {
        Draft.ConfirmCaptain();
        // The captain is worked out from the characters as they are now, after the steps above may
        // have changed them.
        Draft.SetEditingOrder(slot.characters, LineUpRules.CaptainOf(slot.characters, slot.captainId));
        SceneManager.I.ChangePrevious();
    }

    public static void TellDiskFull() => DialogUtil.ShowOkDialog(Localize.I.Get("OrderSetRecordErrorTitle"), Localize.I.Get("LineUpDiskFull"));
}
