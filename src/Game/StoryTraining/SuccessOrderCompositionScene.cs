/*
 * Edits the line-up, the supporter and an optional target skill for one training story. SceneStart
 * sets arg, then currentOrder, then the supporter, and either composes around a skill that was
 * handed over or just draws. Taps, drags and dialogs change currentOrder and then call Redraw,
 * which derives members, strength and buttons from it again. While candidate is set, the scene is
 * in a second mode: a tap on a place puts her there, and the back key gives her up instead of
 * leaving. Every way out passes through RunStart or KeepOrder.
 */
using System.Collections;
using Quorvin.Characters;
using Quorvin.Success;
using Quorvin.Success.Data;
using R3;
using DraggingType = Quorvin.Success.SuccessOrderMemberItem.DraggingType;

namespace Quorvin.Scene;

/// The line-up for a training story. Only a copy is edited until it is saved.
[TipsTag("success")]
[SceneManifest("SuccessOrderComposition")]
public sealed partial class SuccessOrderCompositionScene : SceneBase<SuccessOrderCompositionScene, SuccessOrderCompositionScene.Argument>
{
    public sealed class Argument
    {
        public required UserSuccessStory story;

        /// A visitor who joins the run.
        public Visitor? visitor;

        /// The line-up is edited without starting a run.
        public bool isNotStartable;
    }

    /// <summary>
    /// BannerTime is in seconds. BalloonEdge keeps the balloon's tip away from its ends: at a width
    /// of 300, PointAt clamps it to 28 through 272. The balloon must be at least 56 wide, or
    /// Math.Clamp throws.
    /// </summary>
    const float BannerTime = 1.5f, BalloonEdge = 28;

    [Layout] readonly StoryPoster poster = null!;
    [Layout] readonly SuccessOrderMemberItem[] members = [];
    [Layout] readonly SuccessOrderMemberItem supporterItem = null!;
    [Layout] readonly Image[] elementImages = [];
    [Layout] readonly Text storyText = null!, difficultyText = null!, afterTeamGradePointText = null!, gradeChange = null!, bannerText = null!;
    [Layout] readonly StoryCost cost = null!;
    [Layout] readonly Shape targetBalloon = null!;
    [Layout] readonly RankMark teamRank = null!;
    [Layout] readonly Image gradeArrow = null!;
    [Layout] readonly SceneObject targetSkillArea = null!, banner = null!, placeGuide = null!;
    [Layout] readonly SkillTitle targetSkill = null!;
    [Layout] readonly ExchangeResourcePart targetPrice = null!;
    [Layout] readonly Portrait ghost = null!, candidateFace = null!;
    [Layout] readonly PositionMark positionGhost = null!;
    [Layout] readonly Text candidateText = null!;
    [Layout] readonly PlanningCardTile[] candidateCards = [];
    [Layout] readonly Button startButton = null!, doneButton = null!, settingsButton = null!, orderRecommendButton = null!,
        aimButton = null!, skillCheckButton = null!,
        orderRegistrationButton = null!, bonusButton = null!, gimmickButton = null!;

    Argument arg = null!;
    /// <summary>
    /// Stays null until SceneStart has received an argument, which is why Unmask and KeepOrder test
    /// it.
    /// </summary>
    SuccessMyOrder currentOrder = null!;
    Supporter? supporter;
    /// <summary>
    /// 0 stands for nobody. A skill can be on display even then, when it was handed over without a
    /// girl.
    /// </summary>
    ulong target; // the girl who is to learn the wanted skill
    Character? candidate; // the player still has to choose a place for her
    (int Place, DraggingType Type) dragged;

    /// <summary>
    /// Read it afresh each time and don't store it, because ComposeAnywhere can put another story
    /// into arg while the scene is open.
    /// </summary>
    UserSuccessStory Story => arg.story;

    /// <summary>
    /// This singleton outlives the scene. Compose clears it after use and the back key clears it on
    /// leaving, since a leftover skill would make the next SceneStart compose again.
    /// </summary>
    static SuccessDeckAutoCompositionTempData HandOver => SuccessDeckAutoCompositionTempData.I;

