/*
 * Checks what passes between the player's school and others: practice visits, visitors who help,
 * friend requests, match history and practice rewards. Most tests fill a part of Player or a table
 * and read the derived answers back. The field initializer opens a school before each test, and
 * the first test moves that school's clock. The last test reads the game's own tables.
 */
namespace Quorvin.Model;

public class OtherSchoolsTests
{
    readonly TestHost host = School.Open();

    [Fact]
    public void A_card_comes_back_from_practice()
    {
        // She returns in one second. Until then nobody can be sent or greeted, and SkillToLearn
        // stays null although the skill is already known in the record.
        var practice =
            new Participation { returnAt = TimeManager.ClientTimeStamp + 1, learnableSkillId = Manager.Master.Skill.ObjectList[0].id, userCharacterId = 9 };
        Player.Participation.Set(new() { practice = practice });
        Assert.Equal((false, true, false, null), (Player.Participation.Dispatchable, Player.Participation.IsInPracticeCharacter(9),
            Player.Participation.Greetable, Player.Participation.SkillToLearn));
        host.World.Clock.Start += TimeSpan.FromSeconds(1);
        // The moment of return itself counts as returned. Only when the practice record is gone
        // can the next card be sent.
        Assert.Equal((true, practice.learnableSkillId), (Player.Participation.Greetable, Player.Participation.SkillToLearn!.id));
        Player.Participation.Set(new());
        Assert.True(Player.Participation.Dispatchable);
    }

    [Fact]
    public void Visitors_who_practice_can_help_in_a_story()
    {
        Player.Visitor.Set(new()
        {
            visitors =
            [
                new() { user = new() { id = 1, name = "A", friendCategory = 1 }, practice = new(), userCharacter = new() { id = 10 } },
                new() { user = new() { id = 2 }, userCharacter = new() { id = 20 } },
            ],
        });
        // The second visitor has no practice record and is left out.
        var helper = Player.Visitor.ToSupporterList().Single();
        Assert.Equal((1UL, "A", true, true), (helper.id, helper.fullName, helper.CanGetTrickSkill(), helper.supportCharacter!.NotOwnCharacter));
        // Both numbers must match: card 20 belongs to visitor 2, so visitor 1 stays until card 10
        // is named.
        Player.Visitor.Remove(1, 20);
        Assert.NotNull(Player.Visitor.GetById(1));
        Player.Visitor.Remove(1, 10);
        Assert.Null(Player.Visitor.GetById(1));
    }

    [Theory]
    [InlineData(Friendship.FriendCategory.Friend, 99, false)]
    [InlineData(Friendship.FriendCategory.Requesting, 99, true)]
    [InlineData(Friendship.FriendCategory.Requesting, 0, false)]
    public void A_school_can_be_asked_too_often(Friendship.FriendCategory category, int more, bool over)
    {
        // The limit is read at run time and can't stand in an attribute, so more only says whether
        // the count is one below it (0) or at it. Reaching the limit is already too often, but
        // never for a friend.
        int limit = SharedConstants.I.friend.requestLimit;
        Assert.Equal(over, new Friendship { friendCategory = (int)category, requestedCount = more == 0 ? limit - 1 : limit }.IsNonFriendOverRequested());
    }

    [Fact]
    public void A_visit_from_no_day_at_all_was_today()
    {
        // long.MaxValue lies beyond what a date can hold, so MatchDate must fall back to today
        // instead of throwing.
        var game = new VisitorHistory { UserScore = 3, VisitorScore = 3, CreatedAt = long.MaxValue };
        Assert.Equal((true, TimeManager.Now.Date), (game.Draw, game.MatchDate.Date));
    }

    [Fact]
    public void Each_possible_reward_of_a_place_is_listed_once()
    {
        using var groups = School.With(Manager.Master.PracticeRewardGroup, new() { id = 1, localId = 5, groupId = 2 },
            new() { id = 2, localId = 5, groupId = 1 }, new() { id = 3, localId = 6, groupId = 3 });
        using var rewards = School.With(Manager.Master.PracticeReward, New(1, 7, 9), New(2, 8, 1), New(2, 7, 2), New(3, 9, 1));
        // Groups are taken in the order of their rows, 2 before 1, which gives 8 and 7; the 7 of
        // group 1 is a repeat. Quantities become 0, since the list tells what may come and not how
        // much.
        Assert.Equal([(8, 0), (7, 0)], Manager.Master.PracticeRewardGroup.GetExpectationListByLocationId(5)
            .Select(reward => (reward.giftableId, reward.quantity)));
        // Group 1 and row 1 exist, but no row has localId 1, and only that counts.
        Assert.Empty(Manager.Master.PracticeRewardGroup.GetExpectationListByLocationId(1));

        static Master.PracticeReward New(int group, int thing, int quantity) =>
            new() { groupId = group, giftableId = thing, giftableType = "Item::Medal", quantity = quantity };
    }

    [Fact]
    public void Every_place_has_something_to_bring() =>
        Assert.All(Manager.Master.Local, place => Assert.NotEmpty(Manager.Master.PracticeRewardGroup.GetExpectationListByLocationId(place.id)));
}
