/*
 * Exercises the home screen as a player meets it, from login stamps and talking girls to badges,
 * event plates, tutorial hints, news and banners. Many tests change a named part of the state with
 * Become or the clock with Pass, come home again, and then tap or wait until a scene or dialog
 * appears. Others write straight into the Player data or switch objects on and off. The pauses
 * with Host.Seconds let the world run on between two steps.
 */
using Quorvin.Model;
using Quorvin.Scene;
using Quorvin.Scene.MyPage;
using Quorvin.WanderingSpace;

namespace Quorvin.Home;

public sealed class HomeTests : GameFixture
{
    static User You => Player.User.User!;

    /// <summary>
    /// Accepts either scene, because the first visit of a day leads to the stamps. The step lets
    /// the change begin; without it a home that is already showing could end the wait at once.
    /// </summary>
    void ComeHome()
    {
        MyPageScene.ChangeScene();
        game.Step();
        game.Until(() => game.Shows<MyPageScene>() || game.Shows<LoginBonusScene>());
    }

    // There is no news on the first evening.
    void OpenNews()
    {
        game.Become("user", new { loginDaysCount = 2 });
        ComeHome();
        game.Host.Seconds(1);
        game.Tap("announcementButton");
    }

    [Fact]
    public void A_stamp_comes_once_a_game_day()
    {
        Assert.Equal((1, 360), (You.loginDaysCount, You.freeStar));
        ComeHome();
        Assert.True(game.Shows<MyPageScene>());

        game.Pass(TimeSpan.FromDays(1));
        ComeHome();
        Assert.True(game.Shows<LoginBonusScene>());
        game.TakeBonus();
        game.Until(() => You.loginDaysCount == 2);

        // A clock set back by five days does not begin a new day: no stamps appear and the count
        // stays at 2.
        game.Pass(TimeSpan.FromDays(-5));
        ComeHome();
        Assert.True(game.Shows<MyPageScene>());
        Assert.Equal(2, You.loginDaysCount);
    }

    [Fact]
    public void A_home_left_open_overnight_begins_the_new_day()
    {
        game.Host.Seconds(3);
        game.Pass(TimeSpan.FromDays(1));
        game.Until(() => game.Shows<LoginBonusScene>());
    }

    [Fact]
    public void Who_is_too_tired_for_matches_is_told_to_train()
    {
        // With both at 0 there is nothing left to start a match with, so the aim button has to
        // lead to training.
        game.Become("user", new { act = 0, pieceOfWisdom = 0 });
        Player.Gacha.Set(new());        // the first ten girls have joined
        ComeHome();
        game.Until(() => game.Host.Shows("aim"));
        game.Host.Seconds(1);
        game.Tap("aim");
        game.Until(() => game.Shows<CharacterTrainingScene>());
    }

    [Fact]
    public void The_announcer_waits_until_home_is_in_front()
    {
        game.Become("user", new { youthRank = 30, loginDaysCount = 2 });
        ComeHome();
        // Opens the gifts on top of home, which stays loaded below. The four seconds give the
        // announcer time to appear too early, and going back must then bring it.
        GiftScene.ChangeScene(option: SceneOption.Additive);
        game.Until(() => game.Shows<GiftScene>());
        game.Host.Seconds(4);
        Assert.False(game.Shows<TutorialCommentaryDialog>());

        SceneManager.I.ChangePrevious();
        game.Until(() => game.Shows<TutorialCommentaryDialog>());
    }

    [Fact]
    public void The_school_opens_only_for_a_hand_that_has_moved_since_it_wanted_home()
    {
        ComeHome();
        game.Until(() => game.Host.Find("teamEvaluationButton").InParents<Group>()!.Alpha == 1);
        game.Host.Seconds(3);
        // The controls have faded in and three more seconds have passed, so only the missing
        // movement of the pointer keeps this tap from working. After a move and two steps the same
        // tap opens the door.
        Assert.ThrowsAny<Exception>(() => game.Tap("schoolButton"));
        game.Host.World.Input.Move(new(640, 360));
        game.Host.Step(2);
        game.Tap("schoolButton");
        game.Until(() => game.Shows<ClubRoomScene>());
    }

    [Fact]
    public void Somebody_talks_or_walks_within_ten_seconds()
    {
        var girls = game.Host.World.Scenes.Find<HomeRoom>()!.Object.AllInChildren<WanderingSdCharacter>();
        // Copied into an array, so that these are the places at the start and not those of the
        // moment of comparison.
        float[] places = [.. girls.Select(girl => girl.Way.From)];
        bool lives = false;
        for (int second = 0; second < 10 && !lives; second++)
        {
            game.Host.Seconds(1);
            // Walking shows as a change in anybody's Way.From, compared girl by girl in the same
            // order. Either sign of life ends the loop early.
            lives = girls.Exists(girl => girl.Talks) || !girls.Select(girl => girl.Way.From).SequenceEqual(places);
        }
        Assert.True(lives);
    }

