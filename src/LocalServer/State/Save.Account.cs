/*
 * Maps login, transfer, removal and link data to named records of the account. Get and Find mark a
 * record for saving, but Look doesn't.
 */
namespace Quorvin.LocalServer;

public sealed partial class Save
{
    const string LoginName = "account", TransferName = "transfer";

    internal Account Login => documents.Get<Account>(LoginName);
    internal Transfer Transfer => documents.Get<Transfer>(TransferName);
    /// <summary>
    /// Look doesn't create a missing record, so a school without one counts as not deleted.
    /// </summary>
    internal bool Deleted => documents.Look<Account>(LoginName) is { deleted: true };

    internal string Founder => documents.Look<Account>(LoginName)?.founder ?? "";
    internal long Founded => documents.Look<Account>(LoginName)?.founded ?? 0;

    /// Used by searches through all schools, which are read-only.
    internal Transfer? TransferSeen => documents.Look<Transfer>(TransferName);

    internal MailedCode? Removal
    {
        get => documents.Find<MailedCode>("removal");
        set => documents.Set("removal", value);
    }

    internal LinkPassword? Link
    {
        // Read-only: to save a change, assign the property.
        get => documents.Look<LinkPassword>("link");
        set => documents.Set("link", value);
    }

    internal RedeemedCodes Redeemed => documents.Get<RedeemedCodes>("serials");

    /// Deletes everything except for the fact that the account existed.
    internal void Delete()
    {
        // This must come first, because it marks every existing record as removed, including the
        // account.
        documents.Clear();
        documents.Set(LoginName, new Account { deleted = true });
    }
}
