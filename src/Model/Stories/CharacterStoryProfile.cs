namespace Quorvin.Model;

public partial class CharacterStoryProfile
{
    public uint id;
    public int characterProfileId;
    public bool displayNew;
}
