using Quorvin.Success;

namespace Quorvin.SuccessCardGame.UI;

/// What the next match asks for, and how much of it is there. A tap tells more.
public sealed class NextMatchGoal : Component
{
    [Layout] readonly Button detailButton = null!;
    [Layout] readonly SceneObject team = null!, bonds = null!, tokens = null!, ways = null!;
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
        var reached = conditions.BondsEvidences.FirstOrDefault(row => BondsGoal.Reached(row, evidence));
        bool ready = strong || reached != null;
        words.Value = Localize.I.Get(ready ? "SuccessNextMatchReady" : "SuccessNextMatchGoal");
        // One way is enough: then the others would only look like something that is missing.
        ways.DestroyChildren();
        var shown = strong ? [] : reached != null ? [reached] : conditions.BondsEvidences;
        foreach (var row in shown) bonds.Copy<BondsGoal>(ways).Show(row, evidence);
        tokens.Active = shown.Count > 0;
        team.Active = ready ? strong : conditions.GradeScore > 0;
        ownRank.Rank = $"{TeamEvaluation.ConvertPointToTeamEvaluateEnum(TeamGradeScore)}";
        neededRank.Rank = $"{TeamEvaluation.ConvertPointToTeamEvaluateEnum(conditions.GradeScore)}";
    }
}
