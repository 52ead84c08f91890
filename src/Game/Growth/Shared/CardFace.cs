using Quorvin.Card;

namespace Quorvin.GUI;

/// A card. For an awakening that is still to come, a silhouette in the next frame.
public sealed class CardFace : Component
{
    [Layout] readonly Image picture = null!, shadow = null!;

    /// Lets a worker thread draw a card that will be shown here.
    public Task Prepare(Model.Master.Character card) => CardPictures.Of(card).Prepare(picture.Rect.Size * Rect.Scale.Y * World.Current.PixelScale);

    public void Show(Model.Master.Character card, bool isHallOfFame = false)
    {
        SetFrame(card.Rarity, isHallOfFame, isShadow: false);
        picture.Picture = CardPictures.Of(card);
    }

    /// Shows her current picture, which may be that of another card. The frame is that of her own card.
    public void Show(Character girl, bool isHallOfFame)
    {
        Show(girl.SkinCharacter ?? girl.CharacterMaster!, isHallOfFame);
        Get<MemberCard>()!.Rarity = girl.Rarity;
    }

    /// Uses her current pose, so that the new one stays a surprise.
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
