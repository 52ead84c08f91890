using Quorvin.Model.Constants;

namespace Quorvin.Network;

public class ConstantsTask() : ApiTask<Constants>(Get, "/constants")
{
    protected override bool RequireAuthDefault => false;

    protected override void UpdateModel()
    {
        if (Answer is not { } constants) return;
        SharedConstants.I = constants;
        Log.Info("SharedConstants更新");
    }
}
