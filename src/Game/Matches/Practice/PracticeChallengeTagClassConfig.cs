/*
 * Lets the user step through the classes of one tournament and see each one's icon, title and tag
 * count. Show rebuilds the lookup and the list of classes with tags, then picks the first class to
 * display. Both buttons go through Neighbor and SetClass, which redraws everything from
 * currentClassId.
 */
namespace Quorvin.Dialog;

/// Switches between the classes of a tournament that have tags.
public sealed class PracticeChallengeTagClassConfig : Component
{
    [Layout] readonly ClassIcon classIcon = null!;
    [Layout] readonly Text className = null!, tagCount = null!;
    [Layout] readonly Button decrementButton = null!, incrementButton = null!;

    Dictionary<int, PracticeTagInformation> classIdTagInfoDic = [];
    List<int> classIdList = [];
    int? currentClassId;

    public PracticeTagInformation? CurrentTagInformation => currentClassId is { } id ? classIdTagInfoDic.GetValueOrDefault(id) : null;

    protected override void OnCreated()
    {
        decrementButton.OnClick(() => SetClass(Neighbor(-1)));
        incrementButton.OnClick(() => SetClass(Neighbor(1)));
    }

    public void Show(int? competitionId, int? classId)
    {
        CreateClassIdList(competitionId);
        // If no class has tags, even a requested class is dropped and the display stays empty.
        // Otherwise a requested class without tags is still shown, with a count of 0.
        SetClass(classIdList.Count == 0 ? null : classId ?? classIdList[0]);
    }

    void CreateClassIdList(int? competitionId)
    {
        var competition = competitionId is { } id ? Master.Competition.Get(id) : null;
        classIdTagInfoDic = competition == null ? [] : Master.CompetitionClass.GetAllClassByGroupId(competition.competitionClassGroupId)
            .ToDictionary(row => row.id, row => Master.CompetitionChallengeTagSet.GetPracticeTagInformation(competition, row));
        classIdList = [.. classIdTagInfoDic.Where(entry => entry.Value.TagList.Count > 0).Select(entry => entry.Key)];
    }

    void SetClass(int? classId)
    {
        // Has to come first, because CurrentTagInformation and Neighbor both read it below.
        currentClassId = classId;
        var chosen = CurrentTagInformation;
        classIcon.Object.Active = chosen != null;
        if (chosen != null) classIcon.SetClass(chosen.Class);
        className.Value = chosen?.Class.title ?? "";
        tagCount.Value = chosen == null ? "-" : $"{chosen.TagList.Count}";
        decrementButton.Object.Active = Neighbor(-1) != null;
        incrementButton.Object.Active = Neighbor(1) != null;
    }

    // From a class without tags, the next one is the first that has some.
    int? Neighbor(int step)
    {
        if (currentClassId is not { } id) return null;
        // IndexOf gives -1 for a class without tags, so step 1 leads to place 0, while step -1
        // leads to -2 and hides the button.
        int place = classIdList.IndexOf(id) + step;
        return place >= 0 && place < classIdList.Count ? classIdList[place] : null;
    }
}
