/*
 * Looks up the school for an address and password; taking it over is left to TransfersEmailTask.
 * Model passes on Answer and may be null.
 */
using Quorvin.Model.Auth;

namespace Quorvin.Network;

/// Shows which school belongs to a mail address.
public class PretransferTask() : ApiTask<PretransferResponse>(Post, "/user/pretransfer/validate")
{
    public PretransferRequest Param { get; } = new();
    public PretransferResponse? Model => Answer;

    protected override bool RequireAuthDefault => false;

    protected override void PrepareRequest()
    {
        AddRequestBody("email", Param.email);
        AddRequestBody("password", Param.password);
    }
}
