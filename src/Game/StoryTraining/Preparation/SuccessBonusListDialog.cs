using Quorvin.Success;
using R3;

namespace Quorvin.Dialog;

/// Whom a training story rewards.
public sealed class SuccessBonusListDialog : DialogBase<SuccessBonusListDialog, SuccessBonusListDialog.Argument, Unit>
{
    /// <param name="BaseOrder">Only what this line-up has of them.</param>
    public sealed record Argument(int StoryId, SuccessOrder? BaseOrder = null)
    {
        /// Of a girl whose card can awaken, one is enough.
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
