namespace Quorvin.Dialog.RelationChecker;

/// Somebody with a place for a bond.
public sealed class CharacterRelationLinkableListItem : Component
{
    [Layout] readonly CharacterThumbnailBasis character = null!;
    [Layout] readonly RarityPlate rarityPlate = null!;
    [Layout] readonly Text nameText = null!, subNameText = null!;
    [Layout] readonly Button linkButton = null!;

    public void Set(Character card)
    {
        linkButton.OnOneClick(() => SceneManager.I.CurrentScene!.Leave(() => MemorialLinkScene.ChangeScene(card)));
        character.SetCharacter(card, skinOn: true);
        rarityPlate.Rarity = card.Rarity;       // she may wear the picture of another card
        (nameText.Value, subNameText.Value) = (card.ProfileMaster?.FullName ?? "", card.CharacterMaster?.asKnownAs ?? "");
    }
}
