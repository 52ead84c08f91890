/*
 * Holds the master rows of missions and finds those of a sheet by missionSheetId. The index for
 * this is created on first use and then kept.
 */
namespace Quorvin.Model.Master;

[MasterTable("missions")]
public class Mission : MasterRecord
{
    public int missionSheetId;
    public string title = "";
    public string description = "";
    public string link = "";
    public string type = "";
    public int targetId;
    public int targetValue;
    public int challengeButtonScheduleId;
}

public class MasterMissionController : Table<Mission>
{
    RowIndex<int, Mission> Sheets => field ??= new(this, mission => mission.missionSheetId);

    public IReadOnlyList<Mission> GetBySheetId(int sheetId) => Sheets.All(sheetId);
}