    protected override void OnCreated()
    {
        foreach (var (i, member) in members.Index())
        {
            member.LeadsToTraining = true;
            // Places count from 1 and the array from 0, which leaves 0 free to mean that nothing
            // is being dragged.
            member.OnTapped += () => Replace(i + 1);
            member.OnDragging += (type, e) => Drag(i + 1, type, e);
            // Ends the drag. Drop reads dragged without resetting it, so this has to come after
            // OnDrop; any earlier and Drop would find place 0 and do nothing.
            member.OnDragOver += () => (dragged, ghost.Object.Active, positionGhost.Object.Active) = (default, false, false);
            member.OnDrop += () => Drop(i + 1);
        }
        supporterItem.OnTapped += ChooseSupporter;
        // The handlers are attached before SceneStart sets these fields, so they must read them at
        // the click and not capture their values here.
        startButton.OnOneClick(() => RunStart.Begin(currentOrder, Story, supporter));
        settingsButton.OnOneClick(() => RunStart.AskForSettings(currentOrder, Story, supporter));
        doneButton.OnOneClick(SceneBackKeyDelegate);
        orderRecommendButton.OnOneClick(Strengthen);
        aimButton.OnOneClick(() => SuccessDeckAutoCompositionDialog.Start(Story, ComposeAnywhere));
        bonusButton.OnOneClick(() => SuccessBonusListDialog.Open(new SuccessBonusListDialog.Argument(Story.storyId, currentOrder.ToSuccessOrder())));
        gimmickButton.OnOneClick(() => SuccessManager.I.ShowAnnouncement(Story.storyId));
        skillCheckButton.OnOneClick(CheckSkills);
        orderRegistrationButton.OnOneClick(() => SuccessOrderSetDialog.Ask(currentOrder, order =>
        {
            if (order == null) return;
            currentOrder.OverWriteOrder(order.CompleteWithDummy().Characters);
            // The order taken over may not contain the target girl, and then the wanted skill must
            // go as well.
            ForgetLostTarget();
            Redraw();
            DialogUtil.ShowOkDialog(Localize.I.Get("SuccessOrderLinkMatchTitle"), Localize.I.Format("SuccessOrderLinkMatchBody", order.OrderName));
        }));
    }

    protected override void SceneStart(Argument? argument)
    {
        if (argument == null)
        {
            SuccessPreparationScene.ChangeScene(null);
            return;
        }
        arg = argument;
        startButton.Object.Active = cost.Object.Active = !arg.isNotStartable;
        doneButton.Object.Active = arg.isNotStartable;
        // Descriptions stay shut during a drag; the lambda checks dragged each time it is asked.
        // Inactive cards are included, so that those shown later follow the rule too.
        foreach (var card in Object.AllInChildren<CardDescriptionActivator>(inactive: true)) card.Available = () => dragged.Place == 0;
        ShowStory();
        currentOrder = RunStart.NineFor(Story.storyId);
        // A visitor takes precedence over the player's choice and over the suggestion from
        // HelperFor, and ChooseSupporter won't exchange her.
        SetSupporter(arg.visitor?.ToSupporter() ?? SuccessManager.I.HelperFor(Story));
        // Compose ends with its own Redraw, so only the other branch needs one.
        if (HandOver.selectedSkill != null) Compose();
        else Redraw();
        Run(DealCards());
    }

    // Deals the girls' cards in order.
    IEnumerator DealCards()
    {
        foreach (var member in members) member.Cards.Active = false;
        yield return ModalScreenManager.I.GetLoadingHandler().WaitForHidden();
        // ToList asks all members for their cards before the first wait. Without it, a later
        // member would be asked only after the earlier cards had finished.
        var cards = members.Index().SelectMany(member => member.Item.DealCards(member.Index)).ToList();
        foreach (var card in cards) yield return card;
    }

    /// The screen on top may have changed a girl, or may have edited the line-up of another story with its own settings.
    public override void Unmask()
    {
        base.Unmask();
        if (currentOrder == null) return;
        ShowStory();
        Redraw();
    }

    void ShowStory()
    {
        // StorySession holds this setting outside the scene, so it is set again whenever the story
        // is shown. It is false when no run can start from here.
        StorySession.KnowStory(Story.CanBeSkip && !arg.isNotStartable);
        settingsButton.Object.Active = !arg.isNotStartable && !Story.FirstPlay;
        poster.Show(Story);
        (storyText.Value, difficultyText.Value) = (Story.title, Story.DifficultyName);
        cost.Set(Story.requireAct);
        // Bit i belongs to image i: a value of 5 has bits 0 and 2 set and shows the first and
        // third image.
        foreach (var (i, image) in elementImages.Index()) image.Object.Active = ((int)Story.recommendElements & 1 << i) != 0;
    }

