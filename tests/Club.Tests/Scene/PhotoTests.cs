/*
 * Plays the photo list and the mixer against a server whose photos each test lays down itself.
 * Enter writes the photos and one training item to the server, fetches them and opens the scene,
 * so anything else the server should know has to be set before it. After that the tests tap by
 * girl, and read the result from the cells in their order or from the player's data. Mix confirms
 * a mix but leaves the waiting for its animation to the caller.
 */
namespace Quorvin.Scene;

/// A player's photos.
public sealed class PhotoTests : GameFixture
{
    /// <summary>
    /// Read anew at each access and in the order of the scene tree, which the tests take as the
    /// order of the list.
    /// </summary>
    MemorialPhotoListItem[] Cells => [.. game.Host.World.Scenes.Find<PhotoList>()!.Object.AllInChildren<MemorialPhotoListItem>()];

    int[] Shown => [.. Cells.Select(cell => cell.MemorialPhoto.characterProfileId)];

    /// The server has mixed the photos, but its answer is lost.
    sealed class LosesFirstMix() : DelegatingHandler(new SocketsHttpHandler { UseProxy = false })
    {
        // Counts only requests whose path ends in /mix, and only once their answer has arrived.
        public int Sent { get; private set; }

        protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken end)
        {
            // The answer is awaited before the line is cut, so the server has already done the mix
            // when the game sees a failure.
            var answer = await base.SendAsync(request, end);
            // The count rises only for a mix, because || stops at the first true part. The first
            // mix makes it 1 and falls through to the exception, the second makes it 2 and is
            // answered.
            if (!request.RequestUri!.AbsolutePath.EndsWith("/mix") || ++Sent > 1) return answer;
            answer.Dispose();
            throw new HttpRequestException("The line is cut");
        }
    }

    /// The girl, position, level and number of copies for each. Their ids begin with 1.
    void Enter(params (int Girl, int Position, int Level, int Amount)[] photos)
    {
        // The skill id carries position and level: position 1 at level 2 gives 81000 + 10 + 2 =
        // 81012. Girl 4 is the one whose photos can't be mixed.
        game.Become("photos",
            new { memorialPhotos = photos.Select((photo, at) => new { id = at + 1, characterProfileId = photo.Girl, skillId = 81000 + photo.Position * 10
                + photo.Level, canMixer = photo.Girl != 4, amount = photo.Amount }) });
        game.Become("items", new { items = new[] { new { itemType = "TrainingMaterial", itemId = 2, amount = 1 } } });
        // The game learns of the new state only by asking, so this must follow both Become calls
        // and precede the scene.
        game.Send(new MemorialPhotosTask(), new ItemsTask());
        SceneUtility.ChangeSceneByPath("memorialphoto");
        game.Until(() => game.Shows<MemorialPhotoScene>());
        game.Until(() => game.Shows<GuideDialog>());        // the first time it is explained
        game.Host.Seconds(1);
        // Closes the guide, which would otherwise lie over the list.
        BackActionManager.I.BackAction();
        game.Host.Seconds(1);
    }

    void Tap(SceneObject thing)
    {
        game.Host.World.Pointer.Tap(thing);
        game.Host.Seconds(0.6f);
    }

    /// <summary>
    /// Takes the girl's first cell in the list and throws if she has none there, for example
    /// because a filter hides her.
    /// </summary>
    void Tap(int girl) => Tap(Cells.First(cell => cell.MemorialPhoto.characterProfileId == girl).Object.Find("button")!);

    [Fact]
    public void Three_photos_become_one_and_nobody_leaves_before_it_was_seen()
    {
        Enter((1, 1, 2, 2), (2, 1, 3, 1), (3, 2, 1, 1));
        Tap("mixerButton");
        // Both copies of girl 1 and the only one of girl 2 fill the three places. Girl 3 stays out
        // and must be unchanged at the end.
        foreach (int girl in new[] { 1, 2, 1 }) Tap(girl);
        Assert.True(game.Host.Find("mixButton").Get<Button>()!.Interactable);
        Mix();
        game.Until(() => game.Host.World.Scenes.Find<MixerAnimationView>() != null);
        // Tab key and back key are pressed four times during the animation; the result dialog must
        // still come.
        for (int i = 0; i < 4; i++)
        {
            game.Host.World.Input.PressKey(Key.Q);      // to the other tab
            BackActionManager.I.BackAction();
            game.Host.Seconds(0.7f);
        }
        game.Until(() => game.Shows<MemorialPhotoResultDialog>());
        game.Host.Seconds(1);
        Tap("closeButton");
        Assert.Null(DialogManager.FrontDialog);
        Assert.Equal([(1, 2, true), (3, 1, false)],
            Cells.Select(cell => (cell.MemorialPhoto.characterProfileId, cell.MemorialPhoto.Level, cell.MemorialPhoto.NewFlag)));
        Assert.False(game.Host.Find("mixButton").Get<Button>()!.Interactable);
    }

    [Fact]
    public void A_photo_says_whom_and_what_it_shows_and_how_many_stars_have_yet_to_come()
    {
        Enter((2, 1, 3, 1));
        var panel = game.Host.World.Scenes.Find<DescriptionView>()!.Object;
        Assert.Equal((Master.CharacterProfile.Get(2)!.FullName, Master.MemorialPhotoLootBox.Get(2)!.title),
            (panel.Find("girlName")!.Get<Text>()!.Value, panel.Find("photoTitle")!.Get<Text>()!.Value));
        // CountBy groups the five stars by picture, beginning with that of star1. Level 3 gives
        // three of one picture and two of the other.
        Assert.Equal([3, 2], Enumerable.Range(1, 5)
            .Select(star => panel.Find("photoFrame")!.Find($"star{star}")!.Get<Image>()!.Picture!.Name).CountBy(star => star).Select(kind => kind.Value));
    }

    void Mix()
    {
        game.Tap("mixButton");
        game.Until(() => game.Shows<OkCancelDialog>());
        game.Host.Seconds(1);
        game.Tap("okButton");
    }

    [Fact]
    public void A_mix_whose_answer_was_lost_makes_one_photo()
    {
        Enter((1, 1, 2, 3));
        var line = new LosesFirstMix();
        // Exchanged only after Enter, so the photos have been loaded over the usual line.
        WebRequestHelper.Client = new(line);
        Tap("mixerButton");
        for (int i = 0; i < 3; i++) Tap(1);
        Mix();
        game.Until(() => game.Host.World.Scenes.Find<MixerAnimationView>() != null);
        // The mix was sent twice, yet three copies became one photo with one copy: the repetition
        // must not mix again.
        Assert.Equal((2, 1), (line.Sent, Assert.Single(Player.MemorialPhoto.MemorialPhotos!).amount));
    }

    [Fact]
    public void Only_the_last_copy_of_a_photo_in_use_is_asked_for()
    {
        game.Become("card/0000000001", new { characterId = 1010024, level = 60 });
        // Ties photo 1 to a bond. Its value2, 81012, is the skill id that Enter gives to girl 1 at
        // position 1 and level 2.
        game.Become("bonds",
            new { memorialLinks = new[] { new { id = 1, userCharacterId = 1, userMemorialPhotoId = 1, level = 1,
                levelAffectedLinkCharaExcessCount = 1, value2 = 81012 } } });
        game.Send(new CharactersTask(), new MemorialLinkTask());
        Enter((1, 1, 2, 2), (2, 1, 1, 1));
        Tap("mixerButton");
        Tap(1);
        // One of the two copies is in use, so the first can be laid down without a question. Only
        // the second tap reaches the copy in the bond.
        Assert.Null(DialogManager.FrontDialog);
        Tap(1);
        Tap("cancelButton");
        // Refusing leaves the bond as it was. Agreeing further down dissolves it before anything
        // is mixed.
        Assert.True(Player.MemorialPhoto.GetPhotoById(1)!.IsInLink);
        Tap(2);
        Tap(1);
        Tap("okButton");
        game.Until(() => game.Host.Find("mixButton").Get<Button>()!.Interactable);
        Assert.False(Player.MemorialPhoto.GetPhotoById(1)!.IsInLink);
    }

    [Fact]
    public void A_raised_photo_leaves_the_others_of_its_stack()
    {
        Enter((1, 1, 4, 2), (2, 1, 3, 1));
        Tap(2);
        // The pattern fails for a missing button as well as for a hidden one, so both pass here.
        Assert.False(game.Host.World.Scenes.Find<DescriptionView>()!.Object.Find("levelupButton") is { ActiveInTree: true });
        Tap(1);
        Tap("levelupButton");
        game.Host.Seconds(0.5f);
        Tap("submitButton");
        game.Until(() => game.Shows<MemorialPhotoResultDialog>());
        game.Host.Seconds(1);
        Tap("closeButton");
        // Only one of the two copies rises from 4 to 5 and counts as new; the other stays behind
        // as an entry of its own.
        Assert.Equal([(1, 5, true), (1, 4, false), (2, 3, false)],
            Cells.Select(cell => (cell.MemorialPhoto.characterProfileId, cell.MemorialPhoto.Level, cell.MemorialPhoto.NewFlag)));

        // Opens the mixer again with what is left; the film has been used up.
        Tap("mixerButton");
        Tap("descriptionButton");
        Tap("levelupButton");
        game.Host.Seconds(0.5f);
        Tap("routesButton");
        game.Until(() => game.Shows<ItemObtainingRouteDialog>());
    }

    [Fact]
    public void Photos_that_can_t_be_mixed_stay_in_the_list_once_they_were_asked_for()
    {
        Enter((4, 1, 2, 1));
        Tap("mixerButton");
        // The only photo can't be mixed, so the mixer starts with an empty list and its notice.
        Assert.Equal(Localize.I.Get("MemorialPhotoNoneMixable"), game.Host.Find("emptyNotice").Find("label")!.Get<Text>()!.Value);
        Tap("filteringButton");
        Tap("excludeSettingButton");
        Tap(game.Host.World.Scenes.Find<FilterSettings>()!.Object.AllInChildren<FilterButton>()[0].Object);
        Tap("submitButton");
        Assert.Equal([4], Shown);
    }

    [Fact]
    public void A_photo_that_can_t_be_laid_down_says_why()
    {
        Enter((1, 1, 2, 1), (2, 1, 2, 3), (4, 1, 2, 1));
        Tap("mixerButton");
        // Otherwise the mixer would hide girl 4 and there would be no cell to tap.
        MemorialPhotoFilterSettings.ReplaceSettings(new() { excludeUnMixable = false });
        game.Step();
        Assert.Equal("MemorialPhotoUnmixable", Refusal(4));
        Tap(1);
        Assert.Equal("MixerPhotoChosen", Refusal(1));
        Tap(2);
        // Two copies of girl 2 take the places left beside girl 1. Her third copy is still free,
        // so the next refusal is due to the full mixer and not to a lack of copies.
        Tap(2);
        Assert.Equal("MixerFull", Refusal(2));

        // Taps the girl and turns the words of the note back into their key, so the test doesn't
        // depend on the language. Gives null when the words belong to none of the three.
        string? Refusal(int girl)
        {
            Tap(girl);
            string? words = game.Host.World.Scenes.Find<PassingNote>()?.Object.InChildren<Text>()!.Value;
            return Array.Find(["MemorialPhotoUnmixable", "MixerPhotoChosen", "MixerFull"], key => Localize.I.Get(key) == words);
        }
    }

    [Fact]
    public void The_first_tap_on_a_filter_shows_that_one_alone()
    {
        Enter((1, 1, 3, 1), (2, 2, 5, 1), (3, 3, 1, 1), (4, 1, 2, 1), (99, 2, 5, 1));       // the last girl isn't known yet
        // Highest level first: 5, 3, 2, 1. Girl 99 comes last in spite of her level 5.
        Assert.Equal([2, 1, 4, 3, 99], Shown);
        Tap("filteringButton");
        var positions = game.Host.World.Scenes.Find<FilterSettings>()!.Object.AllInChildren<FilterButton>().Take(9).ToArray();
        Tap(positions[1].Object);
        Assert.Equal([2], positions.Where(button => button.Toggle.IsOn).Select(button => button.Id));
        // Tapping the only one that is on switches the others on again, so the filter can't end up
        // empty.
        Tap(positions[1].Object);
        Assert.True(positions.All(button => button.Toggle.IsOn));
        foreach (int place in new[] { 1, 0 }) Tap(positions[place].Object);
        // The taps chose positions 2 and 1, but the list keeps its five photos until they are
        // submitted.
        Assert.Equal(5, Shown.Length);
        Tap("submitButton");
        Assert.Equal([2, 1, 4, 99], Shown);
        Tap("sortButton");
        // Now lowest level first: 2, 3, 5. The unknown girl stays last in this direction too.
        Assert.Equal([4, 1, 2, 99], Shown);
        Tap("mixerButton");
        Assert.Equal([1, 2, 99], Shown);        // one of them can't be mixed

        Tap("filteringButton");
        Tap("resetButton");
        Tap(positions[0].Object);
        BackActionManager.I.BackAction();
        game.Host.Seconds(1);
        // Going back drops the tap on position 1, which would have left girl 1 alone, but the
        // reset before it holds. All positions are shown, highest level first, without the
        // unmixable girl 4.
        Assert.Equal([2, 1, 3, 99], Shown);

        // When a bond changes its photo, the current one comes first, whatever the filter.
        MemorialPhotoFilterSettings.ReplaceSettings(new() { filterPositions = [1, 3] });
        game.Host.World.Scenes.Find<PhotoList>()!.Init(Player.MemorialPhoto.MemorialPhotos!, detachPhotoId: 4);
        game.Step();
        // The positions in the setting are those left out: 1 and 3 are hidden, 2 remains. Photo 4
        // is at position 1 and is shown all the same, because it is the one to detach.
        Assert.Equal([4, 2, 99], Shown);
        Assert.True(game.Host.Find("detachIcon").ActiveInTree && game.Host.Find("linked").ActiveInTree);
    }
}
