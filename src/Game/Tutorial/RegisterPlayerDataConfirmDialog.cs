namespace Quorvin.Dialog;

/// Shows the names once more before they count.
public sealed class RegisterPlayerDataConfirmDialog : DialogBase<RegisterPlayerDataConfirmDialog>
{
    public sealed class InputData
    {
        public string schoolSuffix = "", localName = "", userName = "", schoolName = "";
        public int schoolSuffixIndex, localIndex;
        public Action? OnConfirmButtonClicked;

        public string FullSchoolName => PlayerExtension.SchoolNameWith(schoolName, schoolSuffixIndex);
    }

    [Layout] readonly Text userNameText = null!, schoolNameText = null!, localNameText = null!;
    [Layout] readonly Button confirmButton = null!, cancelButton = null!;

    InputData? Data;

    protected override void OnCreated()
    {
        cancelButton.OnOneClick(Close);
        confirmButton.OnOneClick(() =>
        {
            if (Data == null) return;
            var send = Data.OnConfirmButtonClicked;
            Data.OnConfirmButtonClicked = null;
            send?.Invoke();
            Close();
        });
    }

    public override void Show()
    {
        Data = TempDataManager.DialogData.data as InputData;
        if (Data == null) return;
        (userNameText.Value, schoolNameText.Value, localNameText.Value) = (Data.userName, Data.FullSchoolName, Data.localName);
    }
}
