using Quorvin.Card;

namespace Quorvin.GUI;

/// A card, or only the shadow of what it will show.
public sealed class CardFace : Component
{
    [Layout] readonly Image picture = null!, shadow = null!;

    /// Has a worker draw a card that will be shown here.
    public Task Prepare(Model.Master.Character card) => CardPictures.Of(card).Prepare(picture.Rect.Size * Rect.Scale.Y * World.Current.PixelScale);

    public void Show(Model.Master.Character card, bool isHallOfFame = false) => Show(card, isHallOfFame, isShadow: false);

    /// In the picture that she wears. The frame stays her own.
    public void Show(Character girl, bool isHallOfFame)
    {
        Show(girl.SkinCharacter ?? girl.CharacterMaster!, isHallOfFame);
        Get<MemberCard>()!.Rarity = girl.Rarity;
    }

    public void ShowShadow(Model.Master.Character card) => Show(card, isHallOfFame: false, isShadow: true);

    void Show(Model.Master.Character card, bool isHallOfFame, bool isShadow)
    {
        (Get<MemberCard>()!.Rarity, Get<MemberCard>()!.HallOfFame) = (card.Rarity, isHallOfFame);
        (picture.Object.Active, shadow.Object.Active) = (!isShadow, isShadow);
        if (isShadow) shadow.Picture = CardPictures.Of(card, CardPart.Shadow);
        else picture.Picture = CardPictures.Of(card);
    }
}
