/*
 * Opens a girl's details from her card, the reserve room and the list, and checks what they show
 * and what their buttons change. Open and AwaitDialog hand back the dialog in front, so a test can
 * search inside it. Where a change must have reached the server, the test sends the loading tasks
 * again and reads Player afterwards. The last two tests go beyond this dialog, to the cards a
 * player has sold and to the dialog of a girl's ties.
 */
using Quorvin.Model;
using Quorvin.Scene.CharacterList;
using Quorvin.Tutorial;

namespace Quorvin.Scene;

/// A girl's details in the real game, with the real server.
public sealed class CharacterDetailTests : GameFixture
{
    const ulong Pitcher = 1, Catcher = 3;
    /// <summary>
    /// Unlike the card ids above, the first four are character ids. Origin is a picture that the
    /// Rarest card may wear, Stranger one that the server refuses her. Supported is the id of a
    /// profile.
    /// </summary>
    const int Rarest = 1010024, Origin = 1010023, Stranger = 1080023, Partner = 1220023, Supported = 3;

    static Character Girl(ulong id) => Player.Character.GetCharacterById(id)!;

    /// <summary>
    /// Returns whatever dialog is in front after the wait, and the cast throws if that is another
    /// one than T.
    /// </summary>
    T AwaitDialog<T>() where T : Component
    {
        Await<T>();
        return (T)(object)DialogManager.FrontDialog!;
    }

    CharacterDetailDialog Open(ICharacter girl)
    {
        CharacterDetailDialog.Open(new(girl) { TrainingAvailable = true, MemorialLinkAvailable = true });
        return AwaitDialog<CharacterDetailDialog>();
    }

    [Fact]
    public void Nothing_of_the_last_girl_stays()
    {
        var dialog = Open(Girl(Pitcher));
        Tap("statusTab");
        game.Host.Key(Key.Escape);
        // The same dialog object serves both girls, which is why something of the pitcher could
        // stay behind.
        Assert.Same(dialog, Open(Girl(Catcher)));

        // Compares ids, order and number of rows, so a row left from the pitcher would show up
        // here.
        var talents = dialog.Object.Find("inbornSkills")!.Children.Select(row => row.InChildren<SkillTitle>()!.Skill!.id);
        Assert.Equal(Girl(Catcher).InbornSkills.Select(skill => skill.skillId), talents);
        Assert.False(dialog.Object.Find("breakingBalls")!.Active);
        // Both are read before the press, because the button has to change the catcher's mark and
        // leave the pitcher's as it was.
        var (pitcher, catcher) = (Girl(Pitcher).favorite, Girl(Catcher).favorite);
        Tap("lockCharacterButton");
        game.Until(() => Girl(Catcher).favorite != catcher);
        Assert.Equal(pitcher, Girl(Pitcher).favorite);
    }

    [Fact]
    public void A_card_wears_the_picture_from_which_it_came()
    {
        game.Become($"card/{Pitcher:D10}", new { characterId = Rarest, skinCharacterId = Rarest });
        game.Send(new CharactersTask());
        Open(Girl(Pitcher));
        Tap("skinButton");
        Await<CharacterSkinChangeDialog>();
        game.Until(() => Looks.Length == 2);
        // The pictures are buttons without a name to tell them apart, so they become look0 and
        // look1 for Tap.
        foreach (var (i, look) in Looks.Index()) look.Object.InChildren<Button>()!.Object.Name = $"look{i}";
        Tap("look0");
        Assert.False(game.Host.Find("submitButton").Get<Button>()!.Interactable);       // she is already wearing it
        Tap("look1");
        Tap("submitButton");
        Await<CharacterDetailDialog>();
        Assert.Equal(Origin, Girl(Pitcher).skinCharacterId);
        Reason? refused = null;
        // Goes through Connect with its own OnError, so the refusal can be caught and waited for.
        NetworkManager.I.Connect(new TaskListInfo(new CharacterSkinTask(Pitcher, Stranger)) { OnError = error => refused = error.Code });
        game.Until(() => refused != null);
        // Loads the card again to show that the refused picture wasn't stored.
        game.Send(new CharactersTask());
        Assert.Equal(Origin, Girl(Pitcher).skinCharacterId);
    }

    CharacterSkinListItem[] Looks => [.. game.Host.World.Scenes.Find<CharacterSkinChangeDialog>()!.Object.AllInChildren<CharacterSkinListItem>()];

