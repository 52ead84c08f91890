namespace Quorvin.Model;

/// A girl with stories.
public partial class CharacterStoryProfile
{
    public uint id;
    public int characterProfileId;
    public bool displayNew;

    public Master.CharacterProfile? Master => Manager.Master.CharacterProfile.Get(characterProfileId);

    /// Unknown girls come last.
    public int Priority => Master?.priority ?? int.MinValue;
    public int Category => Master?.category ?? 0;
}
