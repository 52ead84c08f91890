/*
 * Takes the side bar's circles through their states: hidden below the rank limit, locked at it,
 * and open once the user has a release time. Each change takes effect through another call of
 * Show.
 */
using Quorvin.Model;
using Quorvin.Scene.OrderFormation.UI;

namespace Quorvin.Scene;

public sealed class TeamBonusPartsTests
{
    readonly TestHost host = School.Open();

    [Fact]
    public void The_lock_of_the_circles_falls_off_once_when_the_team_gets_them()
    {
        var bar = host.Show("""<Object use="Teams/TeamSkillSideBar" />""");
        bar.Active = true;
        var (circles, button) = (bar.InChildren<BuddyAchievementSkillPreview>()!, bar.Find("buddyAchievementDetailButton")!.Get<Button>()!);
        List<BuddyAchievement> chosen = [new() { buddyAchievementId = 2, rank = 1 }];
        circles.Show(chosen);
        Assert.False(button.Object.Active);     // she isn't told about them before her line-up is good enough
        // Set before Show, which decides by it whether the button appears.
        circles.TeamRank = SharedConstants.I.buddyAchievement.teamSkillRankLimit;
        circles.Show(chosen);
        host.Seconds(2);
        Assert.Equal((false, true), (button.Interactable, circles.Object.Find("locked")!.Active));

        Player.User.User!.buddyAchievementReleasedAt = 1;
        circles.Show(chosen);
        host.Step();
        // Shown again while the lock is falling: this must neither open the button at once nor
        // start the fall anew, so one second is enough.
        circles.Show(chosen);
        Assert.False(button.Interactable);
        host.Seconds(1);
        Assert.Equal((true, false, 1),
            (button.Interactable, circles.Object.Find("locked")!.Active, circles.Object.AllInChildren<BuddyAchievementThumbnail>().Count));
    }
}
