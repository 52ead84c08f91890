/*
 * Checks how the game tells the player that a better team is possible, through a new line-up,
 * training or other ways, and whether the promise in the text comes true when it is pressed. The
 * usual start is LineUpByItself, which makes the current team the best one the automatic can find.
 * A test then adds a girl, sends a starter to the bench or changes the material, and looks at the
 * tag, the tips or the result of Prospect and StrongerLineUpTag. The order of these steps matters:
 * a girl who is added before the line-up is made may already play in it, one who is added
 * afterwards doesn't. Tag finds the label on whichever screen is open.
 */
using System.Text.RegularExpressions;
using Quorvin.Model;
using Quorvin.Scene.OrderFormation.Logic;

namespace Quorvin.Scene;

/// New members don't play until the line-up is changed, and the team's menu says so.
public sealed class StrongerLineUpTests : GameFixture
{
    // Talents need stones, and the first ten girls of a new club have joined.
    public StrongerLineUpTests()
    {
        // Skill points can make the menu point at a worry, and an affordable first ten comes
        // before all training. Either could take the place of the proposals that are tested here.
        Player.User.User!.skillPoints = new();
        Player.Gacha.Set(new());
    }

    [Fact]
    public void The_menu_says_how_much_stronger_the_team_could_be_as_long_as_that_is_so()
    {
        School.Own(1150023, 40);
        CharacterMenuScene.ChangeScene();
        game.Until(() => game.Shows<CharacterMenuScene>() && Tag != null);
        // Demands a plus and at least three digits or commas, so a gain of a few points wouldn't
        // pass.
        Assert.Matches(@"\+[\d,]{3,}", Tag!.Find("gain")!.Get<Text>()!.Value);

        LineUpByItself();
        CharacterMenuScene.ChangeScene();
        game.Until(() => game.Shows<CharacterMenuScene>());
        // That something doesn't appear can't be waited for. The search runs over several frames,
        // and a second gives a wrong tag time to show up.
        game.Host.Seconds(1);
        Assert.Null(Tag);
    }

    /// Neither of them alone would be worth mentioning.
    [Fact]
    public void Two_who_each_help_a_little_are_told_together()
    {
        School.Own(1130011, 1, id: 998);
        School.Own(1310011, 1, id: 999);
        // Both are still at level 1 here, so this is the best team before they improve.
        LineUpByItself();
        foreach (ulong id in new ulong[] { 998, 999 })
        {
            var girl = Player.Character.GetCharacterById(id)!;
            // Raises one girl level by level until her own gain reaches 0.55 % of the team's
            // strength, which is 110 for a team of 20,000, or until her highest level. If nobody
            // can be replaced, the gain counts as 0 and she goes on.
            while (!girl.IsMaxLevel() && (Substitution.For(girl)?.Gain ?? 0) < Player.Team.StrengthWith() * 0.0055)
            {
                // Raises the level first and then sets the experience that belongs to it, so that
                // both agree. Status and score have to follow in each round, because the condition
                // of the loop is about the stronger girl.
                girl.exp = girl.GetTotalExpLevelAt(++girl.level);
                girl.RefreshStatus();
                girl.Evaluation.ReCalculate();
            }
        }
        (LineUpProposal? Way, bool IsDone) found = default;
        // The search runs as a sequence and hands over its result at the end. Null is a valid
        // answer, so a flag of its own says that it has finished.
        game.Host.World.Sequences.Run(StrongerLineUpTag.Find(way => found = (way, true)));
        game.Until(() => found.IsDone);
        Assert.NotNull(found.Way);
    }

