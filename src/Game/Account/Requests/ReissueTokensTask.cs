namespace Quorvin.Network;

/// Asks for a code by mail, for a new password.
public class ReissueTokensTask() : ApiTask(Post, "/auth/reissue_tokens")
{
    public ReissueTokensRequest Param { get; } = new();

    protected override bool RequireAuthDefault => false;

    protected override void PrepareRequest()
    {
        AddRequestBody("user_id", Param.user_id);
        AddRequestBody("email", Param.email);
    }
}
