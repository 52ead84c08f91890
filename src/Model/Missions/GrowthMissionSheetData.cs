namespace Quorvin.Scene;

public sealed class GrowthMissionSheetData
{
    public int missionSheetId;
    public int groupId; // sheets of one group have tabs beside each other
    public int orderInGroup;
    public int characterViewProfileId;
    public string characterViewClothing = "";
    public string sceneNameKey = "", tabNameKey = "", completeDialogTitleKey = "", completeDialogBodyKey = "";
    public string[] tutorialKeys = []; // what the announcer says when the sheet comes
}
