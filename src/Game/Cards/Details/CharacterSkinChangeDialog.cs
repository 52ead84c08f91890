/*
 * Lets the player pick another picture for a card and stores the choice on the server. Show clears
 * the list and requests the girl's story characters, and InstantiateItems builds the items when
 * the answer arrives. Picking an item opens the submit button, and OnSubmit sends the choice and
 * closes the dialog with the result.
 */
namespace Quorvin.Scene;

/// Changes a card's picture to another one of the same girl. Answers true when it was changed.
public sealed class CharacterSkinChangeDialog : DialogBase<CharacterSkinChangeDialog, ICharacter, bool>
{
    /// The server refuses this picture.
    static readonly List<Reason> HandlingErrorCodes = [Reason.NotPossible];

    [Layout] readonly CharacterSkinListItem listItemTemplate = null!;
    [Layout] readonly ScrollView scrollView = null!;
    [Layout] readonly Button cancelButton = null!, submitButton = null!;

    ICharacter target = null!;
    /// <summary>
    /// Null until an item is picked. Show resets it, so a choice made for an earlier card can't be
    /// sent for this one.
    /// </summary>
    Model.Master.Character? selectedSkinCharacter;

    SceneObject Items => scrollView.Content!.Object;

    public override void Load()
    {
        cancelButton.OnOneClick(OnBackEvent);
        submitButton.OnOneClick(OnSubmit);
    }

    protected override void OnBackEvent() => Close(false);

    /// <summary>
    /// The target is stored before the request, because InstantiateItems reads it when the answer
    /// comes.
    /// </summary>
    public override void Show(ICharacter card)
    {
        (target, selectedSkinCharacter) = (card, null);
        submitButton.OpenUnless("NothingChosenYet");
        Items.DestroyChildren();
        NetworkManager.I.Connect(new TaskListInfo(new CharacterStoryCharactersTask(card.CharacterProfileId)) { OnSuccess = InstantiateItems });
    }

    void InstantiateItems()
    {
        // Clears again, so that an answer arriving after another one has filled the list doesn't
        // double the items.
        Items.DestroyChildren();
        // Missing story data gives an empty collection, and CardLooks then decides without any
        // collected characters.
        var collected = Player.CharacterStory.Data?.GetValueOrDefault(target.CharacterProfileId)?.characters.Select(story => story.characterId) ?? [];
        foreach (var look in CardLooks.Of(target.CharacterMaster!, collected))
            listItemTemplate.Object.Copy<CharacterSkinListItem>(Items).Set(look, OnSelectedOneItem, isCurrent: look.id == target.SkinCharacterId);
        scrollView.NormalizedPosition = new(0, 1);
    }

    void OnSelectedOneItem(Model.Master.Character look)
    {
        selectedSkinCharacter = look;
        submitButton.OpenUnless(null);
        // Visits the items without exception, so the one picked before loses its cursor.
        foreach (var item in Items.Children) item.Get<CharacterSkinListItem>()!.MarkIf(look);
    }

    /// <summary>
    /// Relies on the submit button staying closed until a picture is picked, since reading the id
    /// of null would throw. On failure the dialog answers false, so the caller doesn't redraw the
    /// picture, and the error is shown after closing.
    /// </summary>
    void OnSubmit() => NetworkManager.I.Connect(new TaskListInfo(new CharacterSkinTask(target.Id, selectedSkinCharacter!.id))
    {
        OnSuccess = () => Close(true),
        OnError = error =>
        {
            Close(false);
            NetworkManager.ShowApiErrorDialog(error, HandlingErrorCodes);
        },
    });
}