    /// <summary>
    /// A starter whom the proposal would drop becomes the girl on the home screen. In the first
    /// evening the next proposal has to keep her, later it may drop her again.
    /// </summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Whoever_was_just_promised_a_place_keeps_it(bool isPromised)
    {
        LineUpByItself();
        School.Own(1150023, 40, id: 999);
        var home = Player.Mypage.Data!.mypage!;
        home.isNewcomer = false;
        var first = Find();
        // Looks for somebody who starts now but wouldn't start in the proposal. With anybody else,
        // the test couldn't tell a kept promise from chance.
        var moved = Player.Team.GetTeamCharacters().First(cell => cell.IsStartingMember && !Stands(first, cell));
        (home.isNewcomer, home.playerHomeCharacterId) = (isPromised, moved.id);
        School.Own(1010011, 1, id: 998);      // makes it check again
        // If she was promised a place, no proposal at all is fine too. If not, there has to be
        // one, and she isn't a starter in it.
        Assert.Equal(isPromised, Find() is not { } way || Stands(way, moved));

        // Must not be called with null. The caller above has checked this before, and the first
        // search is expected to find something.
        static bool Stands(LineUpProposal? way, TeamCharacter girl) => way!.Cells.Exists(cell => cell.id == girl.id && cell.IsStartingMember);

        LineUpProposal? Find()
        {
            (LineUpProposal? Way, bool IsDone) found = default;
            game.Host.World.Sequences.Run(StrongerLineUpTag.Find(way => found = (way, true)));
            game.Until(() => found.IsDone);
            return found.Way;
        }
    }

    /// <summary>
    /// The same level 1 girl is a prospect with 200 dolls and none without them.
    /// </summary>
    [Theory]
    [InlineData(200, true)]
    [InlineData(0, false)]        // nothing to train her with
    public void Whoever_is_worth_raising_is_found(int dolls, bool isFound)
    {
        LineUpByItself();
        Player.MaterialCharacter.Set(new() { materials = [new() { characterId = 2000011, amount = dolls }] }, forceNotify: true);
        // She joins after the line-up was made, so she is a candidate and not a member of it.
        School.Own(1150011, 1, id: 999);
        Assert.Equal(isFound, Prospect.Find() != null);
    }

    /// While she is new, she may use the material that she has brought. Without any, she can still be compared with others.
    [Theory]
    [InlineData(10, @"^Train \+\d+$", "^3 darumas: strength")]
    [InlineData(0, @"^Goal: Lv \d+$", @"^\d+ darumas to beat ")]
    public void Whoever_is_new_tells_what_she_would_bring_and_take(int dolls, string onCard, string words)
    {
        const int Newcomer = 1130023, Rival = 1510023;      // at second base
        // The rival has to be there before the line-up is made and the newcomer must not, so that
        // one can play and the other is measured against her.
        School.Own(Rival, 20, id: 998);
        LineUpByItself();
        School.Own(Newcomer, 1, id: 999);
        // The material is the daruma that fits the newcomer, so she has to be in the club before
        // it can be looked up.
        Player.MaterialCharacter.Set(new()
        {
            materials = [new() { characterId = AutoTraining.DarumaFor(Player.Character.GetCharacterById(999)!).id, amount = dolls }],
        }, forceNotify: true);
        // Compare also lists girls who can't be trained at the moment. That is how there is
        // something to say with no darumas at all: a level as a goal and the number that is
        // needed.
        var promise = RaisingPromise.Of(Prospect.Compare().First(prospect => prospect.Girl.id == 999))!;
        // With ten darumas the card promises a gain and the words say that three are enough. With
        // none, they name what it would take to beat a rival.
        Assert.Matches(onCard, promise.Short);
        Assert.Matches(words, promise.Words);
    }

    /// <summary>
    /// Leaves a team at its best, 200 dolls and a girl at level 1 who isn't in it. Both tests below
    /// start from this and differ in the screen they open.
    /// </summary>
    void OwnSomebodyWorthRaising()
    {
        LineUpByItself();
        Player.Mypage.Data!.mypage!.isNewcomer = false;
        game.Become("materials", new { materials = new[] { new { id = 1, characterId = 2000011, amount = 200 } } });
        game.Send(new CharacterMaterialsTask());
        School.Own(1150023, 1, id: 999);
    }

    [Fact]
    public void The_list_of_players_marks_her()
    {
        OwnSomebodyWorthRaising();
        // The last part of the path is the id of the girl whom the list opens with.
        SceneUtility.ChangeSceneByPath("levelup/999");
        game.Until(() => game.Shows<CharacterListScene>() && game.Sees("promise") && game.Sees("readyBand"));
    }

    [Fact]
    public void The_line_up_leads_to_the_next_training()
    {
        OwnSomebodyWorthRaising();
        SceneUtility.ChangeSceneByPath("order");
        game.Until(() => game.Shows<OrderFormationScene>() && game.Sees("raiseButton"));
        Assert.Matches(@"^Train next: \w+", game.Host.Find("raiseButton").Find<Text>("label").Value);
        game.Tap("raiseButton");
        game.Until(() => game.Shows<CharacterTrainingScene>());
    }

