using Quorvin.Model;

namespace Quorvin.Network;

/// Exchanges a code for rewards. The server has given them when the answer comes.
public class SerialsTask() : ApiTask<Serials>(Patch, "/serials")
{
    public sealed class RequestParameter
    {
        public string code = "";
    }

    public RequestParameter Param { get; } = new();

    protected override void PrepareRequest() => AddRequestBody("code", Param.code);
}
