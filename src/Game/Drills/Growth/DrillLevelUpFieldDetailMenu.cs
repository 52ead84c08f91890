/*
 * Shows what the next level of a field costs and brings, buys it and celebrates it. Upgrade sends
 * the request, and on success Celebrate updates the map, the field choice and this panel. The
 * panel stays open afterwards, so several levels can be bought in one visit, and isChanged
 * remembers for the final answer whether one was. The flag busy is set with the request and
 * cleared after the celebration; until then Back doesn't close the panel.
 */
using System.Collections;
using Quorvin.Characters;

namespace Quorvin.Scene.Drill;

/// Improves a field. Answers whether its level has risen.
public sealed class DrillLevelUpFieldDetailMenu : DrillPanel<bool>
{
    const string CelebrationOver = "Gone";

    // The field is updated while the celebration covers it.
    const float UntilCovered = 0.2f;

    [Layout] readonly DrillMenuRarityView head = null!;
    [Layout] readonly DrillLevelUpFieldDetailMenuButtonView menuButtonView = null!;
    [Layout] readonly DrillLevelUpFieldDetailRequirementView requirementView = null!;
    [Layout] readonly Button upgradeButton = null!, closeButton = null!;
    [Layout] readonly RoutesButton routesButton = null!;
    [Layout] readonly Animator levelUpAnim = null!;
    [Layout] readonly List<SmallFigure> figures = [];
    [Layout] readonly SceneObject news = null!;
    [Layout] readonly Text newsTitles = null!;

    bool isChanged, busy;

    DrillField Model { get; set; } = null!;

    protected override void OnCreated()
    {
        closeButton.OnOneClick(Back);
        upgradeButton.OnOneClick(Upgrade);
        // Stays subscribed while the panel is closed. Before the first Show there is no Model yet,
        // and Refresh would fail.
        Screen.OnUnmask += () =>
        {
            if (Object.Active) Refresh();
        };
    }

    // Waits for the request, then skips the celebration.
    public override void Back()
    {
        // Playing the last state only ends the wait in Celebrate, which then clears busy. The
        // panel itself closes with the next Back.
        if (!busy) Close(isChanged);
        else if (levelUpAnim.Object.Active) levelUpAnim.Play(CelebrationOver);
    }

    public void Show(int drillFieldId, Action<bool> then)
    {
        Open(then);
        (Model, isChanged) = (Player.Drill.Get(drillFieldId)!, false);
        Refresh();
    }

    void Refresh()
    {
        head.Set(Model.drillFieldId, Model.NameWithStars,
            Localize.I.Format(Model.IsLevelupable() ? "DrillFieldCanGrow" : "DrillFieldGrown", Model.GainByNextLevel));
        menuButtonView.Refresh(Model);
        requirementView.Refresh(Model.Costs);
        upgradeButton.OpenUnless(Model.IsLevelupable() ? null : "DrillFieldGrown");
        routesButton.ShowUnlessEnough(upgradeButton, Model.Costs.Select(cost => (cost.resourceType, cost.resourceId, cost.amount)));
    }

    void Upgrade()
    {
        busy = true;
        NetworkManager.I.Connect(new(new DrillFieldLevelUpTask(Model.drillFieldId, Model.Costs)) { OnSuccess = () => Run(Celebrate()) });
    }

    IEnumerator Celebrate()
    {
        isChanged = true;
        // Zip stops at the shorter side, so there may be fewer helpers than figures or the other
        // way round.
        foreach (var (girl, figure) in Helpers().Zip(figures)) figure.Person = PersonIds.Of(girl);
        (news.Active, newsTitles.Value) = (menuButtonView.News.Count > 0, string.Join('\n', menuButtonView.News));
        levelUpAnim.Object.Active = true;
        yield return Wait.Seconds(UntilCovered);
        Screen.PreviewOf(Model.drillFieldId).SpawnEquipments();
        Screen.ShowWhetherToImprove();
        Screen.LevelUpField.Refresh();
        // Has to follow the news texts above, because it replaces the view's News with the
        // benefits of the level after the one just reached.
        Refresh();
        yield return levelUpAnim.WaitFor(CelebrationOver);
        levelUpAnim.Object.Active = false;
        // Only now can Back close the panel, so Return doesn't run in the middle of the
        // celebration.
        busy = false;
    }

    // The partner, the captain, and the other girls at the school.
    static IEnumerable<int> Helpers() => new[] { Player.Mypage.Data?.mypage?.TrustedCharacter, Player.Team.Data?.order?.Captain }.OfType<Character>()
        .Concat(Player.Character.Characters.Where(girl => girl.ProfileMaster is { constancy: true }).SampleMany(2))
        .Select(girl => girl.CharacterProfileId).Distinct();
}
