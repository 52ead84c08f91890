/*
 * Shows one profile of an album page and reports clicks on it through OnClick. SetCharacterProfile
 * comes first and fills or hides the place; SetFirstSelectCharacter then sets the marks that
 * depend on the chosen girl, and does nothing for an empty place.
 */
using Quorvin.Characters;
using CharacterProfile = Quorvin.Model.Master.CharacterProfile;

namespace Quorvin.Scene.BuddyAlbum;

/// A portrait in the album. Once the player has chosen a girl, it shows how well the two know each other.
public sealed class BuddyAlbumCharacterItem : Component
{
    CharacterProfile? characterProfile;

    [Layout] readonly Portrait characterImage = null!;
    [Layout] readonly Text characterName = null!;
    [Layout] readonly SceneObject storyIcon = null!, selectIcon = null!;
    [Layout] readonly BuddyLevel currentLevelIcon = null!;

    public Action<CharacterProfile>? OnClick { get; set; }

    protected override void OnCreated() => Get<Button>().OnOneClick(() => OnClick?.Invoke(characterProfile!));

    /// Null for an empty place.
    public void SetCharacterProfile(CharacterProfile? profile)
    {
        characterProfile = profile;
        Object.Active = profile != null;
        if (profile == null) return;
        characterImage.Person = PersonIds.Of(profile.id);
        characterName.Value = profile.CardName;
    }

    public void SetFirstSelectCharacter(CharacterProfile? first)
    {
        if (characterProfile == null) return;
        bool isFirst = first == characterProfile;
        selectIcon.Active = isFirst;
        Get<ButtonSound>()!.SetSe(isFirst ? Sound.Cancel : Sound.Press);
        // Level 0 stands for "no pair to show", either because nobody is chosen or because this is
        // the chosen girl herself, and hides the level icon.
        int level = first == null || isFirst ? 0 : Player.Buddies.GetByProfileId(first.id, characterProfile.id).level;
        currentLevelIcon.Object.Active = level > 0;
        if (level > 0) currentLevelIcon.Init(level);
        // The episode lookup gets the smaller id first, whichever girl was chosen first: 7 and 3
        // are asked for as 3 and 7.
        storyIcon.Active = first != null && !isFirst
            && Master.BuddyLevelEpisode.IsAnyLevelEpisodeByProfileID(Math.Min(first.id, characterProfile.id), Math.Max(first.id, characterProfile.id));
    }
}
