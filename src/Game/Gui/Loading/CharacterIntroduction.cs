using Quorvin.Characters;

namespace Quorvin.GUI;

/// A tip that introduces one of the girls.
public sealed class CharacterIntroduction : Component
{
    [Layout] readonly Portrait figure = null!;
    [Layout] readonly Text name = null!, birthday = null!, interest = null!, description = null!;

    /// False while the player can't read anything about her yet.
    public bool Show(int profileId)
    {
        if (Master.CharacterProfile.Get(profileId) is not { IsInPlayersLanguage: true } profile) return false;
        figure.Person = PersonIds.Of(profileId);
        (name.Value, birthday.Value, interest.Value, description.Value) = (profile.FullName, profile.birthday, profile.interest, profile.description);
        return true;
    }
}