    /// The automatic line-up includes the girl whom the home screen suggests.
    [Fact]
    public void Home_proposes_a_new_line_up_until_the_game_knows_none_that_is_better()
    {
        game.Become("stair", new { stages = new Dictionary<int, object> { [1001101101] = new { starts = 2 } } });
        game.Become("user", new { pieceOfWisdom = 0 });
        // Records the free draw as used today, so that it can't be what home suggests. The day is
        // taken from the game's own date, which ToGameDate works out.
        game.Become("scouting", new { free = new { day = DateOnly.FromDateTime(TimeManager.ToGameDate(TimeManager.Now)).DayNumber, count = 1 } });
        LineUpByItself();
        // Sends a starter away, so that there is exactly one obvious thing to propose: putting her
        // back in.
        ulong girl = SendToBench();
        Assert.Matches(@"put \w+ in: strength \+\d", Tip());
        game.Tap("aim");
        game.Until(() => game.Host.Shows("moreButton"));
        game.Tap("orderConfirmButton");
        // Waits for the team in Player and not for the screen, because the new line-up counts once
        // it has been taken over there.
        game.Until(() => Player.Team.GetTeamCharacters().Exists(cell => cell.id == girl && !cell.IsBenchMember));
        game.Until(() => game.Host.Shows("closeButton"));
        game.Tap("closeButton");
        game.Until(() => game.Shows<MyPageScene>());
        LineUpByItself();
        Assert.DoesNotMatch(@" in, \+\d|new line-up", Tip());

        string Tip()
        {
            // The helpers change the team in Player without saving it. It is saved first, so that
            // home speaks about this line-up.
            game.Send(new OrderSaveTask(Player.Team.Data!.order!.Characters, Player.Team.Data.order.CaptainId));
            MyPageScene.ChangeScene();
            game.Until(() => game.Shows<MyPageScene>());
            game.Host.Seconds(2);
            // If nothing is proposed, the label isn't there and the text is empty, which also
            // satisfies the check that no line-up is offered.
            return game.Host.Shows("aim") ? game.Host.Find("aim").Find<Text>("label").Value : "";
        }
    }

    [Fact]
    public void In_training_she_reads_whom_she_can_outgrow_until_she_plays()
    {
        LineUpByItself();
        // Without any material she can't be trained now, so the words can be about whom she would
        // outgrow and not about a gain.
        Player.MaterialCharacter.Set(new() { materials = [] }, forceNotify: true);
        School.Own(1150011, 1, id: 999);
        CharacterTrainingScene.ChangeScene(999);
        game.Until(() => game.Shows<CharacterTrainingScene>() && Advice().Contains(" beats "));
        var order = Player.Team.Data!.order!;
        // Of names the girl in the team whom this card is measured against. Her place is given to
        // the new girl on the next line.
        ulong before = Forerunner.Of(Manager.Master.Character.Get(1150011)!, null)!.Girl.id;
        order.Characters.Find(cell => cell.id == before)!.id = 999;
        // Giving a cell another id leaves the list the same object. A new list makes the change
        // visible to whoever compares the two.
        order.Characters = [.. order.Characters];
        game.Until(() => Advice() == "");

        string Advice() => game.Host.Find("advice").Get<Text>()!.Value;
    }

    /// Also on the result of a training.
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_press_on_those_words_puts_the_stronger_line_up_in(bool hasTrained)
    {
        LineUpByItself();
        ulong starter = SendToBench();
        var girl = Player.Character.GetCharacterById(starter)!;
        // The same girl stands for before and after, so the dialog shows a result without any
        // training having changed the team.
        if (hasTrained) LevelupResultDialog.Open(new(girl, girl, Beginning: LevelupResultDialog.Beginning.End));
        else CharacterMenuScene.ChangeScene();
        game.Until(() => Tag != null);
        game.Tap("strongerLineUp");
        game.Until(() => Tag == null);
        // The press has to work in place. From the menu the player stays in the menu, from the
        // dialog she isn't taken there.
        Assert.Equal(!hasTrained, game.Shows<CharacterMenuScene>());
        Assert.Contains(Player.Team.GetTeamCharacters(), cell => cell.id == starter && !cell.IsBenchMember);
    }

