namespace Quorvin.Scene.Drill;

/// A girl who practises. One of a pair shows how well the two know each other, once they do.
public sealed class DrillBulkCharacterItem : Component
{
    [Layout] readonly CharacterListItem characterImage = null!;
    [Layout] readonly SceneObject bond = null!;
    [Layout] readonly Text buddyLevel = null!;
    [Layout] readonly Text? promise;

    /// <param name="level">Null without a partner.</param>
    /// <param name="drill">What she can expect of it stands below her.</param>
    public void SetCharacter(ICharacter character, int? level, Model.Master.Drill? drill)
    {
        promise?.Value = drill == null ? "" : DrillPromise.Of(drill, character);
        (characterImage.TrainingButtonAvailable, characterImage.MemorialLinkButtonAvailable) = (true, true);
        characterImage.SetCharacter(character, skinOn: true);
        bond.Active = level > 0;
        buddyLevel.Value = $"{level}";
    }
}
