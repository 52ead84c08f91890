using Quorvin.Card;

namespace Quorvin.GUI;

/// A card, or only the shadow of what it will show.
public sealed class CardFace : Component
{
    [Layout] readonly Image picture = null!, shadow = null!;

    public void Show(Model.Master.Character card, bool isHallOfFame = false) => Show(card, isHallOfFame, isShadow: false);

    public void ShowShadow(Model.Master.Character card) => Show(card, isHallOfFame: false, isShadow: true);

    void Show(Model.Master.Character card, bool isHallOfFame, bool isShadow)
    {
        (Get<MemberCard>()!.Rarity, Get<MemberCard>()!.HallOfFame) = (card.Rarity, isHallOfFame);
        (picture.Object.Active, shadow.Object.Active) = (!isShadow, isShadow);
        if (isShadow) shadow.Picture = CardPictures.Of(card, CardPart.Girl);
        else picture.Picture = CardPictures.Of(card);
    }
}
