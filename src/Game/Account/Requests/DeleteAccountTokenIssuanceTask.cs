namespace Quorvin.Network;

/// Asks for the code by mail with which the account can be deleted.
public class DeleteAccountTokenIssuanceTask(string email) : ApiTask(Post, "/auth/removal_token_issuance")
{
    protected override void PrepareRequest() => AddRequestBody("email", email);
}
