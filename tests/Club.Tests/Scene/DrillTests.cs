/*
 * Plays through the practice fields as a player would, by tapping named buttons and pressing
 * Escape, and checks both the screen and the drill data of the player. Tests usually begin with
 * Enter, which raises the rank if needed, opens the scene and gets the tutorial out of the way.
 * Time is moved on with game.Pass, so a practice of hours ends at once. Some tests change the
 * client's data directly to reach a rare situation, and do so before the panel that shows it is
 * opened.
 */
namespace Quorvin.Scene;

/// The practice fields, from the first visit on.
public sealed class DrillTests : GameFixture
{
    static readonly TimeSpan FirstDrill = TimeSpan.FromMinutes(10), WholeDrill = TimeSpan.FromHours(12);

    /// <summary>
    /// Looks up the current scene on each use, because tests leave and enter it again. The cast
    /// throws while another scene is open.
    /// </summary>
    DrillScene Fields => (DrillScene)SceneManager.I.CurrentScene!;

    static Model.Drill Drill(int field) => Player.Drill.Get(field)!.drill!;

    void Enter()
    {
        if (Player.User.User!.youthRank < 5) game.Become("user", new { youthRank = 5 });
        SceneUtility.ChangeSceneByPath("drill");
        Await<DrillScene>();
        // Only a first visit goes on from here: the tutorial ends in the view of all fields, and
        // Escape closes that again, so both ways end on the plain grounds.
        if (!Player.Drill.NeedTutorial) return;
        FollowTheFinger();
        Escape();
    }

    /// <summary>
    /// The condition also acts: each time Until asks, it taps the button the finger points at, if
    /// there is one, and then looks whether the view of all fields has appeared.
    /// </summary>
    void FollowTheFinger() => game.Until(() =>
    {
        if (DialogManager.FrontDialog is Dialog.TutorialGuideFingerDialog { HighlightObject: { } button }) game.Host.World.Pointer.Tap(button);
        return Sees("inBulkView");
    });

    void TapField(int field)
    {
        // Each field's preview has a button called viewButton, and Tap goes by name, so this one
        // gets a name of its own. On a second call the old name is no longer found, and the
        // conditional assignment does nothing.
        Fields.PreviewOf(field).Object.Find("viewButton")?.Name = $"view{field}";
        Tap($"view{field}");
    }

    /// <summary>
    /// The game proposes members when a field opens, so they are cleared for tests that choose
    /// their own.
    /// </summary>
    void OpenEmpty(int field)
    {
        TapField(field);
        game.Host.Seconds(0.5f);
        Tap("clearButton");
    }

    void Escape()
    {
        game.Host.Key(Engine.Key.Escape);
        // Gives the panel time to close before the next look or key.
        game.Host.Seconds(1);
    }

    static bool IsPitcher(ulong id) => Player.Character.GetCharacterById(id)!.IsPitcher();

    /// <summary>
    /// Finding a missing object throws, and that is turned into false here. Any other exception
    /// from the search would count as not seen, too.
    /// </summary>
    bool Sees(string name) => Record.Exception(() => game.Host.Find(name)) == null;

    [Fact]
    public void The_grounds_tell_as_long_as_practice_brings_more()
    {
        Enter();
        // A coefficient of 150 stands for 150 - 100 = 50% more. The campaign ends in 60 seconds,
        // so the two minutes below go past its end without a new visit.
        Player.Drill.Data!.drillCampaign = new() { bonusCoefficient = 150, endAt = (ulong)TimeManager.ClientTimeStamp + 60 };
        game.Until(() => Sees("campaign"));
        Assert.Contains("50%", game.Host.Find("campaign").InChildren<Text>()!.Value);
        game.Pass(TimeSpan.FromMinutes(2));
        game.Until(() => !Sees("campaign"));
    }

