/*
 * Opens the class pyramid and passes the school's class to the steps, which compare it with their
 * own id; the close button and the blocker both hide it again.
 */
namespace Quorvin.Scene.Competition;

/// All classes up to the top, with the school's own highlighted.
public sealed class CompetitionClassPyramidDisplay : Component
{
    [Layout] readonly List<CompetitionClassPyramidData> dataList = [];
    [Layout] readonly Button closeButton = null!, blocker = null!;

    protected override void OnCreated()
    {
        closeButton.OnOneClick(() => Object.Active = false);
        blocker.OnOneClick(() => Object.Active = false);
    }

    public void ShowPyramid(int competitionClassId)
    {
        Object.Active = true;
        dataList.ForEach(step => step.SetHighLight(competitionClassId));
    }
}
