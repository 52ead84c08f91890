/*
 * Fills one page with marks, line by line, and gives them the values they can show. Open lays out
 * a canvas with a column named page; Line adds a row to it, and Add puts a copy of a widget there,
 * whose component then gets its value. Where the values come from an enum or a Master table, new
 * entries show up by themselves; Grades, Teams, the points and the faces are fixed lists.
 */
using Quorvin.Dialog.TeamSkillInformation;
using Quorvin.Engine;
using Quorvin.GUI;
using Quorvin.Manager;
using Quorvin.Model;
using Quorvin.Model.Enum;

namespace Quorvin.Workbench;

/// The small marks of the whole game in all their states.
static class MarkSheet
{
    /// <summary>
    /// Passed as text to RankMark; the empty one shows it without a grade.
    /// </summary>
    static readonly string[] Grades = ["", "G", "F", "E", "D", "C", "B", "A", "S", "S1", "S2", "SS", "SS1", "SS2", "SSS"];

    /// <summary>
    /// The names of these values become the ranks of the first line and the values pick the
    /// pictures of the second, so both run in the same order.
    /// </summary>
    static readonly TeamEvaluateEnum[] Teams =
    [
        TeamEvaluateEnum.none, TeamEvaluateEnum.g1, TeamEvaluateEnum.f3, TeamEvaluateEnum.e5, TeamEvaluateEnum.d2, TeamEvaluateEnum.c3, TeamEvaluateEnum.b4,
        TeamEvaluateEnum.a1, TeamEvaluateEnum.s5, TeamEvaluateEnum.ss2, TeamEvaluateEnum.sss5, TeamEvaluateEnum.ex1,
        TeamEvaluateEnum.ex10, TeamEvaluateEnum.exx5,
    ];

    public static void Open()
    {
        // Find returns the column and not the canvas, so that the lines become children of the
        // column.
        var page = Layouts.Parse("""
            <Canvas><Shape fill="#D9EFFC,#EDF7FD" fillsWindow="true" /><Column name="page" margin="24,14" gap="13" /></Canvas>
            """).Copy().Find("page")!;

        var teams = Line(page, 14);
        foreach (var rank in Teams) Add<RankMark>(teams, "TeamRankMark").Rank = $"{rank}";
        var pictures = Line(page, 14);
        foreach (var picture in Teams.Select(IconAtlasManager.I.GetTeamRankIcon)) Show(pictures, picture, 0.7f);

        var marks = Line(page, 10);
        foreach (string grade in Grades) Add<RankMark>(marks, "RankMark").Rank = grade;
        foreach (var fit in Enum.GetValues<PositionSuitabilityEnum>()) Add<SuitabilityMark>(marks, "SuitabilityMark").Suitability = fit;
        foreach (var condition in Enum.GetValues<Condition>().Where(condition => condition != Condition.None))
            Add<ConditionMark>(marks, "ConditionMark").Condition = condition;

        var positions = Line(page, 10);
        foreach (var position in Enum.GetValues<Position.Index>().Where(position => position != Position.Index.None))
            Add<PositionMark>(positions, "PositionMark").Position = position;
        foreach (var girl in Master.CharacterProfile.PlayableCharacterProfiles.Take(5))
            Add<Shape>(positions, "NameLabel").Object.Find("name")!.Get<Text>()!.Value = girl.FullName;

        IEnumerable<Model.Master.TeamSkillBonusRow> bonuses =
            [.. Master.TeamSkillElementCount, .. Master.TeamSkillElementBattingOrder, .. Master.TeamSkillPosition, .. Master.TeamSkillPitcher];
        // Bonuses with the same image form a group, which is shown once. The place of the group
        // picks its member, so that the members vary: the fifth group, at place 4, shows member 1
        // if it has three.
        foreach (var half in bonuses.GroupBy(bonus => bonus.imageId).Select((group, i) => group.ElementAt(i % group.Count())).Chunk(15))
        {
            var skills = Line(page, 18);
            foreach (var bonus in half) Add<TeamSkillThumbnail>(skills, "TeamSkillThumbnail").Set(bonus);
            // The blank thumbnails go behind a line that has room left.
            if (half.Length == 15) continue;
            // The values come in ascending order, so Skip(1) drops the lowest.
            foreach (var kind in Enum.GetValues<TeamSkillBonusType>().Skip(1)) Add<TeamSkillThumbnail>(skills, "TeamSkillThumbnail").SetBlank(kind);
            Add<TeamSkillThumbnail>(skills, "TeamSkillThumbnail").SetBlank();
        }

        // Twelve cells of 100 and eleven gaps of 2 make the grid 1222 wide.
        var tactics = page.AddChild("tactics").Add<Grid>();
        (tactics.Columns, tactics.Cell, tactics.Gap) = (12, new(100, 56), new(2));
        // The first tactic of a group stands for it and gives the title, while the icon goes by
        // the group's id.
        foreach (var tactic in Master.Tactic.DistinctBy(tactic => tactic.groupId))
        {
            var cell = Layouts.Parse("""
                <Column align="0.5,0">
                  <Image name="icon" size="34x34" />
                  <Text name="title" size="98x19" component="LayoutElement" preferredWidth="98" style="caption" align="center" wrap="false" shrink="0.7" />
                </Column>
                """).Copy(tactics.Object);
            cell.Find("icon")!.Get<Image>()!.Picture = IconAtlasManager.I.GetTacticsIcon(tactic.groupId);
            cell.Find("title")!.Get<Text>()!.Value = tactic.title;
        }

        var plates = Line(page, 20);
        foreach (int points in new[] { 0, 6070, 16480, 98240 }) Add<TeamEvaluation>(plates, "TeamEvaluation").SetImage(points);
        Add<TeamEvaluation>(plates, "TeamEvaluation").SetUnIdentified();

        var faces = Line(page, 12);
        foreach (var (profile, face) in new[] { (1, 1), (2, 2), (3, 3), (4, 4), (5, 5), (8, 1), (61, 1), (901, 1), (902, 2), (912, 1), (1000, 1) })
            RoundSdFace.SetImage(Add<RoundSdFace>(faces, "RoundFace").Image, profile, face);
    }

    static SceneObject Line(SceneObject page, float gap)
    {
        var line = page.AddChild("line").Add<Row>();
        (line.Gap, line.Align) = (gap, new(0, 0.5f));
        return line.Object;
    }

    /// <summary>
    /// The widget must be a layout under Common that holds a T, which is returned from the new
    /// copy.
    /// </summary>
    static T Add<T>(SceneObject line, string widget) where T : Component => Layouts.Get($"Common/{widget}").Copy<T>(line);

    static void Show(SceneObject line, Picture picture, float scale)
    {
        var image = line.AddChild("picture").Add<Image>();
        image.Picture = picture;
        // The preferred size tells the row how much room the scaled picture takes: 100x40 at 0.7
        // needs 70x28.
        var size = image.Object.Add<LayoutElement>();
        (size.PreferredWidth, size.PreferredHeight) = (picture.Size.X * scale, picture.Size.Y * scale);
    }
}
