/*
 * Builds a row for each exchangeable item and leaves the counts in the rows until the player
 * submits. A changed count leads to Renew, which computes the points left after all rows and hands
 * them to each row, so the items compete for the same points. Submitting writes the counts to the
 * items and closes with true; going back leaves the items as they were.
 */
using Quorvin.Success;
using Quorvin.Success.SkillSelection;

namespace Quorvin.Dialog;

/// Exchanges the points of a run for items. Nothing is exchanged before the player confirms.
public sealed class SuccessItemExchangeDialog : DialogBase<SuccessItemExchangeDialog, ExchangeSelector, bool>
{
    [Layout] readonly ExchangeResourcePart currentResourcePart = null!;
    [Layout] readonly SceneObject exchangePartOrigin = null!;
    [Layout] readonly ScrollView list = null!;
    [Layout] readonly Text resetMessage = null!;
    [Layout] readonly Button submitButton = null!, cancelButton = null!, resetButton = null!;

    readonly List<ItemExchangePart> parts = [];
    ExchangeSelector context = null!;

    public override void Load()
    {
        submitButton.OnOneClick(() =>
        {
            parts.ForEach(part => part.ApplyContext());
            Close(true);
        });
        cancelButton.OnOneClick(OnBackEvent);
        resetButton.OnOneClick(() =>
        {
            // Sets the counts to 0, not to those at opening. Resetting raises no event, so Renew
            // is called here.
            parts.ForEach(part => part.Reset());
            Renew();
        });
    }

    protected override void OnBackEvent() => Close(false);

    public override void Show(ExchangeSelector selector)
    {
        context = selector;
        resetMessage.Value = WeeklyReset();
        foreach (var item in selector.UserExchangeableItems)
        {
            var part = exchangePartOrigin.Copy<ItemExchangePart>(list.Content!.Object);
            part.Setup(item);
            part.OnCounted += Renew;
            parts.Add(part);
        }
        Renew();
    }

    /// When the weekly limits are reset.
    public static string WeeklyReset() =>
        Localize.I.Format("SuccessItemChangeListResetMessage", Localize.I.Get($"{(DayOfWeek)SharedConstants.I.success.resetPoint}"),
            SharedConstants.I.startTimeOfDay);

    void Renew()
    {
        // Uses the counts in the rows, not those stored in the items: 100 points less 40 for
        // skills, 10 and 20 for items leave 30.
        var left = parts.Aggregate(context.InitialResource - context.UsedResourceForSkill, (left, part) => left - part.ConsumedResource);
        currentResourcePart.SetResource(left);
        parts.ForEach(part => part.Renew(left));
    }
}