    public override void SceneBackKeyDelegate()
    {
        if (candidate != null)
        {
            // Has to come first, because ForgetLostTarget does nothing while a candidate is set.
            // After it, a target without a place in the line-up is forgotten.
            AskForPlace(null);
            ForgetLostTarget();
            Redraw();
        }
        else KeepOrder(() =>
        {
            // Runs only when leaving is settled. If the player declines in KeepOrder's dialog, the
            // hand-over stays as it is.
            HandOver.Clear();
            base.SceneBackKeyDelegate();
        });
    }

    public override void Leave(Action go) => KeepOrder(go);

    /// <summary>
    /// Each change to currentOrder, candidate or target has to end here, or the screen shows the
    /// old state. Changes of the story need ShowStory as well.
    /// </summary>
    void Redraw()
    {
        ShowMembers();
        ShowStrength();
        OpenButtons();
    }

    void ShowMembers()
    {
        foreach (var (i, place) in currentOrder.GetStartingMemberList().Index())
        {
            members[i].Display(place, Story.storyId);
            // Shades the places that the candidate can't take, by the same test with which Replace
            // refuses a tap.
            members[i].SetShade(candidate != null && !TrainingCandidates.MayReplace(candidate, place));
            // Without the check for 0, having no target would mark any place whose id is 0.
            bool aimedAt = target != 0 && place.id == target;
            members[i].SetTarget(aimedAt);
            if (aimedAt) PointAt(members[i]);
        }
    }

    void ShowStrength()
    {
        int points = currentOrder.CalculateTeamGradePoint(), before = currentOrder.OriginTotalStatusValue;
        afterTeamGradePointText.Value = $"{points:N0}";
        teamRank.Rank = $"{TeamEvaluation.ConvertPointToTeamEvaluateEnum(points)}";
        gradeArrow.Object.Active = points != before;
        gradeArrow.Picture = Picture.Find(points > before ? "ui/icons/arrow-up" : "ui/icons/arrow-down");
        afterTeamGradePointText.Color = gradeArrow.Color = Theme.Color(points > before ? "accent.300" : points < before ? "sky.300" : "white");
        // The part after the semicolon formats the absolute value, so only the minus written there
        // appears. From 12,000 to 13,400 gives +1,400, and from 12,000 to 11,700 gives −300. With
        // no change the text is empty and the arrow hidden.
        gradeChange.Value = points == before ? "" : $"{points - before:+#,0;−#,0}";
        gradeChange.Color = gradeArrow.Color;
    }

    void OpenButtons()
    {
        // The run can't start while a girl still needs a place.
        string? unplaced = candidate == null ? null : "StoryTrainingPlaceFirst", over = currentOrder.Expired ? "StoryTrainingOver" : null;
        foreach (var button in (Button[])[startButton, settingsButton, doneButton, orderRegistrationButton]) button.OpenUnless(unplaced);
        // A girl without a place is named as the reason before an expired line-up. The skill check
        // below depends on expiry alone.
        orderRecommendButton.OpenUnless(unplaced ?? over);
        skillCheckButton.OpenUnless(over);
        // Reads whether the target area is visible, which Aim and AskForPlace decide, so both must
        // have run before the buttons are updated.
        aimButton.Object.Active = candidate == null && !targetSkillArea.Active && !currentOrder.Expired && SuccessPreparationTutorialHelper.IsFinished;
        bonusButton.Object.Active = Story.StoryDifficulty == UserSuccessStory.Difficulty.Hard && SuccessPreparationTutorialHelper.IsFinished;
        // The bonuses are worked out from the line-up as it now stands, so each edit can open or
        // close the button.
        bonusButton.OpenUnless(new SuccessBonusListDialog.Argument(Story.storyId, currentOrder.ToSuccessOrder()).Bonuses.Any() ? null
            : "StoryTrainingBonusMissing");
    }

