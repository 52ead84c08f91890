using Quorvin.Model;
using CharacterProfile = Quorvin.Model.Master.CharacterProfile;

namespace Quorvin.Scene;

/// Everything about one girl.
[SceneManifest("CharacterPortalDetail")]
public sealed partial class CharacterPortalDetailScene : SceneBase<CharacterPortalDetailScene, CharacterPortalDetailScene.Argument>
{
    public enum ViewMode { Menu, Story, Voice, Mission, Recommend, TownMap }

    /// The girls that one can swipe to, and those whom the portal knows, are asked for when nobody gives them.
    public sealed record Argument(int ProfileId, ViewMode ViewMode = ViewMode.Menu)
    {
        public List<CharacterProfile>? ProfileList { get; init; }
        public PortalProfiles? ValidateProfileList { get; init; }

        public CharacterProfile? CharacterProfile => Master.CharacterProfile.Get(ProfileId);
        public bool ValidateProfile => ValidateProfileList?.Validate(ProfileId) == true;
        public List<int> SameCharacterProfileIds => Master.CharacterProfile.GetSameCharacterProfileIdsByProfileId(ProfileId);
    }
}
