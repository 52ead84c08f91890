/*
 * Exchanges a typed code for rewards. Each change of the text decides whether the submit button is
 * open; submitting sends SerialsTask together with UserTask, and the outcome appears in a dialog.
 */
using R3;

namespace Quorvin.Scene;

/// Takes a code, and shows what it has brought.
public sealed class SerialCodeInputView : Component
{
    const int SerialMaxLength = 16;

    static readonly List<Reason> HandlingErrorCodes =
    [
        Reason.UnknownSerial, Reason.EndedSerial, Reason.UsedSerial, Reason.IncompleteSerial, Reason.SerialTooSoon, Reason.EarlySerial,
    ];

    [Layout] readonly TextInput serialField = null!;
    [Layout] readonly Button submitButton = null!;

    protected override void OnCreated()
    {
        // Sets the button for the text already there, before any change is reported.
        SerialFieldChanged(serialField.Value);
        Own(serialField.Changes.Subscribe(SerialFieldChanged));
        submitButton.OnOneClick(Submit);
    }

    /// <summary>
    /// The constant serves as the least length: 15 characters give the reason SerialTooShort with
    /// 16 as its argument, while 16 or more give null.
    /// </summary>
    void SerialFieldChanged(string text) => submitButton.OpenUnless(text.Length >= SerialMaxLength ? null : "SerialTooShort", SerialMaxLength);

    void Submit()
    {
        // Kept in a variable so that the success callback can read the message from its Answer.
        var exchange = new SerialsTask { Param = { code = serialField.Value } };
        NetworkManager.I.Connect(new(exchange, new UserTask())
        {
            OnSuccess = () => OkCancelDialog.Open(new()
            {
                title = Localize.I.Get("SerialRewardTitle"),
                description = exchange.Answer?.GetDialogMessage(),
                okButton = new() { text = Localize.I.Get("Ok"), color = OkCancelDialog.ButtonColor.Yellow, se = Sound.Confirm },
                cancelButton = null,
            }),
            OnError = error => NetworkManager.ShowApiErrorDialog(error, HandlingErrorCodes),
        });
    }
}
