namespace Quorvin.Model.Master;

/// How much a practice card raises a partner's gauge, depending on its points.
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