    [Fact]
    public void The_line_up_proposes_the_same_as_the_menu_and_a_press_shows_it()
    {
        LineUpByItself();
        ulong starter = SendToBench();
        // OrderFormationScene works on a draft of its own. Saving first makes it begin with the
        // same weakened team that the menu has judged.
        game.Send(new OrderSaveTask(Player.Team.Data!.order!.Characters, Player.Team.Data.order.CaptainId));
        CharacterMenuScene.ChangeScene();
        game.Until(() => Tag != null);
        string words = Tag!.Find("gain")!.Get<Text>()!.Value;
        OrderFormationScene.ChangeScene();
        game.Until(() => game.Shows<OrderFormationScene>() && Tag != null);
        Assert.Equal(words, Tag!.Find("gain")!.Get<Text>()!.Value);

        var draft = OrderFormationScene.CurrentInstance!.Draft;
        int before = draft.EditingStrength.Score.TotalScore;
        game.Tap("strongerLineUp");
        game.Until(() => Tag == null);
        Assert.Contains(draft.EditingOrder, cell => cell.id == starter && cell.IsStartingMember);
        // The number in the text must be the difference that the press has made: from 20,000 to
        // 21,234, for example, it has to end in +1,234.
        Assert.EndsWith($"+{draft.EditingStrength.Score.TotalScore - before:N0}", words);
    }

    [Theory]
    [InlineData(20, true)]
    [InlineData(0, false)]
    public void With_the_best_line_up_the_menu_leads_to_somebody_who_can_be_trained(int dolls, bool helps)
    {
        LineUpByItself();
        Player.MaterialCharacter.Set(new() { materials = [new() { characterId = 2000011, amount = dolls }] }, forceNotify: true);
        CharacterMenuScene.ChangeScene();
        game.Until(() => game.Shows<CharacterMenuScene>());
        game.Host.Seconds(1);
        var door = game.Host.Find("characterListButton");
        Assert.Equal(helps, door.Find("trainingTag")!.ActiveInTree);
        // Read before the press, so that it is the state the menu has judged. Zero stands for
        // nobody.
        ulong next = Player.Character.NextToTrain()?.id ?? 0;
        game.Tap("characterListButton");
        game.Until(() => game.Shows<CharacterListScene>());
        // Compares two things at once: somebody is found exactly when there are dolls, and the
        // list opens with the same girl, or with 0 if there is nobody.
        Assert.Equal((helps, next), (next != 0, ((CharacterListScene)SceneManager.I.CurrentScene!).GetArg.selectedCharacterId));
    }

    [Fact]
    public void The_menu_leads_straight_to_a_worry_that_can_be_settled()
    {
        LineUpByItself();
        Player.MaterialCharacter.Set(new() { materials = [] }, forceNotify: true);
        // With points but no material, a worry is the one kind of progress that can be paid for
        // here.
        Player.User.User!.skillPoints = new() { small = 30 };
        CharacterMenuScene.ChangeScene();
        game.Until(() => game.Shows<CharacterMenuScene>() && game.Host.Shows("trainingTag"));
        Assert.Contains("worry", game.Host.Find("trainingTag").Find<Text>("gain").Value);
        game.Tap("trainingTag");
        game.Until(() => game.Shows<CharacterTrainingScene>() && game.Host.Shows("worryingModeContents"));
        // It isn't enough that the right page opens. The button there has to be usable, so the
        // points must really cover this worry.
        Assert.True(game.Host.Find("worryingModeContents").Find<Button>("buttonExecute").Interactable);
    }

    [Fact]
    public void One_press_trains_everybody_who_starts_for_the_price_on_it()
    {
        LineUpByItself();
        // Goes through the task instead of being set in Player, because the training that follows
        // spends this material and the budget.
        game.Become("materials", new { materials = new[] { new { id = 1, characterId = 2000011, amount = 40 },
            new { id = 2, characterId = 2000031, amount = 40 } } });
        game.Send(new CharacterMaterialsTask());
        CharacterMenuScene.ChangeScene();
        game.Until(() => game.Shows<CharacterMenuScene>() && game.Host.Find("trainingTag").ActiveInTree);
        var (before, budget) = (Player.Team.StrengthWith(), Player.User.User!.clubBudget);
        // Both numbers are read before the press, since the tag may change or vanish with the
        // training.
        int gain = Number("gain"), price = Number("amount");
        game.Tap("trainingTag");
        game.Until(() => Player.User.User.clubBudget != budget);
        // What was written on the tag has to be exact on both sides: the strength gained and the
        // money spent.
        Assert.Equal((before + gain, budget - (ulong)price), (Player.Team.StrengthWith(), Player.User.User.clubBudget));

        // Removes everything up to the last plus and then whatever isn't a digit. A text such as
        // "Team +1,234" becomes 1234, and a price without a plus just loses its separators.
        int Number(string part) => int.Parse(Regex.Replace(game.Host.Find("trainingTag").Find(part)!.Get<Text>()!.Value, @"^.*\+|\D", ""));
    }

