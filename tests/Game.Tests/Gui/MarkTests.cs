/*
 * Tests the small marks of the game against the data that School.Open provides: rank letters, the
 * team's evaluation gauge, tactic and bonus pictures, and round faces. Widgets are shown from
 * their markup and then read back through their named children, mostly with TextOf. Points are
 * turned into a rank by TeamEvaluation, and the gauge shows how far they have come from one rank
 * to the next.
 */
using Quorvin.Model;

namespace Quorvin;

public sealed class MarkTests
{
    readonly TestHost host = School.Open();

    /// <summary>
    /// Letters are raised to capitals and the digits behind them become the step, which may have
    /// two digits. A rank of "none" or no text at all shows a dash and no step.
    /// </summary>
    [Theory]
    [InlineData("B", "B", "")]
    [InlineData("c3", "C", "3")]
    [InlineData("Sss2", "SSS", "2")]
    [InlineData("ex10", "EX", "10")]
    [InlineData("none", "ー", "")]
    [InlineData("", "ー", "")]
    public void A_rank_is_shown_by_letters_and_step(string rank, string letters, string step)
    {
        var mark = host.Show("""<Object use="Common/TeamRankMark" />""");
        mark.Get<RankMark>()!.Rank = rank;
        Assert.Equal((letters, step), (TextOf(mark, "label"), TextOf(mark, "step")));
    }

    /// <summary>
    /// Zero alone means no rank; a negative number still gives the lowest one. A limit belongs to
    /// the rank above it, as 899 and 900 show.
    /// </summary>
    [Theory]
    [InlineData(0, TeamEvaluateEnum.none)]
    [InlineData(-5, TeamEvaluateEnum.g1)]
    [InlineData(899, TeamEvaluateEnum.g1)]
    [InlineData(900, TeamEvaluateEnum.g2)]
    [InlineData(6070, TeamEvaluateEnum.f3)]
    [InlineData(int.MaxValue, TeamEvaluateEnum.exx5)]
    public void Points_make_a_teams_rank(int points, TeamEvaluateEnum rank) => Assert.Equal(rank, TeamEvaluation.ConvertPointToTeamEvaluateEnum(points));

    /// <summary>
    /// Lamps divide the way between two ranks into ten and are rounded down: 4675 is 175 into a
    /// span of 700, or 2.5 lamps, so 2 are lit. From 42000 on, the last span stays and is full.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 900, 0)]
    [InlineData(4675, 4500, 5200, 2)]
    [InlineData(41999, 41000, 42000, 9)]
    [InlineData(42000, 41000, 42000, 10)]
    [InlineData(99999, 41000, 42000, 10)]
    public void Lamps_lead_from_rank_to_rank(int points, int from, int to, int lit)
    {
        var gauge = host.Show("""<Object use="Teams/TeamEvaluationGauge" />""").Get<TeamEvaluationGauge>()!;
        gauge.SetGaugeWithSegment(points);
        Assert.Equal((from, to, lit), (gauge.StartSegmentValue, gauge.EndSegmentValue, gauge.Object.AllInChildren<TeamEvaluationGaugeUnit>().Count()));
    }

    [Fact]
    public void The_lamps_rise_however_short_a_frame_and_stop_at_the_highest_rank()
    {
        var gauge = host.Show("""<Object use="Teams/TeamEvaluationGauge" />""").Get<TeamEvaluationGauge>()!;
        var events = new List<string>();
        gauge.OnGaugeReachSegmentMax += () => events.Add($"{gauge.EndSegmentValue}");
        gauge.OnGaugeSegmentRankup += () => events.Add("up");
        gauge.SetGaugeWithSegment(40900);
        // The target lies beyond the highest limit, so the gauge fills to 41000, ranks up, and
        // fills to 42000 with no further rank to reach.
        gauge.PlayLightAnimation(50000);
        // At half a millisecond a frame the progress per step is tiny and would be lost if it were
        // rounded each time. The count limits the run to 5 seconds should the animation never end.
        for (int i = 0; i < 10_000 && !gauge.IsAnimationEnd; i++) host.World.Step(0.0005f);
        Assert.Equal(["41000", "up", "42000"], events);
        Assert.True(gauge.IsAnimationEnd);
    }

    [Fact]
    public void The_players_team_is_followed()
    {
        var plate = host.Show("""<Object use="Common/TeamEvaluation" setPlayerTeamEvaluation="true" />""");
        // The plate takes the player's points over during a step, not when it is created.
        host.Step();
        int points = Player.Team.Data!.order!.CreateMyOrder().TeamGradePoint;
        Assert.Equal($"{points:N0}", TextOf(plate, "valueText"));
        Assert.Equal($"{TeamEvaluation.ConvertPointToTeamEvaluateEnum(points)}", plate.Find("valueImage")!.Get<RankMark>()!.Rank);
    }

    [Fact]
    public void Every_tactic_and_every_bonus_of_a_line_up_has_its_picture()
    {
        Assert.All(Master.Tactic, tactic => Assert.NotNull(IconAtlasManager.I.GetTacticsIcon(tactic.groupId)));

        var thumbnail = host.Show("""<Object use="Common/TeamSkillThumbnail" />""");
        // The four tables have different row types, so they are gathered under the type they
        // share.
        IEnumerable<Model.Master.TeamSkillBonusRow> rows =
            [.. Master.TeamSkillElementCount, .. Master.TeamSkillElementBattingOrder, .. Master.TeamSkillPosition, .. Master.TeamSkillPitcher];
        var looks = rows.GroupBy(row => row.imageId).Select(bonus =>
        {
            thumbnail.Get<TeamSkillThumbnail>()!.Set(bonus.First());
            // The batters' text is part of the look, since two bonuses may share a picture and
            // differ in this text alone.
            string? batters = thumbnail.Find("batters")!.Active ? TextOf(thumbnail, "battersText") : null;
            // One thumbnail serves all bonuses, so its look is read here, before the next Set
            // replaces it.
            return (thumbnail.Find("body")!.Get<Image>()!.Picture!.Name, batters);
        }).ToList();
        Assert.Equal(looks.Count, looks.Distinct().Count());
    }

    [Fact]
    public void A_face_that_nobody_has_leaves_the_picture()
    {
        var image = host.Show("<Image />").Get<Image>()!;
        RoundSdFace.SetImage(image, 12, 3);
        var sad = image.Picture;
        // Needed for the later comparison, because two missing pictures would also count as the
        // same.
        Assert.NotNull(sad);
        // Neither this face nor the next exists, and a failed lookup must keep the old picture
        // instead of clearing it.
        RoundSdFace.SetImage(image, 12, 6);
        RoundSdFace.SetImage(image, 899, 1);
        Assert.Same(sad, image.Picture);
        RoundSdFace.SetImage(image, 1000, 4);
        Assert.NotSame(sad, image.Picture);
    }

    /// <summary>
    /// Throws when the child or its text is missing, so a renamed part fails the test at once.
    /// </summary>
    static string TextOf(SceneObject widget, string name) => widget.Find(name)!.Get<Text>()!.Value;
}
