namespace Quorvin.GUI;

/// Shows a girl's name as it is drawn for her, or else as text.
public sealed class BondsCharacterNameSetter : Component
{
    const string NamedSpriteCollectionPath = "Drill/Sprite/DrillSpriteCollection";
    const int MaxNameLength = 8;

    [Layout] readonly RuntimeSpriteSetter spriteSetter = null!;
    [Layout] readonly Text? altText;

    /// <param name="isClampEnabled">Long names make do with the family name.</param>
    public void SetByProfileId(int profileId, bool isClampEnabled)
    {
        spriteSetter.SetSpriteCollectionPath(NamedSpriteCollectionPath);
        spriteSetter.SetSpriteName($"drill_bonds_charactername_{profileId:D4}");
        bool drawn = !spriteSetter.SpriteEmpty;
        spriteSetter.Object.Active = drawn;
        if (altText == null) return;
        altText.Object.Active = !drawn;
        if (drawn) return;
        var profile = Master.CharacterProfile.Get(profileId);
        altText.Value = profile == null ? "" : isClampEnabled && profile.FullName.Length > MaxNameLength ? profile.lastName : profile.FullName;
    }
}
