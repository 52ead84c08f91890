namespace Quorvin.Model.Master;

/// How much a practice card with so many points pleases a partner.
[MasterTable("success_intimacy_curves")]
public class SuccessIntimacyCurve : MasterRecord
{
    public int totalPoint;
    public int intimacy;
}

public class MasterSuccessIntimacyCurveController : Table<SuccessIntimacyCurve>
{
    public int GetByTotalPoint(int totalPoint) => ObjectList.Where(row => row.totalPoint <= totalPoint).MaxBy(row => row.totalPoint)?.intimacy ?? 0;
}
