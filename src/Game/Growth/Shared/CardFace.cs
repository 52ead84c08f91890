using Quorvin.Card;

namespace Quorvin.GUI;

/// A card, or only the shadow of what it will show.
public sealed class CardFace : Component
{
    [Layout] readonly Image picture = null!, shadow = null!;

    public void Show(Model.Master.Character card) => Show(card, isShadow: false);

    public void ShowShadow(Model.Master.Character card) => Show(card, isShadow: true);

    void Show(Model.Master.Character card, bool isShadow)
    {
        Get<MemberCard>()!.Rarity = card.Rarity;
        (picture.Object.Active, shadow.Object.Active) = (!isShadow, isShadow);
        if (isShadow) shadow.Picture = CardPictures.Of(card, CardPart.Girl);
        else picture.Picture = CardPictures.Of(card);
    }
}
