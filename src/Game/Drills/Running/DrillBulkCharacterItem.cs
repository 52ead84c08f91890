namespace Quorvin.Scene.Drill;

/// A girl who practises. One of a pair shows how well the two know each other.
public sealed class DrillBulkCharacterItem : Component
{
    [Layout] readonly CharacterListItem characterImage = null!;
    [Layout] readonly SceneObject bond = null!;
    [Layout] readonly Text buddyLevel = null!;

    /// <param name="level">Null without a partner.</param>
    public void SetCharacter(ICharacter character, int? level)
    {
        (characterImage.TrainingButtonAvailable, characterImage.MemorialLinkButtonAvailable) = (true, true);
        characterImage.SetCharacter(character, skinOn: true);
        bond.Active = level != null;
        buddyLevel.Value = $"{level}";
    }
}
