namespace Quorvin.Scene;

/// Asks whether these members may go to the reserve, or come back.
public sealed class WarehousesOperateConfirmDialog : DialogBase<WarehousesOperateConfirmDialog, WarehousesOperateConfirmDialog.Argument, bool>
{
    public enum OperateMode { StoreIn, Restore }

    public sealed class Argument
    {
        public List<Character> SelectedItems = [];
        public OperateMode Mode;

        /// They have gone, and the player knows.
        public Action? OnComplete;
    }

    /// The server's words for these are all that the player needs.
    static readonly List<int> HandlingErrorCodes = [60005, 60008];

    [Layout] readonly Button cancelButton = null!, submitButton = null!;
    [Layout] readonly Text beforeCount = null!, resultCount = null!, frameLebel = null!, bodyLebel = null!;
    [Layout] readonly CharacterIconsSequentialLoader characterIcons = null!;
    [Layout] readonly SceneObject putInWarning = null!, successOrderWarning = null!;

    Argument argument = new();

    bool StoresIn => argument.Mode == OperateMode.StoreIn;

    public override void Load()
    {
        cancelButton.OnOneClick(() => Close(false));
        submitButton.OnOneClick(Submit);
    }

    public override void Show(Argument argument)
    {
        this.argument = argument;
        var user = Player.User.User!;
        var (count, capacity) = StoresIn ? (Player.Warehouses.Count, user.warehouseCapacity) : (Player.Character.Characters.Count, user.characterCapacity);
        beforeCount.Value = $"{count}/{capacity}";
        resultCount.Value = $"{count + argument.SelectedItems.Count}/{capacity}";
        frameLebel.Value = Localize.I.Get(StoresIn ? "CharaStorage" : "CharaFrame");
        bodyLebel.Value = Localize.I.Get(StoresIn ? "WarehousesOperateConfirmDialogStoreIn" : "WarehousesOperateConfirmDialogRestore");
        putInWarning.Active = StoresIn;
        successOrderWarning.Active = StoresIn && argument.SelectedItems.Exists(character => character.IsInSuccessOrder());
        characterIcons.Load([.. argument.SelectedItems.OrderByDescending(character => character.Rarity)]);
    }

    void Submit()
    {
        var ids = argument.SelectedItems.Select(character => character.id);
        if (!ids.Any()) return;
        NetworkManager.I.Connect(new(StoresIn ? new WarehousesPutInTask(ids) : new WarehousesPutOutTask(ids))
        {
            OnSuccess = () =>
            {
                Close(true);
                DialogUtil.showOkDialog(Localize.I.Get("CharaDepositResultTitle"), Localize.I.Get(StoresIn ? "CharaDepositResultBody" : "CharaFetchResultBody"),
                    argument.OnComplete);
            },
            OnError = error =>
            {
                Close(false);
                NetworkManager.ShowApiErrorDialog(error, HandlingErrorCodes);
            },
        });
    }
}
