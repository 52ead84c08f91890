/*
 * Finds the nearest match from the current section on and shows either that its conditions are met
 * or what is still missing. SuccessCardSceneTotalScore calls Show whenever it displays bonds, and
 * each call works everything out again from the master data, the session's grade score and the
 * given bonds. The panel hides itself when no match lies ahead or the match sets no condition.
 */
using Quorvin.Success;
using Quorvin.Success.Data;

namespace Quorvin.SuccessCardGame.UI;

/// The next opponent, the conditions of the match, and how far they are met. A tap shows the details.
public sealed class NextMatchGoal : Component
{
    const float ReadyHeight = 44, MissingHeight = 68;

    [Layout] readonly Button detailButton = null!;
    [Layout] readonly SceneObject ready = null!, missing = null!, team = null!, either = null!, bonds = null!, ways = null!;
    [Layout] readonly Text title = null!, strength = null!;

    int section;

    public StorySession? Session { get; set; }

    protected override void OnCreated() => detailButton.OnOneClick(() => SuccessMatchRequirementDialog.Open(section));

    public void Show(SuccessBondsEvidence evidence)
    {
        var cards = SuccessCardManager.I;
        // The current section counts too, so its own match stays the goal until the section is
        // over.
        var match = Master.SuccessSection.GetByStoryId(cards.StoryId).Where(next => next.sectionNumber >= cards.Section).Select(next => next.Match)
            .FirstOrDefault(next => next != null);
        var conditions = match == null ? null : new RequirementConditions(match.conditionGroup);
        // Without a match, conditions is null and fits neither pattern, so one test covers both
        // reasons to hide.
        Object.Active = conditions is { GradeScore: > 0 } or { BondsEvidences.Count: > 0 };
        if (!Object.Active) return;
        int ours = Session?.TeamGradeScore ?? 0;
        section = match!.sectionId;
        // One fulfilled condition is enough, either the grade or a single color of bonds. A grade
        // of 0 means that there is no such condition; without the first check, 0 >= 0 would count
        // as met.
        ready.Active = conditions!.GradeScore > 0 && ours >= conditions.GradeScore
            || conditions.BondsEvidences.Any(row => BondsGoal.Reached(row, evidence));
        missing.Active = !ready.Active;
        Rect.Height = ready.Active ? ReadyHeight : MissingHeight;
        if (ready.Active) return;
        // The rows are copied anew on each call, so the old ones have to go first.
        ways.DestroyChildren();
        foreach (var (i, row) in conditions.BondsEvidences.Index())
        {
            var way = bonds.Copy<BondsGoal>(ways);
            way.Show(row, evidence);
            // The word stands between alternatives, so the first row goes without it.
            way.Object.Find("or")!.Active = i > 0;
        }
        team.Active = conditions.GradeScore > 0;
        either.Active = team.Active && conditions.BondsEvidences.Count > 0;
        string? rival = Session?.Matches.FirstOrDefault(next => next.sectionId == section)?.TeamNames.Rival;
        title.Value = rival == null ? Localize.I.Get("SuccessNextMatchGoal")
            : Localize.I.Format(match.forceGameOver ? "SuccessLastRivalGoal" : "SuccessNextRivalGoal", rival);
        strength.Value = $"{ours:N0}/{conditions.GradeScore:N0}";
    }
}
