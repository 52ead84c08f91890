/*
 * Follows a girl to another school and back, through the real screens and with the clock moved by
 * hand. Enter opens the screen and clears away its tutorial, Choose picks a girl from the grid,
 * and Return prepares a save in which a practice is already over. Most tests call TakeOut first,
 * because girls in the line-up are locked and can't be sent. The last test checks the offer of
 * sisterhood on a copied layout, without the screen.
 */
using Quorvin.Model;
using Quorvin.Scene;
using Quorvin.Scene.Participation;

namespace Quorvin;

/// The screen for practice at another school, and the return from there.
public sealed class AwayPracticeTests() : GameFixture(whole: true)
{
    const int Marin = 921, Lesson = 10011;
    const ulong Free = 15;

    /// <summary>
    /// The tutorial may or may not come up, so either screen ends the wait; its pages are then
    /// tapped away until none is left.
    /// </summary>
    void Enter()
    {
        ParticipationScene.ChangeScene();
        game.Step();
        game.Until(() => game.Shows<ParticipationScene>() || game.Shows<TutorialCommentaryDialog>());
        game.Host.Seconds(0.6f);
        while (game.Shows<TutorialCommentaryDialog>()) Tap("nextbutton");
    }

    /// <summary>
    /// Tap finds its target by name and all cells share one, so the chosen cell is renamed for the
    /// tap and gets its name back afterwards; otherwise a second call could meet two cells called
    /// wanted. Cells without a model are passed over, and First throws if no girl fits.
    /// </summary>
    void Choose(Func<CharacterListItemRectangular, bool> which)
    {
        game.Host.Seconds(1);
        var cell = game.Host.Find("members").AllInChildren<CharacterListItemRectangular>().First(cell => cell.Model != null && which(cell)).Object;
        cell.Name = "wanted";
        Tap("wanted");
        cell.Name = "cell";
    }

    void Back()
    {
        game.Host.Key(Engine.Key.Escape);
        game.Host.Seconds(0.6f);
    }

    string Words(string name) => game.Host.Find(name).Get<Text>()!.Value;
    /// <summary>
    /// Find throws when there is nothing of that name, which is turned into false here.
    /// </summary>
    bool Sees(string name) => Record.Exception(() => game.Host.Find(name)) == null;
    static string? Title => CommonHeader.CurrentHeader!.TitleKey;

    /// She has just come back.
    void Return(Character girl)
    {
        // The return time of 1 lies far in the past, so the practice is over as soon as the client
        // has asked for it with PracticeTask, which must come before Enter.
        game.Become("sisters", new { away = new { girl = girl.id, school = Marin, returnAt = 1, skill = Lesson } });
        game.Send(new PracticeTask());
        Enter();
        game.Host.Seconds(3);
    }

    [Fact]
    public void A_girl_is_sent_away_and_welcomed_hours_later()
    {
        game.Become("sisters", new { friends = new[] { Marin } });
        TakeOut(Free);
        Enter();
        Tap("sisterTab");
        Assert.Equal("Shionari Commercial", Words("schoolName"));
        Tap("selectButton");
        // A tap on a locked girl must change nothing, so the title remains that of the selection.
        Choose(cell => cell.IsLock);
        Assert.Equal("ParticipationCharacterSelect", Title); // she is in the line-up
        Choose(cell => !cell.IsLock);
        // The school is a friend already, so there is no offer to become sisters.
        Assert.Equal(("Participation", false), (Title, Sees("requestFriendToggle")));
        // The first Escape returns to the girls, the second to the schools.
        Back();
        Back();
        Assert.Equal(("ParticipationFriendSelect", "Shionari Commercial"), (Title, Words("schoolName"))); // unchanged
        Tap("selectButton");
        Choose(cell => !cell.IsLock);
        ulong budget = Player.User.User!.clubBudget;
        Tap("dispatchButton");
        Assert.Equal(budget - 2000, Player.User.User!.clubBudget);
        Tap("okButton");
        game.Until(() => game.Shows<MyPageScene>());

        game.Pass(TimeSpan.FromMinutes(1)); // the server uses whole seconds, so all eight hours may be left for a moment
        Enter();
        // After one minute 7 hours and 59 minutes are left, and only the full hours are shown.
        Assert.Equal(("7", false), (Words("hourText"), Sees("finishButton")));
        // With the minute from before this makes 8 hours and 1 minute, just past her return.
        game.Pass(TimeSpan.FromHours(8));
        game.Host.Seconds(4); // she arrives while the player is watching
        if (Sees("nextButton")) Tap("nextButton");
        game.Host.Seconds(2);
        Tap("finishButton");
        game.Until(() => game.Shows<OkCancelDialog>());
        Assert.Contains("mackerel", Words("descriptionText"));
        Tap("okButton");
        game.Until(() => game.Shows<ParticipationScene>() && Title == "ParticipationFriendSelect");
    }

