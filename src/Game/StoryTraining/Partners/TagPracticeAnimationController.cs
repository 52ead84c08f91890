namespace Quorvin.SuccessCardGame.UI;

/// The friend who accompanies a partner. She is highlighted while both are present.
public sealed class TagPracticeAnimationController : SuccessCardAnimationController
{
    [Layout] readonly Image tagPartnerIcon = null!;

    public void Show(ISpecialPractice partner)
    {
        int friend = partner.Model.TryGetTagPartnerProfileId() ?? 0;
        tagPartnerIcon.Picture ??= IconAtlasManager.I.GetCardThumbnailSmall($"thum_1{friend:D2}0013_small");
        tagPartnerIcon.Get<Hint>()!.Words = Localize.I.Format("SuccessPartnerFriend", Master.CharacterProfile.Get(friend)?.firstName);
        SetBool("Together", partner.Tag == TagStatus.On);
    }
}