    /// The celebration lasts two days, with many visits to the home screen.
    [Fact]
    public void Nobody_repeats_what_she_has_said_of_a_victory()
    {
        var room = game.Host.World.Scenes.Find<HomeRoom>()!;
        // The end lies an hour ahead, so the celebration cannot run out during the two visits of
        // 60 seconds.
        Player.Mypage.Data!.mypage!.triumph = new() { kind = Triumph.Kind.Cup, number = 4, endAt = TimeManager.ClientTimeStamp + 3600 };
        // White space is removed here and from the bubble below, since a line may be broken
        // differently on the screen than in its source.
        var cheers = Player.Character.Characters.Select(card => InOneLine(AudioManager.I.ProfileLine(card.CharacterProfileId, "voice_052")?.Text)).ToHashSet();
        List<string> heard = [];
        for (int visit = 0; visit < 2; visit++)
        {
            room.Show();
            string last = "";
            for (int second = 0; second < 60; second++)
            {
                game.Host.Seconds(1);
                var talker = room.Object.AllInChildren<WanderingSdCharacter>().Find(girl => girl.Talks);
                string words = InOneLine(talker?.Object.InChildren<SpeechBubble>()!.Object.InChildren<Text>()!.Value);
                // The bubble is sampled once a second, so one line is seen many times. Only a
                // change is noted: A, A, silence, A becomes A, "", A, and the second A then counts
                // as a repeat.
                if (words != last) heard.Add(words);
                last = words;
            }
        }
        // Other talk may come again, so only the lines about the victory are held to the rule.
        heard.RemoveAll(words => !cheers.Contains(words));
        Assert.NotEmpty(heard);
        Assert.Distinct(heard);

        static string InOneLine(string? words) => string.Concat((words ?? "").Where(letter => !char.IsWhiteSpace(letter)));
    }

    [Fact]
    public void The_club_talks_of_who_has_joined_and_nobody_repeats_herself()
    {
        var time = TownMap.CharacterAllocator.TimeAtHome;
        int spot = Quorvin.Scene.SpotEachTimePeriodLibrary.SpotAt(time);
        var newcomer = Player.Character.Characters[0];
        // Removes the other cards of the same person, so that the newcomer is the only one with
        // her profile.
        Player.Character.Characters.RemoveAll(card => card != newcomer && card.CharacterProfileId == newcomer.CharacterProfileId);
        ClubNews.Joined([newcomer]);
        List<string> heard = [];
        for (int visit = 0; visit < 3; visit++)
        {
            // The loop may end before three visits when nobody is eager any more. NotEmpty below
            // makes sure that it did not end before the first piece of news.
            string words = HomeCompany.Gather(spot, time).Find(girl => girl.IsEager)?.MobSerif!.serifBeforeTap ?? "";
            if (words == "") break;
            Assert.Contains(newcomer.ProfileMaster!.firstName, words);
            heard.Add(words);
            // Reports the words as heard, so the next Gather has to find others or none.
            HomeCompany.Hear(words);
        }
        Assert.NotEmpty(heard);
        Assert.Distinct(heard);

        // Adds one card for each playable profile, so that nobody is missing from the school. Then
        // a line that one girl has said must not come from any other girl in the next gathering.
        Player.Character.Characters.AddRange(Master.CharacterProfile.PlayableCharacterProfiles
            .Select(girl => Master.Character.First(card => card.characterProfileId == girl.id).CreateCharacter(1)));
        string said = HomeCompany.Gather(spot, time)[0].MobSerif!.serifBeforeTap;
        HomeCompany.Hear(said);
        Assert.DoesNotContain(said, HomeCompany.Gather(spot, time).Select(girl => girl.MobSerif!.serifBeforeTap));
    }

