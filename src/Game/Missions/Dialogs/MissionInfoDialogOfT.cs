/*
 * Shows a mission's details and lets the player go to its place. Load wires the buttons and must
 * come before Show, which fills in each argument. The two share link, which the button reads only
 * when it is clicked.
 */
namespace Quorvin.Dialog;

public abstract class MissionInfoDialog<TDialog> : DialogBase<TDialog, MissionInfoDialog.Argument> where TDialog : MissionInfoDialog<TDialog>
{
    string link = "", titleByDefault = "", conditionByDefault = "", goByDefault = "";

    [Layout] readonly Button goToMissionButton = null!, okButton = null!;
    [Layout] readonly Text description = null!, titleText = null!, clearConditionText = null!, goToMissionButtonText = null!;
    [Layout] readonly SceneObject clearObject = null!;
    [Layout] readonly MissionRewardIcons rewards = null!;

    /// <summary>
    /// Keeps the layout's own texts before Show can overwrite them, so that they serve as defaults
    /// later.
    /// </summary>
    public override void Load()
    {
        (titleByDefault, conditionByDefault, goByDefault) = (titleText.Value, clearConditionText.Value, goToMissionButtonText.Value);
        okButton.OnOneClick(Close);
        goToMissionButton.OnOneClick(() =>
        {
            Close();
            SceneUtility.ChangeSceneByPath(link);
        });
    }

    public override void Show(MissionInfoDialog.Argument argument)
    {
        link = argument.Link;
        description.Value = argument.Description;
        clearObject.Active = argument.Cleared;
        goToMissionButton.Object.Active = !argument.Cleared;
        rewards.Show(argument.Rewards);
        titleText.Value = Or(argument.OverrideTitleText, titleByDefault);
        clearConditionText.Value = Or(argument.OverrideClearConditionText, conditionByDefault);
        goToMissionButtonText.Value = Or(argument.OverrideGoToMissionText, goByDefault);
    }

    /// <summary>
    /// An empty override means none, so the default returns and no text stays from an earlier Show.
    /// </summary>
    static string Or(string wanted, string otherwise) => wanted == "" ? otherwise : wanted;
}
