using Quorvin.Success;

namespace Quorvin.SuccessCardGame.UI;

/// What the next match asks for, and how much of it is there. A tap tells more.
public sealed class NextMatchGoal : Component
{
    [Layout] readonly Button detailButton = null!;
    [Layout] readonly SceneObject team = null!, bonds = null!, ways = null!;
    [Layout] readonly Text words = null!;
    [Layout] readonly RankMark ownRank = null!, neededRank = null!;

    int section;

    public int TeamGradeScore { get; set; }

    protected override void OnCreated() => detailButton.OnOneClick(() => SuccessMatchRequirementDialog.Open(section));

    public void Show(SuccessBondsEvidence evidence)
    {
        var cards = SuccessCardManager.I;
        var match = Master.SuccessSection.GetByStoryId(cards.StoryId).Where(next => next.sectionNumber >= cards.Section).Select(next => next.Match)
            .FirstOrDefault(next => next != null);
        var conditions = match == null ? null : new RequirementConditions(match.conditionGroup);
        Object.Active = conditions is { GradeScore: > 0 } or { BondsEvidences.Count: > 0 };
        if (!Object.Active) return;
        section = match!.sectionId;
        bool strong = conditions!.GradeScore > 0 && TeamGradeScore >= conditions.GradeScore;
        var reached = conditions.BondsEvidences.Where(row => BondsGoal.Reached(row, evidence)).ToList();
        bool ready = strong || reached.Count > 0;
        words.Value = Localize.I.Get(ready ? "SuccessNextMatchReady" : "SuccessNextMatchGoal");
        // One way is enough: then the others would only look like something that is missing.
        ways.DestroyChildren();
        foreach (var row in ready ? reached : conditions.BondsEvidences) bonds.Copy<BondsGoal>(ways).Show(row, evidence);
        team.Active = ready ? strong : conditions.GradeScore > 0;
        ownRank.Rank = $"{TeamEvaluation.ConvertPointToTeamEvaluateEnum(TeamGradeScore)}";
        neededRank.Rank = $"{TeamEvaluation.ConvertPointToTeamEvaluateEnum(conditions.GradeScore)}";
    }
}
