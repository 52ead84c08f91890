namespace Quorvin.Scene.Drill;

/// A girl who practices. Girls in a pair show how well they know each other.
public sealed class DrillBulkCharacterItem : Component
{
    [Layout] readonly CharacterListItem characterImage = null!;
    [Layout] readonly SceneObject bond = null!;
    [Layout] readonly Text buddyLevel = null!;
    [Layout] readonly Text? promise;

    /// <param name="level">Null without a partner.</param>
    /// <param name="drill">Shows below her what she can gain from it.</param>
    public void SetCharacter(ICharacter character, int? level, Model.Master.Drill? drill)
    {
        promise?.Value = drill == null ? "" : DrillPromise.Of(drill, character);
        (characterImage.TrainingButtonAvailable, characterImage.MemorialLinkButtonAvailable) = (true, true);
        characterImage.SetCharacter(character, skinOn: true);
        bond.Active = level > 0;
        buddyLevel.Value = $"{level}";
    }
}
