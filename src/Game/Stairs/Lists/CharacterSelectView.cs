/*
 * Builds one CharacterSelectItem for each playable girl of the school and passes the chosen
 * profile id to the caller.
 */
using System.Numerics;

namespace Quorvin.Scene.Stair;

/// All girls of the player's school.
public sealed class CharacterSelectView : Component
{
    const int OwnSchool = 1;

    [Layout] readonly ScrollView list = null!;
    [Layout] readonly SceneObject content = null!;
    [Layout] readonly CharacterSelectItem characterSelectItem = null!;

    public void ScrollToTop() => list.NormalizedPosition = Vector2.UnitY;

    /// <param name="onSelected">Receives the id of her profile.</param>
    public void Set(Action<int> onSelected)
    {
        // Old items go first, so a second call doesn't double the list.
        content.DestroyChildren();
        // Higher priority comes first; equal ones keep the order of the master data.
        foreach (var profile in Master.CharacterProfile.PlayableCharacterProfiles.Where(profile => profile.category == OwnSchool)
            .OrderByDescending(profile => profile.priority))
            characterSelectItem.Object.Copy<CharacterSelectItem>(content).SetProfile(profile, onSelected);
    }
}