    [Fact]
    public void A_drink_counts_in_what_a_practice_promises()
    {
        Enter();
        string before = PromiseOn(1);
        Assert.NotEmpty(before);
        // Set between two openings of the panel. PromiseOn closes it after reading, so the second
        // text is worked out anew.
        Player.Drill.Get(1)!.remainBoostCount = 1;
        Assert.NotEqual(before, PromiseOn(1));

        string PromiseOn(int field)
        {
            TapField(field);
            game.Until(() => Sees("promise"));
            string words = game.Host.Find("promise").Get<Text>()!.Value;
            Escape();
            return words;
        }
    }

    [Fact]
    public void Girls_practice_while_the_game_is_closed_and_again_when_they_are_told_to()
    {
        Enter();
        TapField(1);
        Tap("pairDrillCheck");      // the game has chosen all girls, and two of them as a pair
        Assert.StartsWith("1", game.Host.Find("pairCount").Get<Text>()!.Value);
        Tap("drillStartButton");
        game.Until(() => Drill(1).Started);
        // Copied into a list of its own, to compare with what the server returns after the
        // restart.
        List<ulong> members = [.. Drill(1).userCharacterIds];
        Assert.Equal(2, Drill(1).BuddyProfileIds.Count);        // the marked girl has a partner
        Assert.All(members, id => Assert.True(Player.Character.GetCharacterById(id)!.favorite));

        game.Restart();
        game.Until(() => game.Shows<TitleScene>());
        // The practice takes ten minutes, and one more makes sure it is over. They pass on the
        // title screen, before the login, so nothing in the practice scene can have moved it on.
        game.Pass(FirstDrill + TimeSpan.FromMinutes(1));
        game.Send(new LoginTask(), new UserTask());
        MyPageScene.ChangeScene();
        Await<MyPageScene>();
        Enter();
        Assert.Equal(members, Drill(1).userCharacterIds);
        // Read before the results are opened, because the experience has to grow through
        // collecting them.
        int before = Player.Character.GetCharacterById(members[0])!.exp;
        TapField(1);
        Tap("okButton");
        game.Until(() => Sees("repeatButton"));
        Assert.True(Player.Character.GetCharacterById(members[0])!.exp > before);
        Escape();
        Assert.True(Sees("repeatButton"));      // only its buttons continue
        Tap("repeatButton");
        game.Host.Seconds(1);
        Tap("drillStartButton");
        game.Until(() => Drill(1).Started);
        // Here the order of the members doesn't matter, unlike after the restart, where the
        // untouched practice had to come back exactly as it was.
        Assert.Equal(members.Order(), Drill(1).userCharacterIds.Order());
    }

    [Fact]
    public void All_fields_begin_and_end_at_once()
    {
        Enter();
        Tap("bulkButton");
        game.Until(() => Player.Drill.Data!.drillFields.TrueForAll(field => field.drill!.Started));
        List<ulong> girls = [.. Player.Drill.Data!.drillFields.SelectMany(field => field.drill!.userCharacterIds)];
        // No girl may practice on two fields at once: a double would make the distinct count
        // smaller.
        Assert.Equal(girls.Distinct().Count(), girls.Count);
        int pitchers = girls.Count(IsPitcher), pitching = Drill(2).userCharacterIds.Count(IsPitcher);
        // Field 2 takes as many pitchers as there are or as it has members, whichever is less.
        // With 3 pitchers among all girls and 5 members here, all 3 must be here; with 8 pitchers,
        // all 5 members must be pitchers.
        Assert.Equal(Math.Min(pitchers, Drill(2).userCharacterIds.Count), pitching);        // pitchers are the first to get the bullpen
        game.Pass(WholeDrill + FirstDrill);
        SceneUtility.ChangeSceneByPath("mypage");
        Await<MyPageScene>();
        Assert.True(game.Host.Find("drillButton")!.Find("badge")!.Active);
        Enter();
        Assert.Equal(Localize.I.Get("DrillCollectAll"), game.Host.Find("bulkButton").Find<Text>("label").Value);
        // Each preview shows one small figure for each member, even though the practices are over.
        Assert.All(Player.Drill.Data!.drillFields, field =>
            Assert.Equal(field.drill!.userCharacterIds.Count, Fields.PreviewOf(field.drillFieldId).Object.AllInChildren<Characters.SmallFigure>().Count));
        // Field 1 is collected and started again by itself, so that the button for all fields
        // meets one running practice among finished ones.
        TapField(1);
        game.Until(() => Sees("repeatButton"));
        Tap("repeatButton");
        game.Host.Seconds(1);
        Tap("drillStartButton");
        game.Until(() => Drill(1).Started);
        Assert.Equal(Localize.I.Get("DrillCollectAll"), game.Host.Find("bulkButton").Find<Text>("label").Value);
        Tap("bulkButton");      // the results of the others appear by themselves, and new practices continue
        // Field 1 must still be running while each other field has been emptied. The comparison
        // checks both in one go.
        game.Until(() => Player.Drill.Data!.drillFields.TrueForAll(field => field.drill!.Started == (field.drillFieldId == 1)));
        Tap("closeButton");     // the same members start again
        game.Until(() => Player.Drill.Data!.drillFields.TrueForAll(field => field.drill!.Started));
        Assert.Equal(girls.Order(), Player.Drill.Data!.drillFields.SelectMany(field => field.drill!.userCharacterIds).Order());
    }