    [Fact]
    public void Who_can_learn_what_the_school_teaches_comes_first()
    {
        // Frees the whole bench, so that the grid holds pitchers as well as others; with one kind
        // alone the order would prove nothing.
        TakeOut([.. Player.Team.GetTeamCharacters().Where(cell => cell.IsBenchMember).Select(cell => cell.id)]);
        Enter();
        Tap("selectButton");        // it is for pitching
        game.Host.Seconds(1);
        bool[] pitchers = [.. game.Host.Find("members").AllInChildren<CharacterListItemRectangular>().Where(cell => cell.Model != null && !cell.IsLock)
            .Select(cell => cell.Model!.IsPitcher())];
        // Distinct keeps the order of first appearance, so this shows that both kinds are there
        // and that a pitcher leads. It would also accept true, false, true, which the next
        // assertion rules out, since descending order puts true before false.
        Assert.Equal([true, false], pitchers.Distinct());
        Assert.Equal(pitchers.OrderDescending(), pitchers);
    }

    [Fact]
    public void A_school_that_needs_everybody_is_shown_the_way_to_the_scouts()
    {
        // Nobody was taken out of the line-up here, so every girl is needed.
        Enter();
        Tap("selectButton");
        if (game.Shows<OkCancelDialog>()) Tap("okButton");
        Assert.Contains("Nobody can be spared", game.Host.Find("information").InChildren<Text>()!.Value);
        Tap("scoutDoor");
        game.Until(() => game.Shows<ScoutTopScene>());
    }

    /// The second request is refused, and the first one counts.
    [Fact]
    public void She_leaves_even_if_the_school_can_not_become_a_sister_school()
    {
        // Fifty friends fill the list, so the request for sisterhood fails while the practice
        // itself begins.
        game.Become("sisters", new { friends = Enumerable.Range(1, 50) });
        TakeOut(Free);
        Enter();
        Tap("selectButton");
        if (game.Shows<OkCancelDialog>()) Tap("okButton");
        Choose(cell => !cell.IsLock);
        Tap("dispatchButton");
        Assert.Contains("list of sister schools is full", Words("descriptionText"));
        Tap("okButton");
        game.Until(() => game.Shows<MyPageScene>());
        Assert.True(Player.Participation.InPractice);
    }

    [Fact]
    public void A_new_skill_takes_a_free_slot_or_the_place_of_another()
    {
        var girl = Player.Character.Characters[0];
        Return(girl);
        Tap("nextButton");
        game.Host.Seconds(2);
        Assert.Equal((true, false), (Sees("hasSlot"), Sees("noSlot")));
        Tap("finishButton");
        game.Host.Seconds(3);
        Assert.Contains("new skill", Words("descriptionText"));
        Tap("okButton");
        game.Until(() => game.Shows<ParticipationScene>());
        // Looked up again by id, so that the skills are read from the player's present data and
        // not from the girl held since before the practice.
        girl = Player.Character.GetCharacterById(girl.id)!;
        Assert.Contains(girl.AvailableSkills, skill => skill.skillId == Lesson);

        girl = Player.Character.Characters[1];
        // Adds as many skills as she has slots, so none is free, whatever she knew before.
        girl.AllSkills.AddRange(Enumerable.Range(0, girl.SkillSlots).Select(_ => new Skill { skillId = Lesson, active = true }));
        Return(girl);
        Tap("nextButton");
        game.Host.Seconds(2);
        Assert.Equal((false, true), (Sees("hasSlot"), Sees("noSlot")));
        Tap("finishButton");
        game.Host.Seconds(3);
        Tap("okButton");
        Assert.True(game.Shows<SkillReplaceDialog>());
        // Declining to replace a skill must end the visit as well, and lead back to the choice of
        // a school.
        Tap("cancelButton");
        game.Until(() => game.Shows<ParticipationScene>() && Title == "ParticipationFriendSelect");
    }

    [Fact]
    public void Only_schools_that_can_be_asked_are_offered_as_sister_schools()
    {
        // One part serves all four cases, so the last one also shows that a hidden toggle comes
        // back. The toggle is searched with inactive: true because it is hidden in two of them.
        var part = Layouts.Get("Friends/Practice").Copy(SceneManager.I.CurrentScene!.Canvas.Object).InChildren<RewardPart>(inactive: true)!;
        (bool, bool) Offered(bool isFriend, int requests)
        {
            part.InitRequestFriendToggle(isFriend, requests);
            return (part.Object.InChildren<Engine.Toggle>(inactive: true)!.Object.Active, part.RequestFriend);
        }
        // 19 requests still allow another and 20 do not; a school that is a friend is not offered
        // even with 0.
        Assert.Equal([(true, true), (false, false), (false, false), (true, true)],
            new[] { Offered(false, 19), Offered(false, 20), Offered(true, 0), Offered(false, 0) });
    }
}
