namespace Quorvin.Scene;

/// The place of a card, and the girl in front of it. Cards of the second highest rarity show only the place.
public sealed class CharacterDetailBackImage : Component
{
    [Layout] readonly Image background = null!, chara = null!;

    protected override void OnCreated() => chara.Object.Active = false;

    public void Set(Model.Master.Character card)
    {
        background.Object.Active = true;
        background.Picture = card.GetBackgroundSprite();
        chara.Object.Active = card.Rarity != Model.RarityEnum.SSR;
        if (chara.Object.Active) chara.Picture = card.GetCharacterSprite();
    }
}