    [Fact]
    public void Whoever_needs_it_more_can_be_chosen_before_they_go_on()
    {
        Enter();
        Tap("bulkButton");
        game.Until(() => Player.Drill.Data!.drillFields.TrueForAll(field => field.drill!.Started));
        game.Pass(WholeDrill + FirstDrill);
        SceneUtility.ChangeSceneByPath("mypage");
        Await<MyPageScene>();
        Enter();
        // Looks for a card that is SSR from the start, of a girl the player doesn't have yet and
        // who belongs to the regular members, so that she is a strong candidate for a field.
        var girl = Master.Character.First(card => card.Rarity == Model.RarityEnum.SSR && card.BaseRarity == Model.RarityEnum.SSR
            && !Player.Character.HasGirl(card.characterProfileId)
            && Master.CharacterProfile.Get(card.characterProfileId)?.constancy == true).CreateCharacter(1);
        // The highest possible id keeps her apart from the cards the server has given out. She
        // exists in the client's list alone.
        girl.id = ulong.MaxValue;
        Player.Character.Characters.Add(girl);
        Tap("bulkButton");
        game.Until(() => Sees("chooseButton"));
        Tap("chooseButton");
        game.Until(() => Sees("inBulkView"));
        Assert.Contains(game.Host.Find("inBulkView").AllInChildren<Drill.DrillInBulkItem>(), field => field.Characters.Exists(member => member.Id == girl.id));
        // Choosing only opens the proposal: the old practices are collected, and no new one has
        // begun.
        Assert.All(Player.Drill.Data!.drillFields, field => Assert.False(field.drill!.Started));
    }

    [Fact]
    public void A_new_player_is_led_to_all_fields_once()
    {
        game.Become("user", new { youthRank = 5 });
        SceneUtility.ChangeSceneByPath("drill");
        // Enter isn't used here, because it would also close the view with Escape. The player
        // leaves straight from it, and the second visit must still come without a finger.
        FollowTheFinger();
        SceneUtility.ChangeSceneByPath("mypage");
        Await<MyPageScene>();
        SceneUtility.ChangeSceneByPath("drill");
        Await<DrillScene>();
        Assert.Null(DialogManager.FrontDialog);
    }

    [Fact]
    public void Each_escape_closes_one_panel()
    {
        Enter();
        OpenEmpty(2);
        Tap("profileSelectButton");
        // The items in the list share one name, so the first one is renamed to make it tappable.
        Fields.ProfileSelector.Object.InChildren<Drill.DrillMemberProfileItem>()!.Object.Name = "somebody";
        Tap("somebody");
        Assert.True(Sees("cardSelector"));
        // The panels are listed from the top one down, the order in which Escape has to close
        // them. After the third, one more Escape leaves the grounds.
        foreach (string panel in (string[])["cardSelector", "profileSelector", "fieldView"])
        {
            Assert.True(Sees(panel));
            Escape();
            Assert.False(Sees(panel));
        }
        Assert.True(game.Shows<DrillScene>());
        Escape();
        Await<MyPageScene>();
    }

