/*
 * Plays the bond board against the local server. The constructor writes stored state with
 * game.Become, sends the tasks that bring it into Player, and opens the board for the ace, and
 * xUnit runs it anew before each test. Tie, SkipScene and Bind then press through one stage each,
 * and they must run in that order, because a fresh bond first shows its story and only then takes
 * a girl. The tests compare Player, the screen and, in one case, a match response from the server.
 * The last test only checks the sorting of returned items.
 */
using Quorvin.LocalServer;
using Quorvin.Model;

namespace Quorvin.Scene;

/// The board with the bonds of girls with the highest rarity.
public sealed class BondBoardTests : GameFixture
{
    const ulong Ace = 1, Akari = 90;

    /// The ace has the highest rarity, and one girl suits her first bond.
    public BondBoardTests()
    {
        game.Send(new CharacterStoryCharactersTask(Girl(Ace).CharacterProfileId));      // the stories that were already open
        // D10 pads the id with zeros to ten digits, so the ace is stored under card/0000000001.
        game.Become($"card/{Ace:D10}", new { characterId = 1010024, level = 80 });
        game.Become($"card/{Akari:D10}", new { id = Akari, characterId = 1220023, level = 60, skills = Array.Empty<int>() });
        // Range(3, 4) means four ids from 3 on, so materials 3, 4, 5 and 6 are there, forty of
        // each.
        game.Become("items", new { items = Enumerable.Range(3, 4).Select(id => new { itemType = "TrainingMaterial", itemId = id, amount = 40 }) });
        game.Become("photos", new { memorialPhotos = new[] { new { id = 5, characterProfileId = 22, skillId = 81013, canMixer = true, amount = 1 } } });
        game.Become("user", new { clubBudget = 1_000_000 });
        // Has to follow the writes above: Player learns of them only through these answers, and
        // the scene is opened with the card read from Player.
        game.Send(new CharactersTask(), new ItemsTask(), new MemorialLinkTask(), new MemorialPhotosTask(), new OrderTask());
        MemorialLinkScene.ChangeScene(Girl(Ace));
        Await<MemorialLinkScene>();
    }

    /// <summary>
    /// Looks the card up anew at each use, so a check after a tap or a Send sees the current card.
    /// An id that Player doesn't know fails at the first member read from it.
    /// </summary>
    static Character Girl(ulong id) => Player.Character.GetCharacterById(id)!;

    /// <summary>
    /// Single throws unless there is exactly one bond, so reading it also checks that none was
    /// added or lost.
    /// </summary>
    static MemorialLink Bond => Player.MemorialLink.Data!.memorialLinks!.Single();

    /// <summary>
    /// Unlocking and raising a level go through the same confirmation, so only the first button
    /// differs.
    /// </summary>
    void Tie(string button)
    {
        Tap(button);
        Await<MemorialLinkLevelUpConfirmDialog>();
        Tap("submitButton");
    }

    /// <summary>
    /// Starts once the story is the current scene. The items dialog comes after the skip and has to
    /// be accepted before the board can be used again.
    /// </summary>
    void SkipScene()
    {
        Await<DirarorevMainScene>();
        Tap("buttonFullSkip");
        Await<AcceptItemDialog>();
        Tap("okButton");
        game.Host.Seconds(1);       // the thread has been drawn
    }

    /// <summary>
    /// Entry "0" is the first girl offered. The wait ends when no dialog is left in front, so the
    /// caller may read the bond straight away.
    /// </summary>
    void Bind()
    {
        Tap("changeCharacterButton");
        Await<MemorialLinkCharacterChangeDialog>();
        Tap("0");
        Tap("linkButton");
        game.Until(() => DialogManager.FrontDialog == null);
    }

    [Fact]
    public void A_new_bond_pays_for_its_scene_and_matches_play_what_the_board_shows()
    {
        // Read before the bond is tied, because the 15 gems arrive before the story is skipped.
        int gems = Player.User.User!.Star;
        Tie("unlockButton");
        game.Until(() => SceneManager.I.CurrentScene is DirarorevMainScene);
        Assert.Equal(gems + 15, Player.User.User!.Star);        // before the first word of the story
        SkipScene();
        // Read with the bond unlocked but nobody tied to it, so the rise checked below comes from
        // Akari alone.
        int alone = Girl(Ace).FielderStatus!.meet;
        Bind();
        Assert.Equal((1, Akari, true), (Bond.level, Bond.LinkUserCharacterId, Girl(Akari).favorite));
        Assert.True(Girl(Ace).FielderStatus!.meet > alone);

        // Starts a match so that the figures the server plays with can be held against those the
        // board shows.
        var playball = new StairPlayballTask(1001101101, 1001101);
        game.Send(playball);
        var start = GameJson.Read<MatchStart>(playball.ResponseText)!;
        // The player's team is the one that batFirst points to: batFirstTeam if it is true,
        // fieldFirstTeam otherwise.
        var playing = (start.batFirst ? start.batFirstTeam : start.fieldFirstTeam).order.characters.Single(member => member.id == Ace).baseballStatus!;
        // What the card calls accuracy is called control in the match.
        Assert.Equal((Girl(Ace).FielderStatus!.meet, Girl(Ace).PitcherStatus!.accuracy), (playing.FielderStatus!.meet, playing.PitcherStatus!.control));
    }

