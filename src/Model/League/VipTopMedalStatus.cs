namespace Quorvin.Model;

public partial class VipTopMedalStatus
{
    public int freeMedalNum;
    public int recoveredMedalNum;
    public int recoveredMedalNumLimit;
    public int recoverableMedalNumLimit;
}
