/*
 * Lists the tournaments that have practice tags and answers with the tag information of the class
 * picked in tagClassConfig. Show rebuilds the list and restores the caller's previous choice.
 * Clicking a tournament runs Choose, which moves the cursor and points tagClassConfig at the new
 * tournament; nothing is handed back until the submit button closes the dialog.
 */
namespace Quorvin.Dialog;

/// Chooses the tournament and the class from which a practice match takes its tags.
public sealed class PracticeChallengeTagInformationDialog
    : DialogBase<PracticeChallengeTagInformationDialog, PracticeChallengeTagInformationDialog.Argument, PracticeTagInformation?>
{
    /// The current choice.
    public sealed record Argument(int? CompetitionId, int? ClassId);

    [Layout] readonly GridViewController gridViewController = null!;
    [Layout] readonly SceneObject originItem = null!;
    [Layout] readonly PracticeChallengeTagClassConfig tagClassConfig = null!;
    [Layout] readonly Button backButton = null!, submitButton = null!;

    protected override void OnCreated()
    {
        backButton.OnOneClick(Close);
        submitButton.OnOneClick(() => Close(tagClassConfig.CurrentTagInformation));
    }

    public override void Show(Argument argument)
    {
        // Without this, showing the dialog again would add the tournaments below those already
        // listed.
        gridViewController.DeleteAllNode();
        foreach (var competition in Master.Competition.Where(row => row.AllPracticeChallengeTags.Count > 0))
        {
            var item = originItem.Copy<PracticeChallengeTagInformationCompetitionTitleListItem>(gridViewController.Object);
            // A null CompetitionId equals no id, so no row is marked on a first visit.
            item.Init(competition, isChosen: competition.id == argument.CompetitionId);
            item.OnSelection = Choose;
            gridViewController.AddNode(item.Object);
        }
        tagClassConfig.Show(argument.CompetitionId, argument.ClassId);
    }

    void Choose(Model.Master.Competition competition)
    {
        foreach (var item in gridViewController.GetAllNodes<PracticeChallengeTagInformationCompetitionTitleListItem>())
            item.SetSelectCursor(item.Model == competition);
        // The class is null because an ID from the tournament chosen before needn't belong to this
        // one.
        tagClassConfig.Show(competition.id, null);
    }
}
