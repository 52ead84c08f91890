namespace Quorvin.Model;

[MasterTable("mission_sheets")]
public class MasterMissionSheetController : SOTableController<Master.MissionSheet, Master.MissionSheetContainer>
{
    public List<Master.MissionSheet> GetByCategory(MissionSheet.Category category) => ObjectList.FindAll(sheet => sheet.category == (int)category);
}
