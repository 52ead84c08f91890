using Quorvin.Success;

namespace Quorvin.SuccessCardGame.UI;

/// What the next match asks for, and how much of it is there. A tap tells more.
public sealed class NextMatchGoal : Component
{
    [Layout] readonly Button detailButton = null!;
    [Layout] readonly SceneObject team = null!, bonds = null!, tokens = null!, ways = null!;
    [Layout] readonly Text words = null!;
    [Layout] readonly RankMark ownRank = null!, neededRank = null!;

    const int StepsOfLetter = 5;

    int section;

    public int TeamGradeScore { get; set; }

    /// The next difficulty, for a team that is a whole letter above what this match asks for.
    string? Harder(int needed)
    {
        var difficulty = (UserSuccessStory.Difficulty)(Master.SuccessStory.Get(SuccessCardManager.I.StoryId)?.difficulty ?? 0);
        return difficulty < UserSuccessStory.Difficulty.Hard && Letter(TeamGradeScore) > Letter(needed) ? Localize.I.Get($"StoryTrainingDifficulty{difficulty + 1}") : null;

        static int Letter(int score) => ((int)TeamEvaluation.ConvertPointToTeamEvaluateEnum(score) - 1) / StepsOfLetter;
    }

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
        words.Value = strong && Harder(conditions.GradeScore) is { } harder ? Localize.I.Format("SuccessNextMatchEasy", harder)
            : Localize.I.Get(ready ? "SuccessNextMatchReady" : "SuccessNextMatchGoal");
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
