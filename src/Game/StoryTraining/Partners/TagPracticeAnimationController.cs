namespace Quorvin.SuccessCardGame.UI;

/// The friend with whom a partner comes. She is bright while both are there.
public sealed class TagPracticeAnimationController : SuccessCardAnimationController
{
    [Layout] readonly Image tagPartnerIcon = null!;

    public void Show(ISpecialPractice partner)
    {
        tagPartnerIcon.Picture ??= IconAtlasManager.I.GetCardThumbnailSmall($"thum_1{partner.Model.TryGetTagPartnerProfileId():D2}0013_small");
        SetBool("Together", partner.Tag == TagStatus.On);
    }
}
