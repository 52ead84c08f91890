/*
 * Chooses whom to show from the player's data and shows either a card image or a live figure,
 * never both. Init takes the first it finds of the trusted card, the trusted girl and the team's
 * captain; with none of them, the layout stays unchanged. SetCharacter and SetProfile write the
 * names and switch the two pictures through Show, then load their own picture.
 */
using Quorvin.Characters;
using Quorvin.Model.Master;
using Character = Quorvin.Model.Character;

namespace Quorvin.Scene;

/// The player's partner: a card, or a girl when no card was chosen.
public sealed class FavoriteCharacter : Component
{
    [Layout] readonly CardFace characterImage = null!;
    [Layout] readonly LiveFigure characterView = null!;
    [Layout] readonly Text characterName = null!, characterAsKnownAs = null!;

    /// Without a partner, shows the captain.
    public void Init()
    {
        var home = Player.Mypage.Data?.mypage;
        if (home?.TrustedCharacter is { } partner) SetCharacter(partner);
        else if (home?.TrustedCharacterProfile is { } girl) SetProfile(girl);
        else if (Player.Team.Data?.order?.Captain is { } captain) SetCharacter(captain);
    }

    public void SetCharacter(Character character)
    {
        Show(character.ProfileMaster, character.CharacterMaster?.asKnownAs ?? "", asCard: true);
        if (character.SkinCharacter is { } card) characterImage.Show(card, character.isHallOfFame);
    }

    public void SetProfile(CharacterProfile profile)
    {
        // A girl without a card has no second name, and the empty text clears one shown before.
        Show(profile, "", asCard: false);
        characterView.Person = PersonIds.Of(profile.id);
    }

    void Show(CharacterProfile? profile, string knownAs, bool asCard)
    {
        (characterName.Value, characterAsKnownAs.Value) = (profile?.FullName ?? "", knownAs);
        (characterImage.Object.Active, characterView.Object.Active) = (asCard, !asCard);
    }
}
