/*
 * Lets the player choose skills for one learner at a time. Setup must supply the selector before
 * SelectLearner, which picks the learner, remembers her selections and builds a row for each
 * exchange. Taps change the exchanges directly, and Renew then refreshes the rows and totals and
 * raises OnChanged. Accept keeps the changes, while Cancel restores the remembered selections;
 * closing raises OnClosed.
 */
using Quorvin.Characters;

namespace Quorvin.Success.SkillSelection;

/// The skills that one girl can learn. The arrows lead to the other girls.
public sealed class SkillSelectionView : Component
{
    [Layout] readonly LiveFigure figure = null!;
    [Layout] readonly Text nameText = null!, orderText = null!, availableSkillsText = null!, skillInfoText = null!;
    [Layout] readonly PositionMark positionMark = null!;
    [Layout] readonly RarityPlate rarityPlate = null!;
    [Layout] readonly SkillIndicatorList skillIndicators = null!;
    [Layout] readonly StatusSummary statusSummary = null!;
    [Layout] readonly SceneObject exchangePartOrigin = null!, emptyText = null!;
    [Layout] readonly ScrollView list = null!;
    [Layout] readonly Button figureButton = null!, toLeftButton = null!, toRightButton = null!, resetButton = null!, cancelButton = null!, acceptButton = null!;

    readonly List<SkillExchangePart> exchangeParts = [];
    ExchangeSelector context = null!;
    Learner learner = null!;
    int? index;     // null for the visitor
    /// <summary>
    /// The selections at the time this learner was opened, in the order of her exchanges. Moving on
    /// with an arrow replaces them, so Cancel undoes the changes of the girl on view only.
    /// </summary>
    bool[] backupSelections = [];

    public event Action? OnChanged, OnClosed;

    protected override void OnCreated()
    {
        figureButton.OnLongPress(() => CharacterDetailDialog.Open(new(learner.Character)
        {
            DisplayMode = CharacterDetailDialog.DisplayMode.ShopCharacter, StartTabMode = CharacterDetailDialog.TabMode.Orivelle,
        }));
        toLeftButton.OnClick(() => SelectLearner(index - 1));
        toRightButton.OnClick(() => SelectLearner(index + 1));
        acceptButton.OnOneClick(Accept);
        cancelButton.OnOneClick(Cancel);
        resetButton.OnOneClick(() =>
        {
            learner.Reset();
            Renew();
        });
    }

    public void Setup(ExchangeSelector selector) => context = selector;

    /// <param name="place">Null for the visitor.</param>
    public void SelectLearner(int? place)
    {
        if (!Object.Active)
        {
            Object.Active = true;
            World.Arranger.Rebuild(Object);
        }
        // Wraps around at both ends: with 5 learners, place -1 gives (-1 + 5) % 5 = 4, and place 5
        // gives 0. Adding the count avoids a negative remainder.
        index = place == null ? null : (place.Value + context.Learners.Count) % context.Learners.Count;
        learner = index is { } i ? context.Learners[i] : context.Visitor!;
        backupSelections = [.. learner.Exchanges.Select(exchange => exchange.Selection)];
        ShowGirl();
        // The rows and the list of their parts are cleared together, since Renew goes through
        // exchangeParts and must not reach destroyed rows.
        list.Content!.Object.DestroyChildren();
        exchangeParts.Clear();
        foreach (var exchange in learner.Exchanges)
        {
            var part = exchangePartOrigin.Copy<SkillExchangePart>(list.Content.Object);
            part.SetExchange(exchange);
            part.OnSelected += skill =>
            {
                // A choice changes the points left for the other skills, so the whole list is
                // redrawn, not just the tapped row.
                Renew();
                Explain(skill);
            };
            part.OnSkillInformationRequested += Explain;
            exchangeParts.Add(part);
        }
        emptyText.Active = exchangeParts.Count == 0;
        list.NormalizedPosition = new(0, 1);
        // Starts with the first open skill, or else the first in the list. With no exchanges the
        // text is empty.
        Explain((learner.Exchanges.FirstOrDefault(exchange => exchange.IsOpen) ?? learner.Exchanges.FirstOrDefault())?.Skill);
        Renew();
    }

    void Close()
    {
        Object.Active = false;
        OnClosed?.Invoke();
    }

    void ShowGirl()
    {
        var girl = learner.Character;
        figure.Shot = new(PersonIds.Of(girl.CharacterProfileId)) { Outfit = "match", Pose = "rest", Expression = "laugh" };
        nameText.Value = girl.ProfileMaster?.FullName ?? "";
        rarityPlate.Rarity = girl.Rarity;
        positionMark.Position = girl.MarkedPosition;
        // Places count from 0 but are shown from 1, so place 0 reads "1".
        orderText.Value = index is { } place ? $"{place + 1}" : Localize.I.Get("SuccessOrderExTypeVisitor");
        toLeftButton.Object.Active = toRightButton.Object.Active = index != null;
    }

    void Explain(Model.Master.Skill? skill) =>
        skillInfoText.Value = skill == null ? "" : Localize.I.Format("StoryTrainingSkillInfo", skill.title, skill.description);

    void Renew()
    {
        foreach (var part in exchangeParts) part.Renew(context.CurrentResource);
        availableSkillsText.Value = $"{learner.Exchanges.Count(exchange => exchange.IsOpen)}";
        skillIndicators.SetLearner(learner);
        statusSummary.SetLearner(learner);
        OnChanged?.Invoke();
    }

    /// A visitor can replace her skill, but not leave without one.
    public void Accept()
    {
        // Applies only if the visitor had a selection when the view was opened and has none now.
        // The dialog then leads to Cancel, which brings the old selection back; a visitor who had
        // none can be closed normally.
        if (index == null && !learner.Selected.Any() && backupSelections.Contains(true))
            DialogUtil.ShowOkDialog(Localize.I.Get("Error"), Localize.I.Get("ParticipationSuccessSkillCancelError"), Cancel);
        else Close();
    }

    void Cancel()
    {
        // Pairs by position, so the exchanges must keep their order while the view is open.
        // OnChanged isn't raised here: listeners that show the choice have to refresh on OnClosed.
        foreach (var (exchange, selection) in learner.Exchanges.Zip(backupSelections)) exchange.Restore(selection);
        Close();
    }
}