    [Theory]
    [InlineData(1, true, 0)]        // her first match has priority
    [InlineData(1, false, 1)]
    [InlineData(2, false, 4)]
    public void Few_marks_call_at_a_time_and_each_makes_room_for_the_next(int day, bool isNewcomer, int inSight)
    {
        var marks = new[] { ("campaignMissionButton", "badge"), ("presentButton", "badge"), ("scoutButton", "badge"), ("gameButton", "badge"),
            ("menuTab", "badge") }
            .Select(mark => game.Host.Find(mark.Item1).Find(mark.Item2)!).ToList();
        var home = Player.Mypage.Data!.mypage!;
        (You.loginDaysCount, home.icon.displayFreeGachaIcon, home.icon.freeWishes, home.isNewcomer) = (day, false, 0, isNewcomer);
        game.Host.Seconds(1);       // until the suggestion has been found
        // Switches off two more marks, so that the five badges compete among themselves.
        game.Host.Find("teamEvaluationButton").Find("balloon")!.Active = game.Host.Find("shopTags").Find("free")!.Active = false;
        var all = game.Host.World.Scenes.Find<HomeMarks>()!;
        all.Told = [];
        game.Step(2);
        Show(marks.Count);
        Show(marks.Count - 1);
        all.Told = [marks[1]];      // the suggestion above the doors counts as a mark
        // The first mark is still off after the last Show. The second one is told by the
        // suggestion and uses up a place without being drawn: with room for 4, the third, fourth
        // and fifth remain. With room for 1 or 0, Take gets 0 or -1 and nothing is expected.
        Assert.Equal(marks.Skip(2).Take(inSight - 1), marks.Where(mark => mark.ActiveInTree && mark.Rect.Scale != default));

        // Switches on the last marks of the list: 5 means all of them, 4 leaves out the first.
        // With room for 4, the first four show at the beginning, and then the fifth moves up into
        // the free place. A mark that has to wait stays active but has a scale of zero.
        void Show(int count)
        {
            foreach (var (i, mark) in marks.Index()) mark.Active = i >= marks.Count - count;
            game.Step(2);
            Assert.Equal(marks.Where(mark => mark.ActiveInTree).Take(inSight), marks.Where(mark => mark.ActiveInTree && mark.Rect.Scale != default));
        }
    }

    [Fact]
    public void At_home_the_day_goes_on()
    {
        var room = game.Host.World.Scenes.Find<HomeRoom>()!.Object;
        for (int i = 0; i < 2; i++)
        {
            var before = room.InChildren<CharacterWanderingSpace>();
            game.Pass(TimeSpan.FromHours(12));
            game.Host.Seconds(0.3f);
            // NotSame compares references, so the room must have built another space after each
            // jump of half a day. Two jumps cover both directions, from one half of the day to the
            // other and back.
            Assert.NotSame(before, room.InChildren<CharacterWanderingSpace>());
        }
    }

    [Fact]
    public void A_press_meant_for_somebody_who_has_just_left_is_answered_by_nobody()
    {
        const string Girl = "sdCharacterPrefab";
        game.Tap(Girl);
        game.Pass(TimeSpan.FromHours(12));
        game.Host.Seconds(0.3f);
        // For a moment after the change no girl can be pressed, which Tap reports by throwing. A
        // second later those who have come in answer again.
        Assert.Throws<InvalidOperationException>(() => game.Tap(Girl));
        game.Host.Seconds(1);
        game.Tap(Girl);
    }

    [Fact]
    public void Three_events_are_in_sight_and_the_others_a_tap_away()
    {
        game.Host.Seconds(1);
        var plates = new[] { "adventure", "rankingButton", "competitionButton", "collecting", "growthMissionButton" }
            .Select(game.Host.World.Scenes.Find<MyPageScene>()!.Object.Find).ToList();
        // All five want a place, but only three get one.
        plates.ForEach(plate => plate!.Active = true);
        int InSight() => plates.Count(plate => plate!.ActiveInTree);
        game.Step(2);
        Assert.Equal(3, InSight());
        plates[^1]!.Find("badge")!.Active = true;       // there are always missions
        game.Step(2);
        // The last plate has to wait in spite of its badge, so a badge there earns no place.
        Assert.False(plates[^1]!.ActiveInTree);
        // Two plates are waiting and the last is one of them, so Find, which goes from the front,
        // returns the other. Its badge does lift it into view, and the number stays at 3.
        var waiting = plates.Find(plate => !plate!.ActiveInTree)!;
        waiting.Find("badge")!.Active = true;       // things that can be collected come first
        game.Step(2);
        Assert.Equal((3, true), (InSight(), waiting.ActiveInTree));
        game.Tap("more");
        Assert.Equal(5, InSight());
        // Five less two leaves three, which fit without a menu, so the one that was opened by the
        // tap has to close by itself.
        plates[0]!.Active = plates[1]!.Active = false;
        game.Step(2);
        Assert.Equal((3, false), (InSight(), game.Host.World.Scenes.Find<CommandMenu>() != null));
    }

