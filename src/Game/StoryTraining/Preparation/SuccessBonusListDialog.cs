using Quorvin.Success;
using R3;

namespace Quorvin.Dialog;

/// The girls with a bonus in a training story.
public sealed class SuccessBonusListDialog : DialogBase<SuccessBonusListDialog, SuccessBonusListDialog.Argument, Unit>
{
    /// <param name="BaseOrder">Lists only girls of this line-up.</param>
    public sealed record Argument(int StoryId, SuccessOrder? BaseOrder = null)
    {
        /// Cards that become one another by awakening are listed once.
        public IEnumerable<Model.Master.SuccessBonus> Bonuses => Master.SuccessBonus.GetBonusListByStoryId(StoryId)
            .Where(bonus => BaseOrder == null || BaseOrder.Characters.Exists(place => place.Character is { } girl && bonus.IsFor(girl)))
            .DistinctBy(bonus => Master.Character.Get(bonus.characterId)?.characterProfileId);
    }

    [Layout] readonly SceneObject itemOrigin = null!, memberItems = null!;
    [Layout] readonly Button closeButton = null!;

    public override void Load() => closeButton.OnOneClick(OnBackEvent);

    public override void Show(Argument argument)
    {
        foreach (var bonus in argument.Bonuses) itemOrigin.Copy<SuccessBonusItem>(memberItems).Show(bonus);
    }
}
