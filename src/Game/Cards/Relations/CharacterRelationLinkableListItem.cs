namespace Quorvin.Dialog.RelationChecker;

/// A card to which the current one can be linked.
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
        rarityPlate.Rarity = card.Rarity;       // her picture may be that of another card
        (nameText.Value, subNameText.Value) = (card.ProfileMaster?.FullName ?? "", card.CharacterMaster?.asKnownAs ?? "");
    }
}