    [Fact]
    public void The_first_evening_is_for_playing_and_the_second_day_tells_of_the_missions_once()
    {
        const int LessonStage = 1001101101;
        // Without this key the guide counts as not yet shown. It still has to keep quiet on the
        // first day and on the visit with the stamps, then appear on the next visit and stay away
        // after Enter has closed it.
        Preferences.DeleteKey("Tutorial.OrivelleStory.GuideShown");
        game.Become("stair", new { stages = new Dictionary<int, object> { [LessonStage] = new { starts = 2 } } });
        ComeHome();
        game.Host.Seconds(3);
        Assert.Null(DialogManager.FrontDialog);
        game.Pass(TimeSpan.FromDays(1));
        ComeHome();
        game.TakeBonus();
        game.Host.Seconds(3);
        Assert.Null(DialogManager.FrontDialog);
        ComeHome();
        game.Until(() => game.Shows<TutorialCommentaryDialog>());
        game.Host.Seconds(1);
        game.Host.Key(Key.Enter);
        game.Until(() => !game.Shows<TutorialCommentaryDialog>());
        ComeHome();
        game.Host.Seconds(3);
        Assert.False(game.Shows<TutorialCommentaryDialog>());
    }

    [Fact]
    public void The_finger_of_the_first_evening_points_at_the_only_next_step()
    {
        TutorialData.ClearTutorialFlags();
        game.Become("stair", new { stages = new Dictionary<int, object> { [1001101101] = new { starts = 1, seen = true } } });     // a defeat
        ComeHome();
        game.Until(() => game.Shows<TutorialGuideFingerDialog>());
        var home = game.Host.World.Scenes.Find<MyPageScene>()!;
        // Even after Unmask and three more seconds the aim button must stay out of sight, so that
        // it does not compete with the finger.
        home.Unmask();
        game.Host.Seconds(3);
        Assert.False(home.Object.Find("aim")!.ActiveInTree);
    }

    /// However much there is to show by then.
    [Theory]
    [InlineData(2, 1)]
    [InlineData(8, 6)]
    [InlineData(25, 1)]
    public void Two_taps_on_stamps_lead_home_in_the_morning(int day, int daysAway)
    {
        // The count begins one short of the day, so this morning's stamp makes it full: 7 becomes
        // 8.
        game.Become("user", new { loginDaysCount = day - 1, youthRank = 30 });
        game.Pass(TimeSpan.FromDays(daysAway));
        ComeHome();
        game.Host.Seconds(3);
        for (int taps = 0; game.Shows<LoginBonusScene>(); taps++)
        {
            // Checked before the tap, so a third one is never made: if the stamps are still open
            // after two taps, the test fails here instead of going on.
            Assert.True(taps < 2);
            game.Tap("touchArea");
            game.Host.Seconds(1);
        }
        game.Host.Seconds(1);
        Assert.True(game.Shows<MyPageScene>() && game.Host.Find("header").Get<Group>()!.Alpha == 1);
    }

    [Fact]
    public void The_news_lead_to_their_pages_and_back()
    {
        OpenNews();
        game.Until(() => game.Shows<AnnouncementScene>() && game.Host.World.Scenes.Find<AnnouncementListContent>() != null);
        // Kept for the comparison at the end: the way back must lead to this same home and not to
        // a new one.
        var home = game.Host.World.Scenes.Find<MyPageScene>();
        game.Host.Seconds(0.6f);
        game.Tap("row");
        game.Host.Seconds(0.6f);
        game.Tap("button");
        game.Until(() => game.Shows<OtherScene>());
        game.Host.Seconds(0.6f);
        game.Tap("backButton");
        game.Until(() => game.Shows<AnnouncementScene>());
        // Each tap goes back by one level, from the article to the list and from the list home.
        for (int i = 0; i < 2; i++)
        {
            game.Host.Seconds(0.6f);
            game.Tap("backButton");
        }
        game.Until(() => game.Shows<MyPageScene>());
        Assert.Same(home, SceneManager.I.CurrentScene);
        // Opening the menu shows that the home to which the player has returned takes input again.
        game.Host.Seconds(1);
        game.Tap("menuTab");
        game.Until(() => game.Shows<GlobalMenuDialog>());
    }

