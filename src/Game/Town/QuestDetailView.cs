/*
 * Fills a side panel with the texts, price, rewards and figure of one step, then hands the
 * player's answer to the callback through Ask. Show can be called again for another step, because
 * it replaces the icons of the previous one. Submitting answers true only if there is enough
 * stamina, while cancelling goes through Cancel.
 */
using Quorvin.Card;
using Quorvin.Characters;
using Quorvin.Dirarorev;
using Quorvin.Model.Master;
using Quorvin.WanderingSpace;

namespace Quorvin.TownMap;

/// Describes a girl's errand and its cost. True when the player accepts.
public sealed class QuestDetailView : SidePanel<bool>
{
    const float Height = 434, HeightWithoutPrice = 342, HeightOfRewards = 64;

    [Layout] readonly Text title = null!, description = null!, act = null!, submitButtonText = null!, cancelButtonText = null!;
    [Layout] readonly SceneObject resources = null!, actRoot = null!, missingRequireItemLabel = null!, requireItemRoot = null!;
    [Layout] readonly GiftableObjectIconWithObtainingRouteAndAmount requireItemIconOrigin = null!;
    [Layout] readonly SceneObject rewards = null!, rewardPlaces = null!;
    [Layout] readonly GiftableObjectIcon reward = null!;
    [Layout] readonly Button submitButton = null!, cancelButton = null!;
    [Layout] readonly RoutesButton routesButton = null!;
    [Layout] readonly SimpleBGController place = null!;
    [Layout] readonly SmallFigure girl = null!;
    [Layout] readonly Image jizo = null!;

    /// <summary>
    /// Set by Show and read on submit, so the stamina check concerns the step shown last.
    /// </summary>
    QuestStep currentQuestStep = null!;

    protected override void OnCreated()
    {
        submitButton.OnOneClick(TryDoQuestStep);
        cancelButton.OnOneClick(Cancel);
    }

    public void Show(QuestStep step, Action<bool> then)
    {
        currentQuestStep = step;
        // Without details the panel never asks. The callback still gets false at once, because a
        // caller may be waiting for it.
        if (step.Detail is not { } detail)
        {
            Log.Error("The errand's step has no details");
            then(false);
            return;
        }
        (title.Value, description.Value) = (detail.stepTitle, detail.stepDescription);
        submitButtonText.Value = detail.okButtonText == "" ? Localize.I.Get("QuestDetailDefaultSubmit") : detail.okButtonText;
        cancelButtonText.Value = detail.cancelButtonText == "" ? Localize.I.Get("QuestDetailDefaultCancel") : detail.cancelButtonText;
        // Stamina is not looked at here but on submit, where a shortage leads to the refill
        // dialog.
        submitButton.OpenUnless(step.Valid ? null : "NotEnoughOfThese");
        routesButton.ShowUnlessEnough(submitButton, step.RequireItems.Select(item => (item.GiftableType, item.ItemId, item.Amount)));
        ShowPrice(step);
        place.Place = step.SpotData?.picture ?? "";
        place.SetTimeSlot(CardPlace.InTown);
        (jizo.Object.Active, girl.Object.Active) = (step.JizoStep, !step.JizoStep);
        // The figure keeps its former person and outfit for a jizo step, since it is hidden then.
        if (!step.JizoStep) (girl.Person, girl.Outfit) = (PersonIds.Of(step.keyCharacterProfileId), WanderingSdCharacter.OutfitOf(step));
        Ask(then);
    }

    void ShowPrice(QuestStep step)
    {
        var items = step.RequireItems;
        act.Value = $"{step.requireAct}";
        actRoot.Active = step.requireAct > 0;
        // Icons from an earlier call would otherwise pile up beside the new ones. The same goes
        // for the rewards below.
        requireItemRoot.DestroyChildren();
        foreach (var item in items)
            requireItemIconOrigin.Object.Copy<GiftableObjectIconWithObtainingRouteAndAmount>(requireItemRoot).Show(item.GiftableType, item.ItemId, item.Amount);
        // On when no items are required, despite its name. A step that costs only stamina shows it
        // within the visible price block.
        missingRequireItemLabel.Active = items.Count == 0;
        resources.Active = step.requireAct > 0 || items.Count > 0;
        rewards.Active = step.HasReward;
        rewardPlaces.DestroyChildren();
        foreach (var gift in step.Rewards) reward.Add(rewardPlaces, gift.giftableType, gift.giftableId, gift.quantity);
        // Needs both Active flags set above. Price and rewards give 434 + 64 = 498, rewards alone
        // 342 + 64 = 406, and neither gives 342.
        Rect.Height = (resources.Active ? Height : HeightWithoutPrice) + (rewards.Active ? HeightOfRewards : 0);
    }

    // A player without enough stamina can refill it and continue.
    void TryDoQuestStep()
    {
        // On a shortage no answer is given, so the callback passed to Show stays pending.
        if (currentQuestStep.EnoughAct) Answer(true);
        else MainStoryActRecoveryConfirmDialog.Open(new(IsShortageMode: true));
    }
}
