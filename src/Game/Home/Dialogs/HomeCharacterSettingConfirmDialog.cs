/*
 * Shows a girl's picture and name and, after a yes, sends her id to the server. The dialog stays
 * open until the answer arrives and closes with true only on success; cancelling, going back and
 * an error give false.
 */
using Quorvin.PlayProfileVoice;

namespace Quorvin.Scene;

/// Asks whether this girl shall wait at home. True when she will.
public sealed class HomeCharacterSettingConfirmDialog : DialogBase<HomeCharacterSettingConfirmDialog, ICharacter, bool>
{
    [Layout] readonly Image characterImage = null!;
    [Layout] readonly Text descriptionText = null!;
    [Layout] readonly Button okButton = null!, cancelButton = null!;

    ICharacter? character;

    public override void Load()
    {
        okButton.OnOneClick(Choose);
        cancelButton.OnOneClick(() => Close(false));
    }

    public override void Show(ICharacter character)
    {
        this.character = character;
        characterImage.Picture = character.SkinCharacter?.GetCharacterListLargeSprite();
        descriptionText.Value = Localize.I.Format("HomeCharacterSettingConfirmMessage", character.CharacterMaster?.asKnownAs ?? "",
            character.ProfileMaster?.FullName ?? "");
    }

    protected override void OnBackEvent() => Close(false);

    /// <summary>
    /// Relies on Show having set the character. On success, the update of the voice settings runs
    /// before Close hands true to the caller.
    /// </summary>
    void Choose() => NetworkManager.I.Connect(new TaskListInfo(new HomeCharacterTask(character!.Id))
    {
        OnSuccess = () =>
        {
            HomeCharacterVoiceSettings.Update();
            Close(true);
            DialogUtil.showOkDialog(Localize.I.Get("HomeCharacterSettingResultTitle"), Localize.I.Get("HomeCharacterSettingResultText"));
        },
        OnError = error =>
        {
            Close(false);
            NetworkManager.ShowApiErrorDialog(error);
        },
    });
}
