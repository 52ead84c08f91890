using System.Numerics;
using Quorvin.Model;
using Quorvin.Scene.OrderFormation.UI;
using R3;

namespace Quorvin.Scene;

public sealed class TeamBonusPartsTests
{
    readonly TestHost host = School.Open();

    [Fact]
    public void Anybody_in_the_line_up_can_become_its_captain()
    {
        host.Show("<Object />");
        var order = Player.Team.Data!.order!.CreateMyOrder();
        order.TeamCharacterList.Find(cell => cell.battingOrder == 3)!.id = 0;
        var answers = new List<ulong>();
        CaptainChangeDialog.OpenAsObservable(order).Subscribe(answers.Add);
        host.Seconds(1);
        var rows = DialogManager.FrontDialog!.Object.AllInChildren<CaptainChangeListItem>();
        var bench = order.GetBenchMemberList().FindAll(cell => cell.id != 0);
        Assert.Equal([.. order.GetStartingMemberList().Select(cell => cell.id), .. bench.Select(cell => cell.id)], rows.Select(row => row.MyId));
        Assert.Equal(2, rows.Count(row => !CanChoose(row)));        // the captain, and the empty place

        host.Tap("selectButton");
        host.Seconds(0.5f);
        Assert.Equal([order.GetStartingMemberList()[0].id], answers);
        Assert.True(UserDataPrefsUtil.HasCaptainChanged());

        static bool CanChoose(CaptainChangeListItem row) => row.Object.Find("selectButton")! is { Active: true } button && button.Get<Button>()!.Interactable;
    }

    [Fact]
    public void The_lock_of_the_circles_falls_off_once_when_the_team_gets_them()
    {
        var bar = host.Show("""<Object use="Teams/TeamSkillSideBar" />""");
        bar.Active = true;
        var (circles, button) = (bar.InChildren<BuddyAchievementSkillPreview>()!, bar.Find("buddyAchievementDetailButton")!.Get<Button>()!);
        List<BuddyAchievement> chosen = [new() { buddyAchievementId = 2, rank = 1 }];
        circles.Show(chosen);
        host.Seconds(2);
        Assert.Equal((false, true), (button.Interactable, circles.Object.Find("locked")!.Active));

        Player.User.User!.buddyAchievementReleasedAt = 1;
        circles.Show(chosen);
        host.Step();
        circles.Show(chosen);
        Assert.False(button.Interactable);
        host.Seconds(1);
        Assert.Equal((true, false, 1),
            (button.Interactable, circles.Object.Find("locked")!.Active, circles.Object.AllInChildren<BuddyAchievementThumbnail>().Count));
    }

    [Fact]
    public void A_long_text_passes_by_again_and_again()
    {
        var specification = host.Show("""<Object use="Teams/TeamSkillSpecification" />""");
        specification.Find("words")!.Get<Text>()!.Value = string.Join('\n', Enumerable.Range(0, 20));
        specification.Find("levels")!.Get<TeamSkillSpecificationStars>()!.SetStars(3);
        var view = specification.InChildren<ScrollView>()!;
        var places = new List<float>();
        for (int i = 0; i < 50; i++)
        {
            host.Seconds(0.1f);
            places.Add(view.NormalizedPosition.Y);
        }
        Assert.Equal((1, 0, 1), (places[5], places.Min(), places[^8]));
        Assert.Equal(3, specification.AllInChildren<TeamSkillStar>().Count);
    }

    [Fact]
    public void The_display_of_a_bonus_has_two_arrangements()
    {
        var display = host.Show("""<Object use="Teams/TeamSkillDisplay" />""");
        var positions = display.Get<TeamSkillObjectPositions>()!;
        positions.SetForOrderReplacement();
        Assert.Equal((new Vector2(-178, 10), new Vector2(0.65f)), (display.Find("evaluationicon")!.Rect.Position, display.Find("evaluationicon")!.Rect.Scale));
        positions.SetForOrderComposition();
        Assert.Equal((new Vector2(-392, -192), Vector2.One), (display.Find("evaluationicon")!.Rect.Position, display.Find("evaluationicon")!.Rect.Scale));

        var area = display.InChildren<TeamSkillIconManipulateArea>()!;
        bool begun = false;
        area.EveryFrame(() => begun |= area.IsStartInArea);
        host.Tap("leftArea");
        Assert.True(begun);
        Assert.False(area.IsStartInArea);
    }
}
