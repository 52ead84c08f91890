namespace Quorvin.Scene;

public sealed class GrowthMissionSheetData
{
    public int missionSheetId;
    public int groupId; // sheets of one group share a row of tabs
    public int orderInGroup;
    public int characterViewProfileId;
    public string characterViewClothing = "";
    public string sceneNameKey = "", tabNameKey = "", completeDialogTitleKey = "", completeDialogBodyKey = "";
    public string[] tutorialKeys = []; // the announcer's explanation of a new sheet
}
