namespace Quorvin.Scene.Competition;

/// The player's side before a match of the tournament, with the tournament's effects on it.
public sealed class CompetitionPlayerTeamView : Component
{
    const float PointsAlone = 50, WithCorrection = 86;

    [Layout] readonly MatchConfirmationTeam team = null!;
    [Layout] readonly SceneObject points = null!;
    [Layout] readonly Text correctionWords = null!, scoreCorrection = null!;
    [Layout] readonly Button orderButton = null!;
    [Layout] readonly SceneObject trustBadge = null!;
    [Layout] readonly TirednessNotice tirednessNotice = null!;
    [Layout] readonly SkillConversionNotice skillConversionNotice = null!;

    protected override void OnCreated() => orderButton.OnOneClick(GoToOrder);

    /// <param name="condition">The condition that a tag gives to everybody.</param>
    /// <param name="tide">The momentum at the start as set by a tag, in tenths of a percent.</param>
    public void SetOrder(int? condition, int? tide)
    {
        var own = new MatchConfirmationUser();
        own.SetMyOrivelleMatchData(opponentBatFirst: true);
        own.SetCondition(condition);
        team.InitMember(own);
        team.SetMood(own.teamGradeScore, tide);
        trustBadge.Active = MatchConfirmationScene.MissesPartner();
        trustBadge.Find<Text>("label").Value = MatchConfirmationScene.WishOfPartner;
        tirednessNotice.Show();
        skillConversionNotice.Set(true);
        team.MarkSkillConversions([.. skillConversionNotice.SkillConversionDic?.Values.SelectMany(girls => girls).Select(girl => girl.id) ?? []]);
    }

    /// <param name="byTags">The points that the chosen tags add to a win.</param>
    /// <param name="hasTags">Whether there are any tags to choose.</param>
    public void UpdateScoreCorrection(int byTags, bool hasTags)
    {
        int all = byTags + (Player.Team.Data?.order?.PointCorrection ?? 0);
        correctionWords.Value = all != 0 ? Localize.I.Get("CompetitionCorrection") : hasTags ? Localize.I.Get("CompetitionTagsAdd") : "";
        scoreCorrection.Value = all != 0 ? CompetitionMatch.FormatPoint(all, withSign: true) : "";
        points.Rect.Height = correctionWords.Value != "" ? WithCorrection : PointsAlone;
    }

    public static void GoToOrder() =>
        OrderFormationScene.ChangeScene(new() { competitionId = Player.Competition.CurrentCompetition?.Id }, SceneOption.Additive);
}
