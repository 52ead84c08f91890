using Quorvin.Migration;
using Quorvin.Model.Auth;

namespace Quorvin.Network;

/// Leaves a copy of this device's settings with the server.
public class TransfersUpdateTask() : ApiTask<TransferPutResponce>(Put, "/transfers")
{
    public sealed class RequestParameter
    {
        public string preference = "";
    }

    public RequestParameter Param { get; } = new();

    protected override void PrepareRequest()
    {
        Param.preference = PreferenceMigrator.Export();
        AddRequestBody("preference", Param.preference);
    }
}
