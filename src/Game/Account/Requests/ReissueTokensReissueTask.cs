/*
 * Finishes a password reset: the code requested through ReissueTokensTask goes back with the new
 * password and its repetition, which are not compared here.
 */
namespace Quorvin.Network;

/// Sets a new password with the mailed code.
public class ReissueTokensReissueTask() : ApiTask(Post, "/auth/reissue_tokens/reissue")
{
    public ReissueTokensReissueRequest Param { get; } = new();

    protected override bool RequireAuthDefault => false;

    protected override void PrepareRequest()
    {
        AddRequestBody("token", Param.token);
        AddRequestBody("password", Param.password);
        AddRequestBody("password_confirmation", Param.password_confirmation);
    }
}
