namespace Quorvin.GUI;

/// Shows the moving mark of a card's rarity, and whether she has awakened.
public sealed class RarityAnimationIcon : Component
{
    [Layout] readonly TemplatePresenter[] rarityPresenters = [];
    [Layout] readonly Image? awakening;

    public void Set(ICharacter character)
    {
        for (int i = 0; i < rarityPresenters.Length; i++) rarityPresenters[i].Object.Active = i == (int)character.Rarity;
        awakening?.Object.Active = character.IsAwaked();
    }
}
