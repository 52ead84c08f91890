/*
 * Walks through the club room: renaming the school, choosing a helper, going back through the
 * views, the last match and the titles. Enter opens the scene in a given view, Write and Read work
 * on the form's fields, and Notice tells what the front dialog says. A form is saved with
 * okButton, and the tests wait for Notice to be filled before they look at User. Values under test
 * are put on the server with game.Become, into local preferences with PrefUtil, or straight into
 * User.
 */
using Quorvin.Match.Records;
using Quorvin.Model;
using Quorvin.Scene;

namespace Quorvin;

/// The club room with the real server: what the player can change there, and what she can wear.
public sealed class ClubRoomTests : GameFixture
{
    static User User => Player.User.User!;
    static string Text(string key) => Localize.I.Get(key);

    void Enter(ClubRoomScene.ViewMode view)
    {
        ClubRoomScene.ChangeScene(new() { initViewMode = view });
        game.Until(game.Shows<ClubRoomScene>);
        game.Step(20);
    }

    /// <summary>
    /// The inherited Tap goes by name, so the component's object is renamed first. It keeps that
    /// name, so tapping a second one in the same test would leave two called "wanted".
    /// </summary>
    void Tap(Component one)
    {
        one.Object.Name = "wanted";
        Tap("wanted");
    }

    /// <summary>
    /// Replaces the whole value at once, whereas game.Host.Type enters letters as a player would.
    /// </summary>
    void Write(string field, string text) => game.Host.Find(field).Get<TextInput>()!.Value = text;

    string Read(string field) => game.Host.Find(field).Get<TextInput>()!.Value;

    /// <summary>
    /// Empty as long as no OkCancelDialog is shown, which lets the tests wait for an answer with
    /// Notice != "".
    /// </summary>
    string Notice => game.Shows<OkCancelDialog>() ? DialogManager.FrontDialog!.Object.Find("descriptionText")!.Get<Text>()!.Value : "";

    /// <summary>
    /// An empty fault means that the name is accepted. Eight wide letters fit a school and ten a
    /// skipper, narrow ones may be twelve. A name of nothing but wide and narrow spaces counts as
    /// no input.
    /// </summary>
    [Theory]
    [InlineData("凪浜第二商工", "監督さん", "")]
    [InlineData("一二三四五六七八", "一二三四五六七八九十", "")]
    [InlineData("Springfields", "Alexandrines", "")]      // narrow letters
    [InlineData("　 ", "監督さん", "NoInputError")]
    [InlineData("<b>凪浜", "監督さん", "ContainsNgWordError")]
    [InlineData("凪浜🐱", "監督さん", "ContainsNgWordError")]
    public void A_school_is_renamed_unless_the_name_will_not_do(string school, string skipper, string fault)
    {
        Enter(ClubRoomScene.ViewMode.ChangeStatus);
        string former = User.schoolName;
        Write("schoolName", school);
        Write("userName", skipper);
        Tap("okButton");
        game.Until(() => Notice != "");
        Assert.Equal(fault == "" ? Text("UserStatusChangeDone") : Localize.I.Format(fault, Text("SchoolName")), Notice);
        Assert.Equal(fault == "" ? (school, skipper) : (former, User.fullName), (User.schoolName, User.fullName));
        // The form keeps what was typed even when it is refused, so the player can correct it.
        Assert.Equal((school, skipper), (Read("schoolName"), Read("userName")));
    }

    /// <summary>
    /// One wide letter is enough for the shorter limit, 8 for a school and 10 for a user; narrow
    /// letters alone may be 12. "凪ヶ丘" and "Springfields" are cut at 3 + 5 = 8. "Nagigaoka" has 9
    /// narrow letters, so a wide one after it would make 10 where 8 are allowed, and it isn't
    /// taken.
    /// </summary>
    [Theory]
    [InlineData("schoolName", "一二三四五六七八九", "一二三四五六七八")]
    [InlineData("userName", "一二三四五六七八九十百", "一二三四五六七八九十")]
    [InlineData("userName", "Alexandrine the Great", "Alexandrine ")]
    [InlineData("schoolName", "Nagigaoka|高", "Nagigaoka")]
    [InlineData("schoolName", "凪ヶ丘|Springfields", "凪ヶ丘Sprin")]
    public void A_name_takes_no_more_letters_than_it_may_have(string field, string typed, string name)
    {
        Enter(ClubRoomScene.ViewMode.ChangeStatus);
        Write(field, "");
        game.Host.Tap(field);
        // The bar separates pieces that are entered one after the other and isn't typed itself.
        // The field was tapped before so that it receives them.
        foreach (string part in typed.Split('|')) game.Host.Type(part);
        Assert.Equal(name, Read(field));
    }

