using Quorvin.Dialog;

namespace Quorvin.Scene;

/// A player with her photos.
public sealed class PhotoTests : IDisposable
{
    readonly TestGame game = TestGame.Ready();

    public void Dispose() => game.Dispose();

    MemorialPhotoListItem[] Cells => [.. game.Host.World.Scenes.Find<PhotoList>()!.Object.AllInChildren<MemorialPhotoListItem>()];

    /// Girl, position, level and copies of each. Their ids are 1 and on.
    void Enter(params (int Girl, int Position, int Level, int Amount)[] photos)
    {
        game.Become("photos", new { memorialPhotos = photos.Select((photo, at) => new { id = at + 1, characterProfileId = photo.Girl, skillId = 81000 + photo.Position * 10 + photo.Level, canMixer = photo.Girl != 4, amount = photo.Amount }) });
        game.Become("items", new { items = new[] { new { itemType = "TrainingMaterial", itemId = 2, amount = 1 } } });
        game.Send(new MemorialPhotosTask(), new ItemsTask());
        SceneUtility.ChangeSceneByPath("memorialphoto");
        game.Until(() => game.Shows<MemorialPhotoScene>());
        game.Until(() => game.Shows<GuideDialog>());        // the first time somebody explains it
        game.Host.Seconds(1);
        BackActionManager.I.BackAction();
        game.Host.Seconds(1);
    }

    void Tap(int girl)
    {
        game.Host.World.Pointer.Tap(Cells.First(cell => cell.MemorialPhoto.characterProfileId == girl).Object.Find("button")!);
        game.Host.Seconds(0.6f);
    }

    void Tap(string name)
    {
        game.Tap(name);
        game.Host.Seconds(0.6f);
    }

    [Fact]
    public void Three_photos_become_one_and_nobody_leaves_before_it_was_seen()
    {
        Enter((1, 1, 2, 2), (2, 1, 3, 1), (3, 2, 1, 1));
        Tap("mixerButton");
        foreach (int girl in new[] { 1, 2, 1 }) Tap(girl);
        game.Host.SavePicture("/tmp/photos/t.png");
        Assert.True(game.Host.Find("mixButton").Get<Button>()!.Interactable);
        game.Tap("mixButton");
        game.Until(() => game.Shows<OkCancelDialog>());
        game.Host.Seconds(1);
        game.Tap("okButton");
        game.Until(() => game.Host.World.Scenes.Find<MixerAnimationView>() != null);
        game.Host.Seconds(0.5f);
        for (int i = 0; i < 2; i++)
        {
            BackActionManager.I.BackAction();
            game.Host.Seconds(0.7f);
        }
        game.Until(() => game.Shows<MemorialPhotoResultDialog>());
        game.Host.Seconds(1);
        Tap("closeButton");
        Assert.Null(DialogManager.FrontDialog);
        Assert.Equal([(1, 2, true), (3, 1, false)], Cells.Select(cell => (cell.MemorialPhoto.characterProfileId, cell.MemorialPhoto.Level, cell.MemorialPhoto.NewFlag)));
        Assert.False(game.Host.Find("mixButton").Get<Button>()!.Interactable);
    }

    [Fact]
    public void A_raised_photo_leaves_the_others_of_its_stack()
    {
        Enter((1, 1, 4, 2), (2, 1, 3, 1));
        Tap(2);
        Assert.Null(game.Host.World.Scenes.Find<DescriptionView>()!.Object.Find("levelupButton") is { ActiveInTree: true } ? "" : null);
        Tap(1);
        Tap("levelupButton");
        game.Host.Seconds(0.5f);
        Tap("submitButton");
        game.Until(() => game.Shows<MemorialPhotoResultDialog>());
        game.Host.Seconds(1);
        Tap("closeButton");
        Assert.Equal([(1, 5, true), (1, 4, false), (2, 3, false)], Cells.Select(cell => (cell.MemorialPhoto.characterProfileId, cell.MemorialPhoto.Level, cell.MemorialPhoto.NewFlag)));

        // Another look at what is left of it; the film is used up.
        Tap("mixerButton");
        Tap("descriptionButton");
        Tap("levelupButton");
        game.Host.Seconds(0.5f);
        Assert.False(game.Host.Find("submitButton").Get<Button>()!.Interactable);
    }

}
