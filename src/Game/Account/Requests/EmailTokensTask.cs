namespace Quorvin.Network;

/// Asks for a code by mail, to register address and password for a move to another device.
public class EmailTokensTask() : ApiTask(Post, "/auth/email_tokens")
{
    public EmailTokensRequest Param { get; } = new();

    protected override void PrepareRequest()
    {
        AddRequestBody("email", Param.email);
        AddRequestBody("password", Param.password);
        AddRequestBody("password_confirmation", Param.password_confirmation);
    }
}