    [Fact]
    public void Whoever_follows_the_news_to_a_game_reads_on_afterwards()
    {
        OpenNews();
        game.Until(() => game.Shows<AnnouncementScene>() && game.Host.World.Scenes.Find<AnnouncementListContent>() != null);
        game.Host.Seconds(0.6f);
        game.Tap("row");
        game.Host.Seconds(0.6f);
        // Leaves the open article by a path, as a link would, and returns with the back key of the
        // match scene.
        SceneUtility.ChangeSceneByPath("match/1001101");
        game.Until(() => game.Shows<OrivelleStairTopScene>());
        game.Host.Seconds(1);
        SceneManager.I.CurrentScene!.SceneBackKeyDelegate();
        // Finding the detail is not enough, since it may exist while hidden. It has to be active
        // in the tree, so the reader is back in the article and not merely in the list.
        game.Until(() => game.Shows<AnnouncementScene>() && game.Host.World.Scenes.Find<AnnouncementDetail>() is { Object.ActiveInTree: true });
        for (int i = 0; i < 2; i++)
        {
            game.Host.Seconds(0.6f);
            game.Tap("backButton");
        }
        game.Until(() => game.Shows<MyPageScene>());
    }

    [Fact]
    public void Escape_brings_the_controls_back_to_the_view()
    {
        float Shown() => game.Host.Find("controls").Get<Group>()!.Alpha;
        game.Host.Seconds(1);
        game.Tap("switchButton");
        game.Host.Seconds(0.8f);
        game.Tap("fullScreenButton");
        game.Until(() => Shown() == 0);
        game.Host.Seconds(1);
        game.Host.Key(Key.Escape);
        game.Until(() => Shown() == 1);
        // Escape may only end the full view here. It must not ask a question with a dialog at the
        // same press.
        Assert.Null(game.Host.World.Scenes.Find<OkCancelDialog>());
    }

    [Fact]
    public void The_pages_turn_to_the_next_girl_and_back()
    {
        string Type() => game.Host.Find("characterType").Get<Text>()!.Value;
        game.Tap("switchButton");
        game.Host.Seconds(0.8f);
        string partner = Type();
        game.Tap("rightPage");
        game.Until(() => Type() != partner);
        game.Host.Seconds(0.6f);
        game.Tap("leftPage");
        game.Until(() => Type() == partner);

        // With an ID of 0 there is no card for the girl at home. Turning right and back must
        // therefore end on another type than before.
        Player.Mypage.Data!.mypage!.playerHomeCharacterId = 0;      // she has left the school
        game.Host.Seconds(0.6f);
        game.Tap("rightPage");
        game.Host.Seconds(0.6f);
        game.Tap("leftPage");
        game.Host.Seconds(0.6f);
        Assert.NotEqual(partner, Type());
    }

    [Fact]
    public void Badges_count_what_waits()
    {
        var home = game.Host.World.Scenes.Find<MyPageScene>()!.Object;
        var missions = home.Find("campaignMissionButton")!;
        string Badge() => missions.Find("badge") is { Active: true } badge ? badge.InChildren<Text>()!.Value : "";
        // Replaces all missions with a single campaign sheet, lets the button set itself up and
        // returns the text of its badge, or "" if the badge is missing or switched off.
        string With(params List<Mission> known)
        {
            Player.Mission.Set(
                new() { missionSheets = [new() { id = 1, category = (int)MissionSheet.Category.Campaign, endAt = int.MaxValue, missions = known }] });
            missions.Get<MyPageCampaignMissionButton>()!.Setup();
            return Badge();
        }
        // Takes two missions of different types.
        int[] ids = [.. Manager.Master.Mission.ObjectList.DistinctBy(row => row.type).Take(2).Select(row => row.id)];

        Assert.Equal("", With(new Mission { id = ids[0] }));
        // Only a cleared mission whose reward is still waiting counts: one of these two gives "1",
        // and after the reward has been received the badge is gone.
        Assert.Equal("1", With(new Mission { id = ids[0], cleared = true }, new Mission { id = ids[1] }));
        Assert.Equal("", With(new Mission { id = ids[0], cleared = true, rewardReceived = true }, new Mission { id = ids[1] }));

        var balloon = missions.Find("badge")!.Get<CountPopupBalloon>()!;
        // The text has a limit: 99 is written out, 100 becomes "99+".
        Assert.Equal(["99", "99+"], new[] { 99, 100 }.Select(count =>
        {
            balloon.Count = count;
            return balloon.Object.InChildren<Text>()!.Value;
        }));
    }

    [Fact]
    public void The_banners_turn_and_lead_on()
    {
        var banners = game.Host.Find("strip").Get<SwipePageViewController>()!;
        // Nobody touches the banners, so reaching page 1 shows that they turn by themselves. The
        // node pressed below has the same index as this page.
        game.Until(() => banners.NodesCount == 3 && banners.Page == 1);
        game.Host.Seconds(0.6f);
        banners.GetNode(1)!.Get<Button>()!.OnSubmit();
        game.Until(() => game.Shows<AnnouncementScene>());
    }
}
