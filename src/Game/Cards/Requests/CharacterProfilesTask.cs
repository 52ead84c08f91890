using Quorvin.Model;

namespace Quorvin.Network;

/// How much the girls trust the player.
public class CharacterProfilesTask() : ApiTask<PlayerCharacterProfiles>(Get, "/character_profiles")
{
    protected override void UpdateModel() => Player.CharacterProfiles.Set(Answer);
}
