/*
 * Shows one candidate in detail and carries the choice through to its end. Set fills the view and
 * remembers the girl; the OK button then reports her as the choice, plays her introduction and
 * last opens the result view. The steps are joined by callbacks and take her from characterMaster,
 * so Set has to run before Choose, and the girl must stay the same until ShowResult has read her.
 */
using Quorvin.Card;
using Quorvin.Characters;
using Quorvin.Dirarorev.Data;
using Quorvin.Tutorial;

namespace Quorvin.Scene;

/// The details of one girl, and the question whether to choose her.
public sealed class GiftSelectListView : Component
{
    [Layout] readonly Button okButton = null!, cancelButton = null!;
    [Layout] readonly LiveFigure figure = null!;
    [Layout] readonly Image place = null!;
    [Layout] readonly MemberCard card = null!;
    [Layout] readonly Text nameText = null!, asKnownAsText = null!, descriptionText = null!, debutText = null!, strengthsText = null!;
    [Layout] readonly AbilityRow abilities = null!, abilitiesOfOther = null!;
    [Layout] readonly GiftSelectResultView giftSelectResultView = null!;

    /// The list of all candidates.
    [Layout] readonly SceneObject giftSelectListView = null!;

    Model.Master.Character? characterMaster;

    protected override void OnCreated()
    {
        okButton.OnOneClick(Choose);
        cancelButton.OnOneClick(Close);
    }

    public void Set(Model.Master.Character character)
    {
        characterMaster = character;
        Object.Active = true;
        figure.Shot = Match.Bearing.Greeting(figure.Shot, character);
        place.Picture = CardPictures.Of(character, CardPart.Place);
        card.Show(character);
        asKnownAsText.Value = character.asKnownAs;
        strengthsText.Value = Localize.I.Get($"GiftStrength{character.characterProfileId}");
        if (character.GetCharacterProfile() is { } girl) (nameText.Value, descriptionText.Value) = (girl.FullName, girl.description);
        // Her ranks are those of a card at the newcomer level, built here from the master data.
        // The girl she is compared with shows the values of her own card in the team.
        abilities.Show(character.CreateCharacter(SharedConstants.I.tutorial.newcomerLevel));
        ShowDebut((Position.Index)character.thumbnailPrimaryPosition);
    }

    /// Compares her with the girl whose position she takes.
    void ShowDebut(Position.Index place)
    {
        // Null when no cell of the team has this position, or when the cell is empty. The second
        // row is then hidden, because AbilityRow needs a girl, but the debut text is still
        // written, without a name.
        var other = Player.Team.GetTeamCharacters().Find(cell => cell.Position == place)?.Character;
        abilitiesOfOther.Object.Active = other != null;
        if (other != null) abilitiesOfOther.Show(other);
        debutText.Value = Localize.I.Format("GiftDebut", Position.GetPositionName(place).ToLowerInvariant(), other?.ProfileMaster?.firstName);
    }

    public void Close() => Object.Active = false;

    /// <summary>
    /// The story starts from the callback, not from the press itself. The id sent is that of the
    /// card, while ShowEpisode looks up the story by her profile.
    /// </summary>
    void Choose() => TutorialManager.I.PassageCheckPoint(TutorialProgress.CharacterGiftDone, ShowEpisode, characterMaster!.id);

    // She has only just joined, and her stories take place later.
    void ShowEpisode() => DirarorevMainScene.ChangeScene(new DirarorevParameter
    {
        File = Model.Master.Episode.IntroductionOf(characterMaster!.characterProfileId),
        EnableSkipAll = true,
        FinishCallback = ShowResult,
    }, SceneOption.Additive);

    void ShowResult()
    {
        giftSelectResultView.Object.Active = true;
        // Takes over the text that ShowDebut wrote, so both views name the same position.
        giftSelectResultView.SetCharacter(characterMaster!, debutText.Value);
        Close();
        giftSelectListView.Active = false;
    }
}