    /// The scarcest kind of crystals. Her training opens with them selected.
    [Theory]
    [InlineData(0, "0/10")]
    [InlineData(12, "0/5")]
    public void At_her_highest_level_a_girl_is_on_the_way_to_her_awakening(int crystals, string progress)
    {
        Player.MaterialCharacter.Set(new() { materials = [] }, forceNotify: true);
        // Takes the first SR card that has an awakening at all. For others there would be no goal
        // beyond the highest level.
        var card = Manager.Master.Character.FirstOrDefault(card => card.Rarity == RarityEnum.SR
            && Manager.Master.Awakening.GetByBaseCharacterId(card.id) != null)!;
        var girl = School.Own(card.id, card.GetMaxLevel(false));
        // The kind of crystal of which the most are needed. With 12 of them this kind is covered,
        // and the goal moves on to another one, of which 0 of 5 are there.
        int kind = Manager.Master.AwakeningMaterialRequirement.GetByAwakeningId(girl.GetAwakening()!.id).MaxBy(crystal => crystal.amount)!.awakeningMaterialId;
        Player.Item.Set(new() { items = [new() { ItemType = ItemType.AwakeningMaterial, ItemId = kind, Amount = crystals }] });
        Assert.Equal(progress, $"{girl.Goal!.Held}/{girl.Goal.Needed}");
        Assert.Equal(Localize.I.Get("GoalAwakening"), CharacterTrainingScene.NameFor(girl));
        CharacterTrainingScene.ChangeScene(girl.id);
        game.Until(() => game.Shows<CharacterTrainingScene>());
        game.Host.Seconds(0.5f);
        Assert.True(game.Host.Find("awakeningView").ActiveInTree);
    }

    /// After a defeat there is always a next step. Steps that are possible now come first.
    [Theory]
    [InlineData(true, false)]
    [InlineData(true, true)]
    [InlineData(false, false)]
    public void Where_no_starter_gains_by_training_the_menu_names_other_ways_after_a_loss(bool lost, bool hasPupil)
    {
        // Comes before the pupil joins, so she is the one girl who still has something to learn.
        TrainEverybody();
        if (hasPupil) School.Own(1030023, 1, id: 998);
        LineUpByItself();
        Player.MaterialCharacter.Set(new() { materials = [new() { characterId = 2000011, amount = 200 }] }, forceNotify: true);
        CharacterMenuScene.ChangeScene(new(lost));
        game.Until(() => game.Shows<CharacterMenuScene>());
        game.Host.Seconds(1);
        // The other ways depend on the defeat alone, the way to training on the pupil alone.
        Assert.Equal(lost, game.Sees("otherWays"));
        Assert.Equal(hasPupil, game.Sees("trainingWay"));
    }

    [Fact]
    public void After_a_loss_the_menu_teaches_the_skill_that_a_supporter_brings()
    {
        int girl = Player.Team.GetCharactersInOrder()[0].CharacterProfileId;
        // With this trust the girl is among the Learners: there is a skill that she can be taught.
        game.Become("profiles", new { characterProfiles = new[] { new { characterProfileId = girl, trustRank = 1, trustLevel = 3 } } });
        game.Send(new CharacterProfilesTask());
        Player.User.User!.skillPoints = new();
        Player.MaterialCharacter.Set(new() { materials = [] }, forceNotify: true);
        LineUpByItself();
        CharacterMenuScene.ChangeScene(new(HasLost: true));
        game.Until(() => game.Shows<CharacterMenuScene>());
        game.Host.Seconds(1);
        game.Tap("trustWay");
        game.Until(() => game.Shows<TrustDeepeningDialog>());
        game.Host.Seconds(0.5f);
        game.Tap("okButton");
        game.Until(() => game.Shows<SkillsByGirlDialog>());
        game.Host.Seconds(0.5f);
        game.Tap("closeButton");
        // The skill is learned after the dialogs have closed. Until then she is still listed as a
        // learner, and counting her skills would be too early.
        game.Until(() => DialogManager.FrontDialog == null && Player.CharacterProfiles.Learners.All(learner => learner != girl));
        Assert.Single(Player.CharacterProfiles.GetByProfileId(girl)!.CharacterSkills);
    }

