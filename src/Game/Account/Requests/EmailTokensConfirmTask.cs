/*
 * Posts the mailed code, which the caller sets in Param before the request is prepared.
 */
namespace Quorvin.Network;

/// Brings back the mailed code.
public class EmailTokensConfirmTask() : ApiTask(Post, "/auth/email_tokens/confirm")
{
    public EmailTokensConfirmRequest Param { get; } = new();

    protected override void PrepareRequest() => AddRequestBody("token", Param.token);
}
