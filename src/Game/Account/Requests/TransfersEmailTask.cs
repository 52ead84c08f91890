/*
 * Takes over the school that belongs to an address and password, and tells the server which device
 * it moves to.
 */
using Quorvin.Model.Auth;

namespace Quorvin.Network;

/// Takes a school over to this device.
public class TransfersEmailTask() : ApiTask<TransfersResponse>(Post, "/auth/transfers/email")
{
    public TransfersEmailRequest Param { get; } = new();
    public TransfersResponse? Model => Answer;

    protected override bool RequireAuthDefault => false;

    protected override void PrepareRequest()
    {
        // Replaces any device the caller has set, so the request describes the one that sends it.
        Param.device = Device.This();
        AddRequestBody("email", Param.email);
        AddRequestBody("password", Param.password);
        AddRequestBody("device", Param.device);
    }
}
