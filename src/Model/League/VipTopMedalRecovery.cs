namespace Quorvin.Model;

/// The remaining gems after the weekly limit of medals was raised.
public sealed class VipTopMedalRecovery
{
    public User? user;
    public VipTopMedalStatus? vipTopMedalStatus;
}