    [Fact]
    public void A_second_card_of_a_starter_is_worth_a_training_that_opens_on_it()
    {
        LineUpByItself();
        Player.MaterialCharacter.Set(new() { materials = [] }, forceNotify: true);
        var starter = Player.Team.GetTeamCharacters().First(cell => !cell.IsBenchMember).Character!;
        var second = School.Own(starter.characterId);
        // There is no material, but the second card can be used for training, so the starter
        // herself is named.
        Assert.Equal(starter.id, Player.Character.NextToTrain()?.id);
        CharacterTrainingScene.ChangeScene(starter.id);
        game.Until(() => game.Shows<CharacterTrainingScene>());
        game.Host.Seconds(0.5f);
        Assert.Equal((int)LevelupSetupView.TabMode.Player, LevelupSetupView.SelectTab);
        // A favourite isn't given away, and neither is a card that has gained experience. In both
        // cases nobody is left to train.
        second.favorite = true;
        Assert.Null(Player.Character.NextToTrain());
        (second.favorite, second.exp) = (false, 100);      // the player has trained her
        Assert.Null(Player.Character.NextToTrain());
    }

    [Theory]
    [InlineData(1150023, false, true, "stronger than Mahiro")]      // she is the captain and stays
    [InlineData(1110023, false, true, "team strength +")]
    [InlineData(1550011, false, false, " to beat ")]
    [InlineData(1550011, true, false, "Best at")]       // the player shouldn't regret a choice that she made an hour ago
    public void Whoever_was_scouted_says_so_when_she_belongs_in_the_line_up(int card, bool isFirstEvening, bool belongs, string promise)
    {
        LineUpByItself();
        Player.Mypage.Data!.mypage!.isNewcomer = isFirstEvening;
        // She joins after the line-up was made, as after a real draw, so that the results have to
        // judge whether she belongs in it.
        var newcomer = School.Own(card);
        GachaResultScene.ChangeScene(new() { characters = [newcomer] });
        game.Until(() => game.Shows<GachaResultScene>());
        game.Host.Seconds(0.6f);
        game.Tap("skipButton");
        game.Host.Seconds(3);       // they are visible before a press in the same place continues
        Assert.Equal(belongs, Tag != null);
        // The text is in one of two places, depending on which of them the card shows.
        string words = game.Host.Find(game.Host.Shows("best") ? "best" : "words").Get<Text>()!.Value;
        Assert.Contains(promise, words);
        // The case whose promise ends in a plus is about a number. It must be the same in her
        // words and on the tag.
        if (promise.EndsWith('+')) Assert.Contains(Regex.Match(Tag!.Find("gain")!.Get<Text>()!.Value, @"\+[\d,]+").Value, words);
        game.Tap(belongs ? "strongerLineUp" : "orderButton");
        game.Until(() => game.Shows<OrderFormationScene>());
        // There, only the text about her suggests her.
        game.Until(() => OrderFormationScene.CurrentInstance!.Draft.EditingOrder.Exists(cell => cell.id == newcomer.id) == belongs);
    }

    [Fact]
    public void Whoever_plays_away_from_the_position_of_a_new_card_is_named_with_hers()
    {
        LineUpByItself();
        var card = Manager.Master.Character.Get(1550011)!;
        var rival = Forerunner.Of(card, null)!;
        Assert.Equal(rival.Girl.ProfileMaster!.CardName, rival.Name);
        // Leaves out the catcher and whatever comes before her in the order of positions, so that
        // two fielders change places.
        var nine = Player.Team.Data!.order!.Characters.FindAll(cell => cell.IsStartingMember && cell.Position > Position.Index.Catcher);
        var hers = nine.Find(cell => cell.id == rival.Girl.id)!;
        var other = nine.Find(cell => cell != hers)!;
        (hers.position, other.position) = (other.position, hers.position);
        // The rival's cell carries her new position by now, so she is named with the place where
        // she stands, not with the one that her card is for.
        Assert.Equal($"{rival.Name} at {Position.GetPositionName(hers.Position).ToLowerInvariant()}", Forerunner.Of(card, null)!.Name);
    }

