namespace Quorvin.Model;

/// What is left after the weekly limit of medals was raised for stars.
public sealed class VipTopMedalRecovery
{
    public User? user;
    public VipTopMedalStatus? vipTopMedalStatus;
}
