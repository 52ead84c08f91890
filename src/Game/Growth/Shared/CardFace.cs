using Quorvin.Card;

namespace Quorvin.GUI;

/// A card, or in the frame of the next one the shadow of the girl who is still to awaken.
public sealed class CardFace : Component
{
    [Layout] readonly Image picture = null!, shadow = null!;

    /// Has a worker draw a card that will be shown here.
    public Task Prepare(Model.Master.Character card) => CardPictures.Of(card).Prepare(picture.Rect.Size * Rect.Scale.Y * World.Current.PixelScale);

    public void Show(Model.Master.Character card, bool isHallOfFame = false)
    {
        SetFrame(card.Rarity, isHallOfFame, isShadow: false);
        picture.Picture = CardPictures.Of(card);
    }

    /// In the picture that she wears. The frame stays her own.
    public void Show(Character girl, bool isHallOfFame)
    {
        Show(girl.SkinCharacter ?? girl.CharacterMaster!, isHallOfFame);
        Get<MemberCard>()!.Rarity = girl.Rarity;
    }

    /// She stands there as she is now: how she will stand is the surprise.
    public void ShowShadow(Model.Master.Character before, Model.Master.Character after)
    {
        SetFrame(after.Rarity, isHallOfFame: false, isShadow: true);
        shadow.Picture = CardPictures.Of(before, CardPart.Shadow);
    }

    void SetFrame(RarityEnum rarity, bool isHallOfFame, bool isShadow)
    {
        (Get<MemberCard>()!.Rarity, Get<MemberCard>()!.HallOfFame) = (rarity, isHallOfFame);
        (picture.Object.Active, shadow.Object.Active) = (!isShadow, isShadow);
    }
}
