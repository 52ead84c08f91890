/*
 * Runs the arranging mode of the menu around tempSetting: null means the saved arrangement is
 * shown, anything else is the copy being edited. Show comes first, as it calls Init before Held is
 * read. Open makes the copy, the buttons and the grid's Tick and Drop callbacks change it, and
 * UpdateUI draws from it. Save stores the copy but stays in the mode, while ConfirmClose leaves
 * it.
 */
using R3;

namespace Quorvin.Scene;

/// Lets the player rearrange the cards of the menu, and hide those she doesn't need. The changes apply to a copy until they are saved.
public sealed class GlobalMenuCustom : Component
{
    /// <summary>
    /// Names of the cards whose state was changed by a tick. Open clears it; reset and Close don't.
    /// </summary>
    readonly HashSet<string> ticked = [];   // since the menu was opened

    [Layout] readonly GlobalMenuItemGrid gridElements = null!;
    [Layout] readonly List<SceneObject> usual = [], arranging = [];
    [Layout] readonly Button openButton = null!, showAllMenuButton = null!, hiddenAllMenuButton = null!, resetButton = null!, saveButton = null!;

    GlobalMenuCustomSettingCollection? tempSetting;

    public bool IsCustomizedState => tempSetting != null;

    static GlobalMenuCustomSettingCollection Held => Player.GlobalMenuCustom.Data!;

    protected override void OnCreated()
    {
        openButton.OnOneClick(Open);
        showAllMenuButton.OnOneClick(() => ShowAll(true));
        hiddenAllMenuButton.OnOneClick(() => ShowAll(false));
        resetButton.OnOneClick(() => Ask("GlobalMenuResetCustomize", () => Replace(Player.GlobalMenuCustom.DefaultSetting)));
        saveButton.OnOneClick(Save);
        (gridElements.Ticked, gridElements.Dropped) = (Tick, Drop);
    }

    /// Shows the player's saved arrangement.
    public void Show()
    {
        Player.GlobalMenuCustom.Init();
        Close();
    }

    void Open()
    {
        // Edits go to a clone, so discarding them is just a matter of dropping it.
        tempSetting = Held.Clone();
        ticked.Clear();
        UpdateUI();
    }

    void Close()
    {
        tempSetting = null;
        gridElements.LetGo();
        UpdateUI();
    }

    /// Asks for a confirmation if there are unsaved changes.
    public void ConfirmClose()
    {
        if (tempSetting!.CompareGridPanelPosition(Held)) Close();
        else Ask("GlobalMenuConfirmDiscardCustomize", Close);
    }

    void UpdateUI()
    {
        usual.ForEach(part => part.Active = !IsCustomizedState);
        arranging.ForEach(part => part.Active = IsCustomizedState);
        gridElements.Glide(() => gridElements.Show(tempSetting ?? Held, IsCustomizedState));
    }

    void Tick(string gridName, bool shown)
    {
        // An unchanged state returns before ticked is touched. A card that was visible and gets
        // hidden is recorded, so showing it again leaves its index alone.
        if (tempSetting?.globalMenuCustomSettings.Find(setting => setting.gridName == gridName) is not { } setting || setting.gridState == shown) return;
        setting.gridState = shown;
        // A card that is shown again appears at the end. Later it keeps its place.
        if (ticked.Add(gridName) && shown) tempSetting.WriteLastIndex(gridName);
        UpdateUI();
    }

    void Drop(bool kept)
    {
        if (tempSetting == null) return;
        // After a kept drop the cards already lie in their new order, which is only read back.
        // Otherwise the redraw restores the order of the copy.
        if (kept) gridElements.WriteOrder(tempSetting);
        else UpdateUI();
    }

    void ShowAll(bool shown)
    {
        tempSetting!.SetAllState(shown);
        UpdateUI();
    }

    void Replace(GlobalMenuCustomSettingCollection settings)
    {
        tempSetting = settings.Clone();
        UpdateUI();
    }

    void Save()
    {
        // A separate clone, so edits made while the request runs don't alter what OnSuccess
        // stores.
        var wanted = tempSetting!.Clone();
        // An arrangement without a visible card is never sent; accepting the dialog goes back to
        // the saved one.
        if (!wanted.globalMenuCustomSettings.Exists(setting => setting.gridState)) Ask("GlobalMenuErrorRevertCustomize", () => Replace(Held));
        else if (wanted.CompareGridPanelPosition(Held)) TellSaved();
        else NetworkManager.I.Connect(new(new GlobalMenuCustomPutTask(wanted))
        {
            OnSuccess = () =>
            {
                Player.GlobalMenuCustom.Set(wanted);
                TellSaved();
            },
        });
    }

    void TellSaved() => PassingNote.Show(Localize.I.Get("GlobalMenuCustomizeSave"));

    /// <summary>
    /// A refusal is filtered out, so onAccept runs only on yes.
    /// </summary>
    static void Ask(string key, Action onAccept) =>
        OkCancelDialog.OpenAsObservable(new() { title = Localize.I.Get($"{key}DialogConfirmTitle"), description = Localize.I.Get($"{key}DialogConfirmBody") })
            .Where(yes => yes).Subscribe(_ => onAccept());
}