    /// Her card shows only her main position.
    [Fact]
    public void Whoever_would_start_in_her_second_position_says_that_she_plays_there()
    {
        LineUpByItself();
        var promises = Manager.Master.Character.Where(card => card.Rarity == RarityEnum.SR && !card.IsMaterial() && !card.IsPitcher())
            .Select(card => (Card: card, Before: Forerunner.Of(card, null)!)).Where(one => one.Before.WordsAt(9).StartsWith("Also plays ")).ToList();
        // Assert.All is content with an empty list. Without this line the test would prove nothing
        // if no card was found.
        Assert.NotEmpty(promises);
        // The position is that of the girl whom the card would replace. The new girl has to be
        // suited to it, or the words would be wrong.
        Assert.All(promises, one => Assert.True(one.Card.CreateCharacter(1).FielderStatus!.suitability[
            Player.Team.GetTeamCharacters().Find(cell => cell.id == one.Before.Girl.id)!.Position] > 0));
    }

    /// If she is merged with a card that isn't in the team, a second card would bring nothing. Another kind of card gives her
    /// experience.
    [Theory]
    [InlineData(false, "raise any stat")]
    [InlineData(true, "plenty of Exp")]
    public void The_second_card_of_a_girl_is_merged_with_her_best(bool hasBetter, string words)
    {
        Player.Mypage.Data!.mypage!.isNewcomer = false;
        // Cards of hers that the club has already could be better than those below and change whom
        // she is merged with.
        Player.Character.Characters.RemoveAll(girl => girl.CharacterProfileId == 3);
        var second = School.Own(1030011);
        School.Own(1030011, 20);
        if (hasBetter) School.Own(1030023, 40);
        GachaResultScene.ChangeScene(new() { characters = [second], isShowOver = true });
        game.Until(() => game.Shows<GachaResultScene>());
        game.Host.Seconds(0.5f);
        Assert.Contains(words, game.Host.Find("words").Get<Text>()!.Value);
        Assert.True(game.Sees("noteTag"));
        game.Tap("mergeButton");
        game.Until(() => game.Shows<CharacterTrainingScene>());
    }

    /// Her second card is for a limit break. A girl who is hardly better than others isn't suggested.
    [Theory]
    [InlineData(1030023, 998ul)]
    [InlineData(1120010, null)]
    public void Only_the_best_of_equal_cards_is_a_prospect_and_only_if_the_team_gains(int card, ulong? found)
    {
        // Everybody else is fully trained, so a prospect can only be one of the two cards added
        // below.
        TrainEverybody();
        LineUpByItself();
        Player.MaterialCharacter.Set(new() { materials = [new() { characterId = 2000011, amount = 200 }] }, forceNotify: true);
        School.Own(card, 1, id: 999);
        // Both cards are the same except for their level, so the one at level 5 is the better of
        // the two. She is added last to show that the order in the club doesn't decide.
        School.Own(card, 5, id: 998);
        Assert.Equal(found, Prospect.Find()?.Girl.id);
    }

    /// She wouldn't be a starter, so she isn't mentioned elsewhere. New members without a price come first.
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Once_all_are_trained_the_menu_names_somebody_for_the_bench(bool isAnybodyFree)
    {
        TrainEverybody();
        LineUpByItself();
        Player.MaterialCharacter.Set(new() { materials = [new() { characterId = 2000011, amount = 200 }] }, forceNotify: true);
        School.Own(1120010, 1, id: 998);
        var home = Player.Mypage.Data!.mypage!;
        (home.isNewcomer, home.icon.displayFreeGachaIcon) = (false, isAnybodyFree);
        CharacterMenuScene.ChangeScene();
        game.Until(() => game.Shows<CharacterMenuScene>() && game.Sees("trainingTag"));
        // The same tag leads to two places: to scouting while a draw is free, and otherwise to the
        // training of the girl with id 998.
        game.Tap("trainingTag");
        game.Until(() => isAnybodyFree ? game.Shows<ScoutTopScene>() : game.Shows<CharacterTrainingScene>());
        if (!isAnybodyFree) Assert.Equal(998ul, game.Host.World.Scenes.Find<LevelupSetupView>()!.TargetCharacterId);
    }

