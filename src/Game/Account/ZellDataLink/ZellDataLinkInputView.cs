/*
 * Collects a school's number and password, checks their form locally, then asks the server for a
 * preview. The answer opens ZELLLinkCheckDialog with the same request object, so the later link
 * reuses the previewed credentials.
 */
using System.Globalization;
using Quorvin.Model.Auth;

namespace Quorvin.Scene;

/// Takes the number and the password of the school to open here.
public sealed class ZellDataLinkInputView : Component
{
    [Layout] readonly TextInput userIdField = null!, passwordField = null!;
    [Layout] readonly Button submitButton = null!;

    string userId = "", password = "";

    protected override void OnCreated()
    {
        userIdField.OnEndEdit(() => userId = userIdField.Value);
        passwordField.OnEndEdit(() => password = passwordField.Normalize());
        submitButton.OnOneClick(Submit);
    }

    bool ValidateForm()
    {
        // Blank is tested first. The number may hold digits only and must fit a uint: 4294967295
        // passes, 4294967296 and +5 do not.
        string? fault = userId.IsSpace() ? "UserIdInvalid"
            : !uint.TryParse(userId, NumberStyles.None, CultureInfo.InvariantCulture, out _) || !password.IsAccountPassword() ? "ZellLinkMissing" : null;
        if (fault != null) AccountDialogs.ShowError(Localize.I.Get(fault));
        return fault == null;
    }

    void Submit()
    {
        if (!ValidateForm()) return;
        // This parse relies on ValidateForm: digits within the uint range also fit a ulong.
        var look = new PreLinksTask(PreLinksTask.Mode.Create, new() { userId = ulong.Parse(userId, CultureInfo.InvariantCulture), password = password });
        NetworkManager.I.Connect(new(look)
        {
            OnSuccess = () => ZELLLinkCheck(look.PreLinks, look.param),
            OnError = error => AccountDialogs.ShowRefusal(error, error.Code == Reason.WrongLink ? Localize.I.Get("ZellLinkMissing") : error.errorMessage),
        });
    }

    static void ZELLLinkCheck(PreLinks preLinks, LinksRequest param) => ZELLLinkCheckDialog.Open(new(preLinks, param));
}
