using Quorvin.Model;

namespace Quorvin.Network;

/// What the operator has to apologise for. The gifts with it count as received then.
public class ApologiesTask() : ApiTask<Apologies>(Post, "/apologies")
{
    public Apologies? Apologies => Answer;
    public bool IsReceived => Answer?.apologies.Count > 0;

    protected override void UpdateModel() => UserDataModified = IsReceived;
}
