/*
 * Shows one exchange as a row that can be tapped. SetExchange must come before Renew and before a
 * tap, since both read the exchange. A tap changes the selection and raises OnSelected, but
 * doesn't redraw the row: the listener does that by calling Renew with the remaining points.
 */
namespace Quorvin.Success.SkillSelection;

/// One skill in a girl's list. A tap selects or deselects it.
public sealed class SkillExchangePart : Component
{
    [Layout] readonly SceneObject unavailableBase = null!, availableBase = null!, selectedBase = null!, learnedBase = null!, check = null!,
        learnedIndicator = null!;
    [Layout] readonly SkillTitle skillTitle = null!;
    [Layout] readonly ExchangeResourcePart requireResourcePart = null!;
    [Layout] readonly Button infoButton = null!;

    Exchange exchange = null!;

    /// Also raised for a tap that can't change anything.
    public event Action<Model.Master.Skill?>? OnSelected;

    public event Action<Model.Master.Skill?>? OnSkillInformationRequested;

    /// <summary>
    /// With a free slot left, the points are given as the obstacle. Without one, the text depends
    /// on whether she is the visitor.
    /// </summary>
    string WhyNot => exchange.Learner.RemainingSlot > 0 ? "NotEnoughOfThese"
        : exchange.Learner.VisitorModel != null ? "VisitorOneSkill" : "SkillReplaceFull";

    protected override void OnCreated()
    {
        infoButton.OnClick(() => OnSkillInformationRequested?.Invoke(exchange.Skill));
        Get<Button>()!.OnClick(() =>
        {
            bool before = exchange.Selection;
            // The exchange may refuse the change, so the code below reads Selection again instead
            // of assuming success.
            exchange.SetSelection(!before);
            if (exchange.Selection && !before && !exchange.Learned) Object.Rect.Pop();
            if (exchange.Selection == before) PassingNote.Show(Localize.I.Get(WhyNot), "InfoToast");
            OnSelected?.Invoke(exchange.Skill);
        });
    }

    public void SetExchange(Exchange exchange)
    {
        this.exchange = exchange;
        if (exchange.Skill is { } skill) skillTitle.SetSkill(skill);
    }

    public void Renew(ExchangeResource purse)
    {
        bool chosen = exchange.Selection;
        // Exactly one of the four bases is active: Learned decides between the first two if the
        // skill is chosen, Available between the others if not.
        learnedBase.Active = exchange.Learned && chosen;
        selectedBase.Active = !exchange.Learned && chosen;
        availableBase.Active = !chosen && exchange.Available;
        unavailableBase.Active = !chosen && !exchange.Available;
        check.Active = chosen;
        (requireResourcePart.Object.Active, learnedIndicator.Active) = (!exchange.Learned, exchange.Learned);
        if (!exchange.Learned) requireResourcePart.SetResource(exchange.RequireResource, chosen ? null : purse);
    }
}
