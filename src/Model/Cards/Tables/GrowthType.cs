namespace Quorvin.Model.Master;

[MasterTable("growth_types")]
public class GrowthType : MasterRecord
{
    public int growthType;
    public int level;
    public int exp;
}

public class MasterGrowthTypeController : Table<GrowthType>
{
    RowIndex<int, GrowthType> Curves => field ??= new(this, row => row.growthType);

    /// The level for a total of experience. Below the first row it is 1.
    public int GetLevelFromTotalExp(int growthType, int totalExp)
    {
        GrowthType? reached = null;
        foreach (var row in Curves.All(growthType))
            if (row.exp <= totalExp && (reached == null || row.exp > reached.exp)) reached = row;
        return reached?.level ?? 1;
    }

    /// The experience at the start of a level. After the last row, it is that of the highest level.
    public int GetTotalExpLevelAt(int growthType, int level)
    {
        var curve = Curves.All(growthType);
        var row = curve.Where(row => row.level == level).MinBy(row => row.exp) ?? curve.MaxBy(row => row.level);
        return row?.exp ?? 0;
    }
}
