/*
 * Checks pages in a bracket markup that StaticPageView turns into objects under its content. Load
 * fetches a page from the server, while InitContent takes the text directly. The constructor shows
 * one view and sets up a fake server that answers with the last part of the path, so a loaded page
 * shows its own name. The bonus tests put their own rows into the master table with School.With
 * and hold the result in a using.
 */
using Quorvin.Characters;
using Quorvin.Model;
using Quorvin.Model.Master;
using Quorvin.QKL;

namespace Quorvin;

public class PageTests
{
    readonly TestHost host = new();
    readonly StaticPageView page;

    public PageTests()
    {
        page = host.Show("""<ScrollView name="page" use="Common/ScrollList" component="StaticPageView" scrollRect="#page" parent="#content" />""")
            .Get<StaticPageView>()!;
        // Pictures get the home icon, and a HEAD request gets an empty body, as HTTP asks. Other
        // paths give their last part as JSON.
        _ = new FakeServer(request => request.Path.EndsWith(".svg")
            ? new() { Content = new ByteArrayContent(request.Method == "HEAD" ? [] : ContentFiles.Read("art/ui/icons/home.svg")!) }
            : FakeServer.Json(request.Path.Split('/')[^1]));
    }

    /// <summary>
    /// Joins the texts of the whole page, so a leftover from an earlier page would show up beside
    /// the expected word.
    /// </summary>
    string Shown => string.Join(' ', page.Object.AllInChildren<Text>().Select(text => text.Value));

    [Fact]
    public void A_page_that_comes_late_does_not_join_the_next_one()
    {
        host.World.Sequences.Run(page.Load("first"));
        // Both loads start before a frame passes, so the answer to the first one comes when it is
        // no longer wanted.
        host.World.Sequences.Run(page.Load("second"));
        host.Step(5);
        Assert.Equal("second", Shown);
        host.World.Sequences.Run(page.Load("third"));
        // Destroy gives up the pending third page, but the view can be filled again right after
        // it.
        page.Destroy();
        page.InitContent("help", true);
        host.Step(5);
        Assert.Equal("help", Shown);
    }

    [Fact]
    public void A_picture_may_come_when_its_page_is_gone()
    {
        page.InitContent("[imageweb='a.svg']", true);
        host.Step();
        page.Destroy();
        // Nothing is asserted: the test passes if these frames run without an exception.
        host.Step(5);
    }

    /// Two cards of the same girl share a line, and the secret one comes after those with the same value.
    [Theory]
    [InlineData("target='Character' secretid='1030011'", "1 +20% +10%|2 +20%|? +20%|5 0%")]
    [InlineData("target='Character' hideid='1010011,1010012,1030011,1050011'", "2 +20%")]
    [InlineData("target='Skill'", "15%|5%")]
    [InlineData("target='Nobody'", "")]
    public void A_notice_tells_who_raises_the_score(string asked, string lines)
    {
        int id = 0;
        // Rows belong to ranking 7 unless told otherwise. The one of ranking 8 must not appear on
        // the page.
        RankingScoreBonus Row(string type, int target, int coefficient, int ranking = 7) =>
            new() { id = ++id, rankingId = ranking, targetType = type, targetId = target, coefficient = coefficient };
        // Coefficients are thousandths, cut to whole percents: 200 gives +20% and 155 gives 15%.
        // The two skills with 155 share one line, and target 9 gets no line.
        using var rows = School.With(Manager.Master.RankingScoreBonus, Row("Character", 1050011, 0), Row("Character", 1010012, 100),
            Row("Character", 1030011, 200), Row("Character", 1010011, 200),
            Row("Character", 1020011, 200), Row("Character", 9, 900), Row("Character", 1040011, 300, ranking: 8), Row("Skill", 3001, 50),
            Row("Skill", 3002, 155), Row("Skill", 3003, 155));
        page.InitContent($"[scorebonus type='ranking' id='7' {asked}]", true);
        host.Step();
        // A skill line is known by its section component and gives its first text. Other lines
        // give the girl's id and the percents of her cards.
        Assert.Equal(lines,
            string.Join('|', page.Object.Find("content")!.Children.Select(line => line.Get<QKLScoreBonusSkillSection>() != null
                ? line.InChildren<Text>()!.Value
                : string.Join(' ', line.AllInChildren<Text>().Where(text => text.Object.Name is "charaName" or "percent")
                    .Select(text => text.Object.Name == "percent" ? text.Value : Girl(text.Value))))));

        // Finds the profile id for a shown name. The secret card's name matches no profile, so it
        // becomes "?".
        static string Girl(string name) => Manager.Master.CharacterProfile.FirstOrDefault(girl => girl.FullName == name) is { } girl ? $"{girl.id}" : "?";
    }

    [Fact]
    public void Girls_with_all_their_cards_stand_side_by_side_instead_of_in_lines()
    {
        int id = 0;
        // All cards of girls 1 and 2, except materials, get the same coefficient, so there is
        // nothing to tell apart within a girl.
        using var rows = School.With(Manager.Master.RankingScoreBonus, [.. Manager.Master.Character
            .Where(card => card.characterProfileId is 1 or 2 && !card.IsMaterial())
            .Select(card => new RankingScoreBonus { id = ++id, rankingId = 7, targetType = "Character", targetId = card.id, coefficient = 50 })]);
        page.InitContent("[scorebonus type='ranking' id='7' target='Character']", true);
        host.Step();
        // Single demands one common line, and the two figures in it stand for the two girls.
        Assert.Equal(2, Assert.Single(page.Object.Find("content")!.Children).AllInChildren<SmallFigure>().Count());
    }
}