    [Fact]
    public void Cards_that_know_the_rare_skill_of_a_drill_are_left_out_until_the_player_wants_them()
    {
        Enter();
        var girl = Player.Drill.WaitingCharacters(isConstancy: true)[0];
        // The drill has to be set before its master is read in the next statement, which gives the
        // girl the very skill this drill teaches.
        Drill(1).drillId = 6;
        (girl.skills ??= []).Add(new() { skillId =
            Drill(1).DrillMaster!.DrillEffects.First(effect => effect.Type == Model.Master.DrillEffectType.OriginalSkill).value1, active = true });
        OpenEmpty(1);
        Tap("cardSelectButton");
        Assert.True(Sees("originalSkill"));
        Assert.False(IsOffered());
        Tap("originalSkillFilterButton");
        Assert.False(Sees("originalSkill"));
        Assert.True(IsOffered());

        // The card may remain in the list as a hidden object, so it counts as offered only while
        // it is active in the tree.
        bool IsOffered() => Fields.CardSelector.Object.AllInChildren<CharacterListItem>().Any(card => card.Object.ActiveInTree && card.Model == girl);
    }

    [Fact]
    public void Visitors_alone_can_practice()
    {
        Enter();
        var visitor = Master.Character.Get(1610011)!.CreateCharacter(1);
        // With all other cards gone, the first page of members has nobody to offer, and the way
        // leads over nextButton to the list for visitors.
        Player.Character.Characters.Clear();
        Player.Character.Characters.Add(visitor);
        Player.Drill.Get(1)!.level = 3;
        OpenEmpty(1);
        Assert.True(Sees("nextButton"));
        Tap("nextButton");
        Fields.FieldView.Object.Find("notConstancyItemList")!.InChildren<Drill.DrillMemberItem>()!.Object.Find("cardSelectButton")!.Name = "visitorCards";
        Tap("visitorCards");
        Fields.CardSelector.Object.InChildren<CharacterListItem>()!.Object.Name = "visitor";
        Tap("visitor");
        Assert.False(Sees("nextButton"));
        Assert.True(Sees("drillStartButton"));
    }

    [Fact]
    public void A_field_is_improved_and_gets_something_to_drink()
    {
        // Budget and points are exactly what the first improvement costs, so both must be zero
        // afterwards and a second one can't be offered.
        game.Become("user", new { youthRank = 5, clubBudget = 20000, skillPoints = new { small = 100, medium = 0, large = 0 } });
        game.Become("items", new { items = new[] { new { itemType = "Medal", itemId = 4, amount = 3 } } });
        game.Send(new ItemsTask());
        Enter();
        Assert.True(Sees("canImprove"));
        Tap("levelUpFieldButton");
        Tap("choice1");
        Tap("upgradeButton");
        Escape();       // too early: they are still celebrating
        // Waits for the new level in the data and then for the celebration to end, since an Escape
        // before that has no effect.
        game.Until(() => Player.Drill.Get(1)!.level == 2);
        game.Host.Seconds(3);
        Assert.Equal((0UL, 0), (Player.User.User!.clubBudget, Player.User.User.skillPoints!.small));
        Assert.Equal("0", Fields.Header.StarCoin.Object.Find("coin")!.Find("amount")!.Get<Text>()!.Value);
        Assert.False(Sees("canImprove"));       // there is no money left
        Escape();
        Escape();

        TapField(1);
        game.Host.Seconds(0.5f);
        Tap("boostFieldButton");        // the open panel closes
        Tap("choice1");
        Tap("useButton");       // one drink is already selected
        game.Until(() => Player.Drill.Get(1)!.IsBoosted());
    }
}
