namespace Quorvin.Network;

/// Deletes the account for good.
public class DeleteAccountTask(string code) : ApiTask(Delete, "/auth/removes")
{
    protected override void PrepareRequest() => AddRequestBody("auth_token", code);
}