    /// Wherever the details of a girl in the reserve room are opened.
    [Fact]
    public void A_stored_girl_becomes_a_favorite_there()
    {
        TakeOut(11, 15);
        // Takes the last card that nothing holds, so that it is free to be moved.
        ulong free = Player.Character.Characters.Last(card => PlayerClubLife.I.HoldOn(card) == Hold.None).id;
        // The card changes from one collection to the other, so both are loaded again before it is
        // looked up in the reserve room.
        game.Send(new WarehousesPutInTask([free]), new CharactersTask(), new WarehousesTask());
        var stored = Player.Warehouses.GetCharacterById(free)!;
        Open(stored);
        Tap("lockCharacterButton");
        game.Until(() => stored.favorite);
        // The wait above saw the object that the dialog holds. After this the collection comes
        // from the server, which proves that the mark was saved there.
        game.Send(new WarehousesTask());
        Assert.True(Player.Warehouses.GetCharacterById(free)!.favorite);
    }

    /// While cards are being chosen for something else, there is no way to the training.
    [Theory]
    [InlineData(CharacterListViewMode.Default, true)]
    [InlineData(CharacterListViewMode.Sell, false)]
    public void The_details_in_the_list_lead_to_the_training(CharacterListViewMode mode, bool leads)
    {
        // Marks the list's explanation as already seen, so that it doesn't come up over the cells.
        TutorialData.SetTipsDisplayed([TutorialTipsType.CharacterListExplanation], true);
        CharacterListScene.ChangeScene(mode, 0, SceneOption.None);
        game.Until(() => game.Shows<CharacterListScene>());
        game.Host.Seconds(1);
        // Some cells may be empty and have no Model, so the first one with a girl is taken.
        var cell = game.Host.World.Scenes.Find<CharacterListScene>()!.GetGridViewController().GetAllCharacterListItems().First(cell => cell.Model != null);
        cell.OpenDetail();
        Assert.Equal(leads, AwaitDialog<CharacterDetailDialog>().Object.Find("trainingSceneButton")!.Active);
    }

    [Fact]
    public void Who_has_left_the_club_is_remembered()
    {
        TakeOut(11, 15);
        var free = Player.Character.Characters.Last(card => PlayerClubLife.I.HoldOn(card) == Hold.None);
        // The story is asked for after the sale in the same Send, so her character has to be
        // remembered without the card.
        game.Send(new CharactersSellTask([free.id], []), new CharacterStoryCharactersTask(free.CharacterProfileId));
        Assert.Equal([free.characterId], Player.CharacterStory.Data![free.CharacterProfileId].characters.Select(card => card.characterId));
    }

    [Fact]
    public void Ties_show_whom_she_supports_and_who_has_a_place_for_her()
    {
        game.Become($"card/{Pitcher:D10}", new { characterId = Partner, skinCharacterId = Partner });
        // Index counts from 0, so cards 4, 5 and so on become girls whose bonds ask for profile
        // 22. Card 1, the girl in question, isn't overwritten.
        foreach (var (i, place) in Master.CharacterMemorialLink.ObjectList.Where(place => place.Condition?.characterProfileId == 22).Index())
            game.Become($"card/{i + 4:D10}", new { place.characterId, skinCharacterId = place.characterId });
        game.Send(new CharactersTask());
        // Set in Player alone: the girl with profile 3 gets a trust node on which the pitcher's
        // card sits.
        Player.CharacterProfiles.Set(
            new() { characterProfiles = [new() { characterProfileId = Supported, trustNodes = [new() { userCharacterId = Pitcher }] }] });
        CharacterRelationCheckerDialog.Open(Girl(Pitcher));
        var dialog = AwaitDialog<CharacterRelationCheckerDialog>();
        Assert.Contains(Master.CharacterProfile.Get(Supported)!.FullName, dialog.Object.Find("supportDescription")!.Get<Text>()!.Value);
        Assert.Equal(Linkable.For(Girl(Pitcher)).Select(place => place.Card.ProfileMaster!.FullName), Words("nameText"));
        // Two empty lists would also be equal, so this makes sure that there was something to
        // compare.
        Assert.NotEmpty(Words("nameText"));

        // Takes inactive texts too, so a name in a hidden row would count and spoil the
        // comparison.
        IEnumerable<string> Words(string name) => dialog.Object.AllInChildren<Text>(inactive: true).Where(text => text.Object.Name == name)
            .Select(text => text.Value);
    }
}
