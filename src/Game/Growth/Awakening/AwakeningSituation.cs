namespace Quorvin.GUI;

/// The stars for a girl's awakenings: past ones shine, future ones are dark.
public sealed class AwakeningSituation : Component
{
    [Layout] readonly Marks stars = null!;
    [Layout] readonly SceneObject starAnimation = null!;

    public void SetCharacterId(int characterId)
    {
        SetNum(Master.Awakening.GetLimitAwakeningNum(characterId), Master.Awakening.GetCurrentAwakeningNum(characterId));
        UpdateStar(characterId);
    }

    public void SetNum(int limit, int currentNum) => (stars.Count, stars.Value, stars.On) = (limit, currentNum, Theme.Color("accent.500"));

    /// UR cards have a single special star.
    void UpdateStar(int characterId)
    {
        if (Master.Character.Get(characterId)?.Rarity == RarityEnum.UR) (stars.Count, stars.Value, stars.On) = (1, 1, Theme.Color("#E0408A"));
    }

    public void PlayStarAnimation()
    {
        starAnimation.Active = false;
        starAnimation.Active = true;
        stars.Rect.ScaleTo(2, 0.3f).From().Ease(Ease.OutBack);
    }
}