    /// It begins with the school's current values, even if it was opened directly in the form.
    [Fact]
    public void A_helper_counts_only_when_the_form_is_saved()
    {
        // These three aren't touched in the test, so they must come through the save unchanged.
        game.Become("user", new { localId = 5, schoolSuffix = 2, usherPolicy = 3 });
        Enter(ClubRoomScene.ViewMode.ChangeStatus);
        ulong former = User.supportCharacterId;
        Tap("supporterButton");
        game.Step(60);
        // Skips empty cells and the present helper, since choosing her again would prove nothing.
        var cell = game.Host.Find("members").AllInChildren<CharacterListItemRectangular>().First(cell => cell.Model is { } girl && girl.Id != former);
        ulong chosen = cell.Model!.Id;
        Tap(cell);
        // The choice leads back to the form, but User still has the former helper until okButton
        // is pressed.
        Assert.Equal((former, "UserStatusChangeHeader"), (User.supportCharacterId, CommonHeader.CurrentHeader!.TitleKey));
        Tap("okButton");
        game.Until(() => Notice != "");
        Assert.Equal((chosen, 5, 2, 3), (User.supportCharacterId, User.localId, User.schoolSuffix, User.usherPolicy));
        // The same suffix 2 is worded after the script of the name, English for "Hill" and
        // Japanese for "丘".
        Assert.Equal(("Hill Girls' School", "丘女学院"), (PlayerExtension.SchoolNameWith("Hill", 2), PlayerExtension.SchoolNameWith("丘", 2)));
    }

    [Fact]
    public void A_helper_who_has_left_keeps_nothing_else_from_being_saved()
    {
        // Changed in the client's User only, to an id that stands for a girl no longer there.
        User.supportCharacterId = 999;
        Enter(ClubRoomScene.ViewMode.ChangeStatus);
        Tap("okButton");
        game.Until(() => Notice != "");
        Assert.Equal(Text("UserStatusChangeDone"), Notice);
    }

    [Fact]
    public void Back_leads_through_the_views()
    {
        Enter(ClubRoomScene.ViewMode.Menu);
        Tap("changeStatusButton");
        Write("userName", "書きかけ");
        Tap("supporterButton");
        // Each title is the one expected after a press of Escape: from the choice of a helper to
        // the form, to the status, to the menu.
        foreach (string title in new[] { "UserStatusChangeHeader", "ClubRoomUserStatusTitle", "ClubRoomTitle" })
        {
            game.Host.Key(Key.Escape);
            game.Step(20);
            Assert.Equal(title, CommonHeader.CurrentHeader!.TitleKey);
            Assert.False(CommonHeader.CurrentHeader!.SortButton.Object.ActiveInTree);
            // The unfinished name outlasts the visit to the helpers. Leaving the form drops it, so
            // the form opened again below shows the saved name.
            if (title == "UserStatusChangeHeader") Assert.Equal("書きかけ", Read("userName"));
        }
        Tap("changeStatusButton");
        Assert.Equal(User.fullName, Read("userName"));
    }

    [Fact]
    public void The_last_match_stands_there_as_on_its_own_board()
    {
        PrefUtil.SetString("LastScore", GameJson.Write(new LastScore { Rival = "Hill", Own = [0, 0, 0, 1, 1, 0, 1, 0], Theirs = [0, 0, 0, 0, 0, 0, 0, 0, 2] }));
        Enter(ClubRoomScene.ViewMode.Menu);
        // Her side bats second and leads 3 to 2 after the rival's ninth, so her own ninth isn't
        // played and shows X.
        Assert.Equal("0 0 0 1 1 0 1 0 X", game.Host.Find("second").Get<ScoreLine>()!.Innings);
    }

    [Fact]
    public void A_damaged_last_match_keeps_nobody_out_of_the_club_room()
    {
        // The text breaks off in the middle of a string, so it can't be read as JSON. The room
        // must open all the same and its buttons must work.
        PrefUtil.SetString("LastScore", "{\"Rival\":\"Hi");
        Enter(ClubRoomScene.ViewMode.Menu);
        Tap("profileButton");
        Assert.True(game.Host.Find("epithetConfigButton").Active);
    }

    [Fact]
    public void Titles_are_earned_and_worn()
    {
        const int FirstWin = 4, Shutout = 6;
        // One win earns title 4, while 29 matches and 9 awakenings add none, so the list holds
        // just 1 and 4.
        game.Become("missions", new { begun = true, totals = new { MatchWin = 1, MatchPlay = 29, Awakening = 9 } });
        Enter(ClubRoomScene.ViewMode.ShowStatus);
        Tap("epithetConfigButton");
        game.Until(game.Shows<EpithetConfigDialog>);
        game.Step(20);
        var titles = DialogManager.FrontDialog!.Object.AllInChildren<EpithetListItem>();
        Assert.Equal([1, FirstWin], titles.Select(title => title.Model!.id));
        Tap(titles[1]);
        Tap("submitButton");
        game.Until(() => User.epithetId == FirstWin);
        game.Step(20);
        Assert.Equal(FirstWin, game.Host.Find("epithet").Get<EpithetDisplay>()!.Model!.id);

        // Title 0 stands for wearing none.
        game.Send(new UserUpdateTask(new(0)));
        Assert.Equal(0, User.epithetId);
        // Shutout hasn't been earned, so the server refuses it and Send throws.
        Assert.ThrowsAny<Exception>(() => game.Send(new UserUpdateTask(new(Shutout))));
    }
}
