/*
 * Plays the pair album in a running game: turning its pages, choosing two girls to open their
 * common page, and the voice buttons there. The constructor stores one pair at level 3 before a
 * test opens a scene, and the tests count on that level. Album tests go in through Enter, the
 * voice test opens the detail scene directly. Game time moves only through the waits, so a check
 * stands right after the step or wait that it depends on.
 */
using Quorvin.Scene.BuddyAlbum;
using Quorvin.Tutorial;

namespace Quorvin.Scene;

public sealed class PairAlbumTests : GameFixture
{
    const int Left = 3, Right = 1;

    public PairAlbumTests()
    {
        // Has to be set before the album opens, or its tip could lie over the buttons the tests
        // press.
        TutorialData.SetTipsDisplayed(TutorialTipsType.BuddyAlbum, true);
        Player.Buddies.Set(new() { buddies = [new() { primaryProfileId = Right, secondaryProfileId = Left, level = 3, point = 100 }] });
    }

    /// <summary>
    /// Searched again at each access, so it follows the page now shown. Hidden items are left out,
    /// which is why a half-filled last page gives a smaller count.
    /// </summary>
    List<BuddyAlbumCharacterItem> Portraits =>
        [.. game.Host.World.Scenes.Find<BuddyAlbumView>()!.Object.AllInChildren<BuddyAlbumCharacterItem>().Where(item => item.Object.ActiveInTree)];

    static string NameOf(BuddyAlbumCharacterItem item) => item.Object.Find("characterName")!.Get<Text>()!.Value;
    static bool IsChosen(BuddyAlbumCharacterItem item) => item.Object.Find("selectIcon")!.Active;

    /// <summary>
    /// Without an id the album opens with nobody chosen beforehand. With one, that girl's portrait
    /// is already chosen.
    /// </summary>
    void Enter(int? first = null)
    {
        BuddyAlbumScene.ChangeScene(first is { } id ? new(id) : null);
        game.Until(() => game.Shows<BuddyAlbumScene>());
        game.Host.Seconds(1);
    }

    [Fact]
    public void Pages_turn_one_at_a_time_and_end()
    {
        Enter();
        string first = NameOf(Portraits[0]);
        game.Tap("nextButton");
        // Pressed again with no wait between, so both presses must count as one turn. Had they
        // turned two pages, the single step back would end on the second page and not show the
        // first name again.
        game.Tap("nextButton");
        game.Host.Seconds(1);
        string second = NameOf(Portraits[0]);
        game.Tap("backButton");
        game.Host.Seconds(1);
        Assert.Equal((first, false), (NameOf(Portraits[0]), first == second));

        // Eight drags from the first page reach the last of up to nine pages; drags beyond the end
        // must change nothing.
        for (int i = 0; i < 8; i++)
        {
            game.Host.Drag("book", -300, 0);
            game.Host.Seconds(1);
        }
        int regulars = Master.CharacterProfile.Count(profile => profile.constancy);
        // Twelve portraits fill a page. With 25 regulars the last page holds 24 % 12 + 1 = 1, with
        // 24 it holds 23 % 12 + 1 = 12, where a plain remainder would give 0.
        Assert.Equal((regulars - 1) % 12 + 1, Portraits.Count);
        Assert.False(game.Host.World.Scenes.Find<BuddyAlbumView>()!.NextButton.Object.Active);
        game.Tap("buddyColumnChangeButton");
        Assert.Equal((30, first), (Portraits.Count, NameOf(Portraits[0])));
    }

    [Fact]
    public void Two_girls_open_their_page_once_whatever_is_pressed_meanwhile()
    {
        Enter(Left);
        var (chosen, other) = (Portraits.Find(IsChosen)!, Portraits[0]);
        Assert.Equal("3", other.Object.Find("levelText")!.Get<Text>()!.Value);
        // Calls the handler itself, so the click arrives whatever the pointer could reach.
        // Clicking the chosen girl releases her, the next click takes her again, and the other
        // girl then completes the pair.
        chosen.OnClick!(Master.CharacterProfile.Get(Left)!);
        Assert.DoesNotContain(Portraits, IsChosen);
        chosen.OnClick(Master.CharacterProfile.Get(Left)!);
        other.OnClick!(Master.CharacterProfile.Get(Right)!);
        // The page is already on its way here, so neither the back key nor the column button may
        // stop it or open something else.
        game.Host.Key(Key.Escape);
        game.Tap("buddyColumnChangeButton");
        game.Until(() => game.Shows<BuddyAlbumDetailScene>());
        game.Host.Seconds(0.8f);
        // One step back must reach the album; a page opened twice would still be in the way.
        game.Host.Key(Key.Escape);
        game.Until(() => game.Shows<BuddyAlbumScene>());
        game.Host.Seconds(0.8f);
        Assert.DoesNotContain(Portraits, IsChosen);
    }

    [Fact]
    public void The_girl_on_the_button_calls_first_and_the_others_wait()
    {
        BuddyAlbumDetailScene.ChangeScene(new(Left, Right, Player.Buddies.GetByProfileId(Left, Right)));
        game.Until(() => game.Shows<BuddyAlbumDetailScene>());
        game.Host.Seconds(0.5f);
        var photos = game.Host.World.Scenes.Find<BuddyPairAlbumView>()!.Object.AllInChildren<BuddyPairElement>();
        // Level 3 opens the first three of the five photos.
        Assert.Equal([false, false, false, true, true], photos.Select(photo => photo.Object.Find("lockedImage")!.Active));
        var left = photos[1].Object.Find("primaryVoiceDialogueButton")!.Get<Button>()!;
        game.Tap("secondaryVoiceDialogueButton");
        game.Step();
        // The pressed side speaks first and the other side's button is locked meanwhile. It is
        // freed only after the second girl has spoken too.
        Assert.Equal((true, false, false), (Speaks("secondary"), Speaks("primary"), left.Interactable));
        game.Until(() => Speaks("primary"));
        game.Until(() => left.Interactable);
        Assert.False(Speaks("primary"));
        // The end of a call frees the buttons of open photos only; this photo is still locked by
        // the level.
        Assert.False(photos[3].Object.Find("primaryVoiceDialogueButton")!.Get<Button>()!.Interactable);

        bool Speaks(string side) => photos[1].Object.Find($"{side}Balloon")!.Active;
    }
}
