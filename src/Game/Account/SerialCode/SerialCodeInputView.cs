using R3;

namespace Quorvin.Scene;

/// Takes a code, and shows what it has brought.
public sealed class SerialCodeInputView : Component
{
    const int SerialMaxLength = 16;

    static readonly List<int> HandlingErrorCodes = [310001, 310002, 310003, 310004, 310006, 310008];

    [Layout] readonly TextInput serialField = null!;
    [Layout] readonly Button submitButton = null!;

    protected override void OnCreated()
    {
        SerialFieldChanged(serialField.Value);
        Own(serialField.Changes.Subscribe(SerialFieldChanged));
        submitButton.OnOneClick(Submit);
    }

    void SerialFieldChanged(string text) => submitButton.Interactable = text.Length >= SerialMaxLength;

    void Submit()
    {
        var exchange = new SerialsTask { Param = { code = serialField.Value } };
        NetworkManager.I.Connect(new(exchange, new UserTask())
        {
            OnSuccess = () => OkCancelDialog.Open(new()
            {
                title = Localize.I.Get("SerialRewardTitle"),
                description = exchange.Answer?.GetDialogMessage(),
                okButton = new() { text = Localize.I.Get("Ok"), color = OkCancelDialog.ButtonColor.Yellow, se = "se_001" },
                cancelButton = null,
            }),
            OnError = error => NetworkManager.ShowApiErrorDialog(error, HandlingErrorCodes),
        });
    }
}
