/*
 * Opens a girl's page and goes through its doors: stories, voices, missions and the town map.
 * Enter waits for the page and its story data and then taps a door, Back leaves one level, and
 * Page and Seen read what is open at that moment. Rewards are checked as a difference from the
 * gems counted beforehand. The last two tests need no page and ask the voice lists directly.
 */
using Quorvin.Scene.CharacterPortalDetail;

namespace Quorvin.Scene;

/// What can be opened on a girl's page, in the real game with the real server.
public sealed class PortalViewTests : GameFixture
{
    const int Ace = 1;

    void Enter(int girl, string door)
    {
        CharacterPortalDetailScene.ChangeScene(new(girl));
        // The scene can be shown before the story data has come, so both are awaited before a door
        // is tapped.
        game.Until(() => game.Shows<CharacterPortalDetailScene>() && Player.CharacterStory.Data?.ContainsKey(girl) == true);
        game.Host.Seconds(0.8f);
        Tap(door);
    }

    void Back()
    {
        // Calls the scene's own back handler rather than pressing a key.
        SceneManager.I.CurrentScene!.SceneBackKeyDelegate();
        game.Host.Seconds(0.8f);
    }

    static CharacterPortalDetailScene Page => (CharacterPortalDetailScene)SceneManager.I.CurrentScene!;

    /// <summary>
    /// Can give null while nothing of this type is in the scenes; the mark only quiets the
    /// compiler, and the town test waits on just that.
    /// </summary>
    T Seen<T>() where T : Component => game.Host.World.Scenes.Find<T>()!;

    [Fact]
    public void A_story_brings_its_gems_once()
    {
        Enter(Ace, "storyButton");
        int gems = Player.User.User!.Star;
        Read();
        // The gems come with the server's answer, so they are awaited and not read at once.
        game.Until(() => Player.User.User!.Star == gems + 15);
        game.Until(() => game.Shows<AcceptItemDialog>());
        game.Host.Seconds(0.8f);
        Tap("okButton");
        // The second reading must bring neither a dialog nor gems; the sum below is still 15 more
        // than at the start.
        Read();
        game.Host.Seconds(1);
        Assert.Null(DialogManager.FrontDialog);
        Back();
        Assert.Equal(CharacterPortalDetailScene.ViewMode.Menu, Page.CurrentViewMode);
        Assert.Equal((gems + 15, false), (Player.User.User!.Star, Player.CharacterStory.GetCharacterStories(Ace)[0].IsNew()));

        void Read()
        {
            Tap("readButton");
            game.Until(() => game.Shows<DirarorevMainScene>());
            game.Host.Seconds(1);
            Tap("buttonFullSkip");
            game.Until(() => game.Shows<CharacterPortalDetailScene>());
        }
    }

    [Fact]
    public void Her_lines_stand_in_her_balloon_and_the_back_key_closes_one_list_after_the_other()
    {
        Enter(Ace, "voiceButton");
        Tap("sceneVoiceButton");
        game.Tap("playButton");
        // Only two steps, so that the balloon is read while her line is still going on.
        game.Step(2);
        Assert.NotNull(Page.VoiceText.Mood);
        // The first step back closes the scene voices and leaves the voice list open, the second
        // returns to the menu.
        Back();
        Assert.Equal(CharacterPortalDetailScene.ViewMode.Voice, Page.CurrentViewMode);
        Back();
        Assert.Equal(CharacterPortalDetailScene.ViewMode.Menu, Page.CurrentViewMode);
    }

    [Theory]
    [InlineData("receiveButton", 6)]
    [InlineData("receiveAllButton", 15)]        // doesn't include the daily missions
    public void What_was_done_together_is_collected_on_her_page(string button, int reward)
    {
        game.Become("profiles", new { characterProfiles = new[] { new { characterProfileId = Ace, trustRank = 3, trustLevel = 1 } } });
        // The new trust is fetched before the missions and before her page opens, so the page
        // starts from the changed state.
        game.Send(new CharacterProfilesTask());
        game.Send(new MissionSheetTask(Model.MissionSheet.Category.Campaign));
        int gems = Player.User.User!.Star;
        Enter(Ace, "missionButton");
        game.Tap(button);
        game.Until(() => game.Shows<MissionRewardDialog>());
        game.Host.Seconds(0.8f);
        Tap("okButton");
        Assert.Equal(gems + reward, Player.User.User!.Star);
        Back();
        Assert.Equal(CharacterPortalDetailScene.ViewMode.Menu, Page.CurrentViewMode);
    }

    [Fact]
    public void Who_waits_in_town_can_be_met_only_while_she_is_there()
    {
        const int Errand = 3, Girl = 47;        // she waits on the school field during practice, for ten minutes of every hour
        Player.Quest.Set(new() { quests = [new() { QuestId = Errand, State = SharedConstants.I.quest.state.start }] });
        CharacterPortalDetailScene.ChangeScene(new(Girl, CharacterPortalDetailScene.ViewMode.TownMap));
        game.Until(() => Seen<PortalTownMapView>() != null);
        var waiting = new List<int>();
        // Six rounds of ten minutes cover one hour, so her ten minutes fall into exactly one
        // round, whatever the minute at the start. The two steps let the map take in the new time
        // before it is read.
        for (int i = 0; i < 6; i++)
        {
            game.Step(2);
            if (Seen<PortalTownMapView>().Object.Find("inPractice")!.Find("button")!.Active) waiting.Add(i);
            game.Pass(TimeSpan.FromMinutes(10));
        }
        Assert.Single(waiting);
    }

    [Fact]
    public void A_card_of_the_highest_rarity_is_followed_by_the_one_it_came_from()
    {
        var scenes = PortalSceneVoiceView.GetScenesWithBeforeUr([new() { characterId = 1030012 }, new() { characterId = 1030024 }, new()]);
        // 1030024 is followed by 1030023, which counts as owned though it was not passed in.
        // 1030012 brings no other card, and the empty entry keeps its place without a card and as
        // not owned.
        Assert.Equal([(1030012, true), (1030024, true), (1030023, true), (0, false)], scenes.Select(scene => (scene.Card?.id ?? 0, scene.Owned)));
    }

    [Theory]
    [InlineData(1030012, new[] { 7, 5, 2, 13, 19, 3 })]
    [InlineData(1020010, new[] { 7, 5, 2, 13, 19 })]
    [InlineData(1030024, new[] { 7, 5, 2, 13, 19, 3, 52 })]
    public void Cards_have_the_voices_of_their_rarity(int card, int[] voices) =>
        Assert.Equal(voices, SituationCardVoiceLibrary.I!.GetVoices(Master.Character.Get(card)!).Select(voice => voice.voiceId));
}