    /// With luck, the result is better than promised.
    [Fact]
    public void Training_together_brings_what_was_promised_or_says_why_it_is_more()
    {
        LineUpByItself();
        game.Become("materials", new { materials = new[] { new { id = 1, characterId = 2000011, amount = 300 } } });
        game.Send(new CharacterMaterialsTask());
        // Created before the training, so its Gain is the promise made for the team as it was.
        // Afterwards it is compared with the real difference.
        var together = new TeamTraining();
        int before = Player.Team.StrengthWith();
        bool done = false;
        TrainingTogether.Train(together, () => done = true);
        game.Until(() => done);
        // Demands more than was promised, not the same. The text that explains the surplus has to
        // be on the screen as well.
        Assert.True(Player.Team.StrengthWith() - before > together.Gain);
        Assert.Contains(game.Roots.SelectMany(root => root.AllInChildren<Text>()), text => text.Value.Contains("did great"));
    }

    /// Otherwise it would look like the card that is already playing.
    [Theory]
    [InlineData(1030012, 1030023, "SSR Ritsu")]
    [InlineData(1150011, 1030023, "Her")]
    public void A_card_is_told_from_another_one_of_the_same_girl_that_plays(int playing, int card, string name)
    {
        LineUpByItself();
        School.Own(playing, 1, id: 998);
        School.Own(card, 1, id: 999);
        var girl = Player.Character.GetCharacterById(999)!;
        var cells = Player.Team.GetTeamCharacters();
        // Takes out the cards of this girl first, so that the card placed on the next line is the
        // one that decides. The other way round it would be removed too.
        cells.RemoveAll(cell => cell.Character?.CharacterProfileId == girl.CharacterProfileId);
        cells.Find(cell => cell.IsStartingMember)!.id = 998;
        // If another card of the same girl plays, the name includes the rarity. If a different
        // girl plays there, the given word is enough.
        Assert.Equal(name, Player.Team.NameOf(girl, "Her"));
    }

    /// <summary>
    /// Affects the cards that are in the club at this moment. Whoever joins afterwards can still be
    /// trained, and several tests rely on that.
    /// </summary>
    static void TrainEverybody()
    {
        foreach (var girl in Player.Character.Characters)
        {
            // Half of the largest int is far more than any level needs and leaves room for the
            // experience that is added to it. The full value could overflow.
            girl.AddExperience(int.MaxValue / 2);
            girl.RefreshStatus();
        }
        // Without items there are no crystals either, so an awakening can't be suggested as the
        // next step.
        Player.Item.Set(new() { items = [] });
    }

    /// <summary>
    /// Calculates over several frames and then writes the result into Player. Nothing is saved, so
    /// a test that needs the line-up to last sends an OrderSaveTask itself.
    /// </summary>
    void LineUpByItself()
    {
        List<TeamCharacter>? best = null;
        game.Host.World.Sequences.Run(AutoFormation.CalculateRecommendedOrder(OrderRecommendEnum.Balance, cells => best = cells));
        // The list stays null until the sequence calls back, so this is what tells that the
        // calculation is done.
        game.Until(() => best != null);
        Player.Team.Data!.order!.Characters = best!.GetValidTeamCharacters();
    }

    /// Replaces a starter with the weakest girl on the bench.
    static ulong SendToBench()
    {
        var cells = Player.Team.Data!.order!.Characters;
        // The weakest of those whom the first cell accepts, so that the loss is as large as
        // possible and worth a proposal.
        var bench = cells.Where(cell => cell.IsBenchMember && cells[0].IsOpenTo(cell.Character!)).MinBy(cell => cell.Character!.Evaluation.EvaluationScore)!;
        // The ids change places while position and role stay with the cells, so the line-up
        // remains valid.
        ulong starter = cells[0].id;
        (cells[0].id, bench.id) = (bench.id, starter);
        return starter;
    }

    /// <summary>
    /// The tag exists on several screens and dialogs, so all roots are searched and inactive ones
    /// are passed over. Null means that nothing is proposed at the moment.
    /// </summary>
    SceneObject? Tag => game.Roots.Select(root => root.Find("strongerLineUp")).FirstOrDefault(tag => tag is { ActiveInTree: true });
}
