/*
 * Asks about either one card or a person, sends the choice to the server and closes with the
 * outcome. The Argument kept by Show decides the rest: with a card, the text and the request
 * include that card, and without one they are built from the profile id alone. Refusing, going
 * back and an error give false.
 */
using Quorvin.Characters;
using Quorvin.Model.Master;

namespace Quorvin.Scene;

/// Asks whether this card, or this person whatever her cards, shall be the player's partner. True when she is.
public sealed class MyPageFavoriteSettingConfirmDialog : DialogBase<MyPageFavoriteSettingConfirmDialog, MyPageFavoriteSettingConfirmDialog.Argument, bool>
{
    public sealed record Argument(ICharacter? Character, int CharacterProfileId)
    {
        public Argument(ICharacter character) : this(character, character.CharacterProfileId) { }
        public Argument(int characterProfileId) : this(null, characterProfileId) { }
    }

    [Layout] readonly Portrait characterImage = null!;
    [Layout] readonly Text descriptionText = null!;
    [Layout] readonly Button okButton = null!, cancelButton = null!;

    Argument? argument;

    /// <summary>
    /// Takes the card's own profile first, and otherwise looks one up by id. The id is 0 until Show
    /// has run.
    /// </summary>
    CharacterProfile? ProfileMaster => argument?.Character?.ProfileMaster ?? Master.CharacterProfile.Get(argument?.CharacterProfileId ?? 0);

    public override void Load()
    {
        okButton.OnOneClick(Choose);
        cancelButton.OnOneClick(() => Close(false));
    }

    public override void Show(Argument argument)
    {
        this.argument = argument;
        // A card without a SkinCharacter also falls back to the person's portrait, though its text
        // still names the card.
        if (argument.Character?.SkinCharacter is { } card) characterImage.Picture = card.GetCharacterListLargeSprite();
        else characterImage.Person = PersonIds.Of(argument.CharacterProfileId);
        string name = ProfileMaster?.FullName ?? "";
        descriptionText.Value = argument.Character == null
            ? Localize.I.Format("MyPageFavoriteProfileSettingConfirmMessage", name)
            : Localize.I.Format("MyPageFavoriteSettingConfirmMessage", argument.Character.CharacterMaster?.asKnownAs ?? "", name);
    }

    protected override void OnBackEvent() => Close(false);

    void Choose()
    {
        ulong? card = argument!.Character?.Id;
        // Both tasks go out in one request. For a person without a card, the id is null and only
        // this first task is sent.
        List<ApiTask> tasks = [new MypageUpdateTask(card, argument.CharacterProfileId)];
        if (card is { } favourite) tasks.Add(new CharactersFavoriteTask(favourite));
        NetworkManager.I.Connect(new TaskListInfo(tasks)
        {
            OnSuccess = () =>
            {
                Close(true);
                DialogUtil.showOkDialog(Localize.I.Get("MypageFavoriteSettingResultTitle"), Localize.I.Get("MypageFavoriteSettingResultText"));
            },
            OnError = error =>
            {
                Close(false);
                NetworkManager.ShowApiErrorDialog(error);
            },
        });
    }
}