    void Replace(int battingOrder)
    {
        var place = currentOrder.GetOrderCharacter(battingOrder);
        if (candidate is { } girl)
        {
            // A refusal keeps the candidate, so the player can tap another place.
            if (!TrainingCandidates.MayReplace(girl, place))
            {
                TellImpossible();
                return;
            }
            // Clears candidate before Redraw, so that the shades vanish and the start button opens
            // again. The local girl still holds her for the replacement.
            AskForPlace(null);
            TrainingCandidates.Replace(currentOrder, girl, place);
            Redraw();
            return;
        }
        SuccessMemberSelectDialog.Ask(new(TrainingCandidates.For(currentOrder.ToSuccessOrder(), place), Story.storyId), chosen =>
        {
            if (chosen == null) return;
            currentOrder.SetOrderCharacter(battingOrder, chosen.id);
            // The girl who was just replaced may have been the target.
            ForgetLostTarget();
            Redraw();
        });
    }

    void Drag(int battingOrder, DraggingType type, PointerEvent e)
    {
        // Only the first event of a drag fixes the place and the pictures; the later ones just
        // move them.
        if (dragged.Place == 0)
        {
            dragged = (battingOrder, type);
            ghost.Shot = FaceRow.FaceOf(members[battingOrder - 1].Character);
            positionGhost.Position = currentOrder.GetOrderCharacter(battingOrder).Position;
            (ghost.Object.Active, positionGhost.Object.Active) = (type == DraggingType.Character, type == DraggingType.Position);
        }
        // Both ghosts follow the pointer, though only the one for the dragged type is visible.
        ghost.Rect.ScreenPosition = positionGhost.Rect.ScreenPosition = e.Position;
    }

    void Drop(int battingOrder)
    {
        // Nothing happens without a drag or when the item lands on its own place.
        if (dragged.Place == 0 || dragged.Place == battingOrder) return;
        if (dragged.Type == DraggingType.Character) currentOrder.SwapCharacter(dragged.Place, battingOrder);
        // A pitcher can't change her position.
        else if (currentOrder.GetOrderCharacter(dragged.Place).pitcherTurn == 0 && currentOrder.GetOrderCharacter(battingOrder).pitcherTurn == 0)
            currentOrder.SwapPosition(dragged.Place, battingOrder);
        else TellImpossible();
        Redraw();
    }

    static void TellImpossible() => PassingNote.Show(Localize.I.Get("ReplaceImpossible"), "InfoToast");

    void ChooseSupporter()
    {
        // HelperFor is asked again inside the callback because ChooseHelper has stored the new
        // choice by then. If the dialog returns no choice, the callback doesn't run and the
        // supporter stays.
        if (arg.visitor == null) SuccessManager.I.ChooseHelper(Story, () => SetSupporter(SuccessManager.I.HelperFor(Story)));
    }

    void SetSupporter(Supporter? chosen)
    {
        // May be null; the item then gets no character but keeps the supporter label.
        supporter = chosen;
        supporterItem.Show(chosen?.supportCharacter, Localize.I.Get(chosen?.isVisitor == true ? "SuccessOrderExTypeVisitor" : "SuccessOrderExTypeSupporter"));
    }

    IEnumerator ShowBanner(string words)
    {
        // Waits for the loading screen to go, so that it doesn't cover the banner during its short
        // time.
        yield return ModalScreenManager.I.GetLoadingHandler().WaitForHidden();
        bannerText.Value = words;
        banner.Active = true;
        yield return Wait.Seconds(BannerTime);
        banner.Active = false;
    }

    // Saves the changes. Only if places are empty, the player is asked whether to leave.
    void KeepOrder(Action go)
    {
        // Compares with the order saved under the line-up's own StoryId, which ComposeAnywhere
        // changes together with arg.story. Without a difference, go runs at once and nothing is
        // saved.
        if (currentOrder == null || currentOrder.ToSuccessOrder().IsEqual(Player.SuccessOrder.GetOrderByStoryId(currentOrder.StoryId))) go();
        else if (currentOrder.IsFull && currentOrder.ToSuccessOrder().MeetsConditions) RunStart.Save(currentOrder, go);
        else OkCancelDialog.Ask(new()
        {
            title = Localize.I.Get("OrderCompositionConfirmTitle"),
            description = Localize.I.Get("OrderCompositionBackBody"),
            okButton = new() { text = Localize.I.Get("OrderCompositionBackOk") },
        }, yes =>
        {
            // A yes leaves without saving the changes; a no returns to the line-up as edited.
            if (yes) go();
        });
    }
}
