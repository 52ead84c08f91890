/*
 * Raises a talent by one or more levels through a request to the server. WithStones sends it at
 * once, while WithStars first asks for confirmation with the price in gems. Both end in Request,
 * which runs the caller's action only on success.
 */
using R3;

namespace Quorvin.Scene;

/// Buys higher levels of a talent, with spirit stones or with gems.
public static class SkillRaising
{
    /// After these refusals the player reads the reason, and nothing has changed.
    static readonly List<Reason> HandlingErrorCodes = [Reason.SkillDone, Reason.NoStones, Reason.SkillLevelTooLow, Reason.SkillClosed];

    public static void WithStones(Character girl, Model.Master.Skill skill, int levelTo, Action onSuccess) =>
        Request(girl, skill, levelTo, withStars: false, onSuccess);

    public static void WithStars(Character girl, Model.Master.Skill skill, int levelTo, Action onSuccess)
    {
        int price = SkillPrice.GetAccumulatedStars(SkillPrice.Levels(skill, levelTo));
        // The first level gained is one above the current: from level 1 to level 3 the dialog gets
        // 2 and 3.
        SkillUpgradeSubmitWithStarDialog.OpenAsObservable(new(!skill.isWorry, price, Player.User.User?.Star ?? 0, skill.level + 1, levelTo)).Subscribe(answer =>
        {
            // Choosing to buy gems ends this attempt without a request, and cancelling does
            // nothing.
            if (answer == SkillUpgradeSubmitWithStarDialog.Result.Submitted) Request(girl, skill, levelTo, withStars: true, onSuccess);
            else if (answer == SkillUpgradeSubmitWithStarDialog.Result.PurchaseStarSelected) DialogUtil.ShowPurchaseStarDialog();
        });
    }

    /// <summary>
    /// The request names the current skill and the target level but carries no price.
    /// </summary>
    static void Request(Character girl, Model.Master.Skill skill, int levelTo, bool withStars, Action onSuccess) =>
        NetworkManager.I.Connect(new(new CharactersSkillsTask(girl.id, skill.id, levelTo, withStars))
        {
            OnSuccess = onSuccess,
            OnError = error => NetworkManager.ShowApiErrorDialog(error, HandlingErrorCodes),
        });
}
