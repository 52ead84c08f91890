namespace Quorvin.Manager;

/// What one screen or dialog leaves for the next when no argument fits.
public static class TempDataManager
{
    static readonly PerWorld<DialogTempData> Dialog = new(() => new());
    static readonly PerWorld<CharacterDetailTempData> CharacterDetail = new(() => new());
    static readonly PerWorld<CharacterListTempData> CharacterList = new(() => new());
    static readonly PerWorld<SuccessDeckAutoCompositionTempData> SuccessDeck = new(() => new());
    static readonly PerWorld<ModelChangeCommonDialog.Data?> ModelChange = new(() => null);

    /// Filled right before a dialog opens, and empty again once its Show() has run.
    public static DialogTempData DialogData => Dialog.Value;
    public static CharacterDetailTempData CharacterDetailData => CharacterDetail.Value;
    public static CharacterListTempData CharacterListData => CharacterList.Value;
    public static SuccessDeckAutoCompositionTempData SuccessDeckAutoCompositionData => SuccessDeck.Value;

    public static ModelChangeCommonDialog.Data? ModelChangeCommonDialogData
    {
        get => ModelChange.Value;
        set => ModelChange.Value = value;
    }

    /// Before the way back to the title. What the lists of characters keep stays.
    public static void ClearAll()
    {
        DialogData.Clear();
        SuccessDeckAutoCompositionData.Clear();
        ModelChangeCommonDialogData = null;
    }
}