    [Fact]
    public void A_lent_skill_rests_and_comes_back_with_its_owner_s()
    {
        const int Lent = 10011, SkillBond = 10100242;
        game.Become($"card/{Akari:D10}", new { characterId = 1580023, skills = new[] { new { skillId = Lent, active = true } } });
        // The bond is written as already tied, with Akari's skill in value1, so no story has to be
        // played.
        game.Become("bonds",
            new { memorialLinks = new[] { new { id = 1, userCharacterId = Ace, characterMemorialLinkId = SkillBond, level = 1,
                linkUserCharacterId = Akari, value1 = Lent } } });
        game.Send(new CharactersTask(), new MemorialLinkTask());
        // These are the values expected after each pass. The bond starts with the skill lent. The
        // first pass switches it off for Akari and value1 falls to 0, the second switches it on
        // and value1 is 10011 again.
        foreach (int borrowed in new[] { 0, Lent })
        {
            SkillReplaceDialog.Open(Girl(Akari));
            Await<SkillReplaceDialog>();
            // Tap finds things by name, so the row is given one first.
            game.Host.World.Scenes.Find<SkillReplaceDialog>()!.Object.InChildren<SkillTitleListItem>()!.Object.Name = "skill";
            Tap("skill");
            Tap("submitButton");
            game.Until(() => DialogManager.FrontDialog == null);
            Assert.Equal(borrowed, Bond.value1);
        }
    }

    [Fact]
    public void Bonds_are_raised_untied_and_tied_anew()
    {
        Tie("unlockButton");
        SkipScene();
        Bind();
        Tie("levelUpButton");
        Await<MemorialLinkLevelUpResultDialog>();       // the second level has no story
        Tap("okButton");
        game.Host.Seconds(1);
        Tap("resetButton");
        Await<MemorialLinkResetConfirmDialog>();
        Tap("submitButton");
        Await<OkCancelDialog>();
        Tap("okButton");
        Assert.Empty(Player.MemorialLink.Data!.memorialLinks!);
        // The whole budget is back at 1,000,000 after two levels were paid for, and Akari is free
        // again.
        Assert.Equal((1_000_000UL, false), (Player.User.User!.clubBudget, Girl(Akari).IsMemorialLinked));
        // After the reset the bond begins at its first level, so its story plays once more.
        Tie("unlockButton");
        Await<DirarorevMainScene>();
    }

    [Fact]
    public void A_position_bond_shows_where_she_can_play_with_it()
    {
        const ulong Mio = 91;
        game.Become($"card/{Mio:D10}", new { id = Mio, characterId = 1020023, level = 60 });
        game.Become("bonds",
            new { memorialLinks = new[] { new { id = 1, userCharacterId = Ace, characterMemorialLinkId = 10100243, level = 2, linkUserCharacterId = Mio } } });
        game.Send(new CharactersTask(), new MemorialLinkTask());
        // The scene was opened before this bond was written, so it is unmasked and stepped once
        // before its marks are read.
        SceneManager.I.CurrentScene!.Unmask();
        game.Step();
        // Maps each position to its mark and its opacity. Two places with the same position would
        // make ToDictionary throw.
        var shown = game.Host.Find("places").Children.ToDictionary(place => place.InChildren<PositionMark>()!.Position,
            place => (place.InChildren<SuitabilityMark>()!.Suitability, place.Get<Group>()!.Alpha));
        Assert.Equal(((PositionSuitabilityEnum)Girl(Ace).FielderStatus!.suitability.shortstop, 1), shown[Position.Index.ShortStop]);
        Assert.True(shown[Position.Index.Starting].Alpha < 1);      // she is a pitcher anyway
    }

    [Fact]
    public void A_photo_is_kept_and_taken_off_without_leaving_the_screen()
    {
        Tap("photoSelectButton");
        Await<MemorialPhotoSelectDialog>();
        Tap("button");
        Tap("keepButton");
        game.Until(() => DialogManager.FrontDialog == null);
        // 81013 is the skill of the one photo that the constructor put into the album.
        Assert.Equal([81013], Girl(Ace).SkillsByLink.Select(skill => skill.skillId));
        game.Host.Seconds(0.5f);
        game.Host.Tap("photoFrame");
        Await<MemorialPhotoSelectDialog>();
        Tap("detachIcon");
        game.Until(() => DialogManager.FrontDialog == null);
        Assert.True(game.Host.Find("photoSelectButton").Active);
        Assert.Empty(Girl(Ace).SkillsByLink);
    }

    [Fact]
    public void What_comes_back_for_bonds_begins_with_small_things()
    {
        (string Type, int Id)[] order =
        [
            ("PointResource::SoulStoneSmall", 0), ("PointResource::SoulStoneLarge", 0), ("Item::AwakeningMaterial", 5),
            ("Item::AwakeningMaterial", 7), ("Item::Medal", 1),
            ("Item::AwakeningMaterial", 10001), ("Item::GachaTicket", 1), ("Epithet", 3), ("Trophy", 2),
        ];
        // The list goes in reversed, so a sort that left it alone would fail. Ids matter within a
        // type too: awakening materials 5 and 7 come before the medal, 10001 after it.
        var sorted = ItemSorter.SortMemorialLinkResetItems(order.Reverse().Select(item => new GiftableReward(item.Type, item.Id, 1)));
        Assert.Equal(order, sorted.Select(item => (item.giftableType, item.giftableId)));
    }
}
