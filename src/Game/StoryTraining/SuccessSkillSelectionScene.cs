/*
 * Lets the player spend the points of a run on skills and items. Begin asks the session for an
 * ExchangeSelector, which holds all choices; the tiles, panel and dialogs work on it, and Renew
 * redraws the screen from it. While something can still be bought, the main button chooses
 * automatically and the other one confirms; afterwards they confirm and reset. The scene can be
 * entered during the card game, with a way back, or after it, when the best choice is offered at
 * once.
 */
using System.Collections;
using Quorvin.Success;
using Quorvin.Success.Data;
using Quorvin.Success.SkillSelection;
using Quorvin.Tutorial;

namespace Quorvin.Scene;

/// Exchanges the points of a training run for skills.
[TipsTag("success")]
[SceneManifest("SuccessSkillSelection", IgnoreHistory = true, LoadingScreenType = LoadingScreen.ScreenType.Transparent)]
public sealed class SuccessSkillSelectionScene : SceneBase<SuccessSkillSelectionScene, StorySession>
{
    [Layout] readonly CommonHeader commonHeader = null!;
    [Layout] readonly StoryPoster poster = null!;
    [Layout] readonly Text hint = null!;
    [Layout] readonly SkillLearner[] tiles = [];
    [Layout] readonly SkillLearner visitor = null!;
    [Layout] readonly ExchangeResourcePart currentResourcePart = null!;
    [Layout] readonly SkillSelectionView skillPanel = null!;
    [Layout] readonly ListItemRectangularStatusMode overview = null!;
    [Layout] readonly SceneObject goods = null!, itemPartOrigin = null!, itemList = null!, noSelectedText = null!;
    [Layout] readonly Button submitButton = null!, resetButton = null!, openItemSelectionButton = null!, thumbnailSwitch = null!;

    StorySession? session;
    /// <summary>
    /// Set in Begin, after the server has answered; Renew and the choosing methods need it.
    /// </summary>
    ExchangeSelector context = null!;

    /// <summary>
    /// Also false without a session, so code that uses it to allow going back has to check the
    /// session as well.
    /// </summary>
    bool CardGameFinished => session is { CurrentStep: not StorySessionStep.CardGame };

    protected override void OnCreated()
    {
        // The two buttons swap meaning with ChoosesBest, which is evaluated at the press. Renew
        // has to label them by the same condition.
        submitButton.OnOneClick(() =>
        {
            if (ChoosesBest) ChooseBest();
            else Confirm();
        });
        resetButton.OnOneClick(() =>
        {
            if (ChoosesBest) Confirm();
            else ResetAll();
        });
        openItemSelectionButton.OnOneClick(() => SuccessItemExchangeDialog.Ask(context, _ => Renew()));
        foreach (var (i, tile) in tiles.Index()) tile.OnSelect += () => Open(i);
        // Null stands for the visitor, while the tiles pass their index.
        visitor.OnSelect += () => Open(null);
        thumbnailSwitch.OnClick(overview.NextStatusMode);
        skillPanel.OnChanged += ShowResource;
        skillPanel.OnClosed += Renew;
    }

    protected override void SceneStart(StorySession? run)
    {
        session = run;
        if (run == null)
        {
            // Without a run there is nothing to exchange, so the only way on is the title screen.
            DialogUtil.ShowOkDialog(Localize.I.Get("ErrorOccured"), Localize.I.Get("ReturnTitle"), () => TitleScene.ChangeScene());
            return;
        }
        poster.Show(run.Story);
        (commonHeader.CommonBackButton.Object.Active, commonHeader.TitleOnly.Object.Active) = (!CardGameFinished, CardGameFinished);
        // The server may have created the line-up, and weekly limits may have been reset in the meantime.
        NetworkManager.I.Connect(new(new SuccessOrderTask(run.Story.storyId), new SuccessExchangeableItemTask()) { OnSuccess = Begin });
    }

    void Begin()
    {
        // During the card game no final score has been stored yet, so the running one is used.
        var score = CardGameFinished ? session!.FinalScore : SuccessCardManager.I.GameScore;
        context = session!.OffersFor(score, Player.SuccessPointExchangeItem.GetByStoryId(session.Story.storyId));
        skillPanel.Setup(context);
        // Tiles beyond the number of learners are set up with null.
        foreach (var (i, tile) in tiles.Index()) tile.Setup(context.Learners.ElementAtOrDefault(i), $"{i + 1}");
        visitor.Setup(context.Visitor, Localize.I.Get("SuccessOrderExTypeVisitor"));
        goods.Active = context.UserExchangeableItems.Count > 0;
        Renew();
        TutorialData.SetTipsDisplayed(TutorialTipsType.SuccessExchangeReviewing, !session.Tutorial);
        if (CardGameFinished && ChoosesBest) Run(OfferBest());
    }

    /// After the card game, the player can't go back.
    public override void SceneBackKeyDelegate()
    {
        // An open panel takes the key first and accepts its choice; only the next press leaves the
        // screen.
        if (skillPanel.Object.Active) skillPanel.Accept();
        else if (session != null && !CardGameFinished) SuccessSectionClearScene.ChangeScene(session);
    }

    // One press learns everything that the points can buy. A player who prefers to choose gets all points back.
    IEnumerator OfferBest()
    {
        yield return ModalScreenManager.I.GetLoadingHandler().WaitForHidden();
        // Chosen before asking, so that the dialog can show what would be learned.
        ChooseBest();
        bool learns = false;
        yield return SkillSelectionConfirmDialog.Ask(new(context, session!.Story.conversionRateMaster, Offered: true), yes => learns = yes);
        if (learns)
        {
            // Goes straight to finishing, as the player has just agreed in the dialog.
            yield return SkillConfirmTaskSet.Finish(session, context);
            yield break;
        }
        // Takes back the skills only; ResetAll also takes back the exchanged items.
        context.ResetSkill();
        Renew();
    }

    void Open(int? learner)
    {
        // Hidden while the panel is open; Renew shows both again when it closes.
        overview.Object.Active = thumbnailSwitch.Object.Active = false;
        skillPanel.SelectLearner(learner);
    }

    void Renew()
    {
        overview.Object.Active = thumbnailSwitch.Object.Active = true;
        foreach (var tile in tiles) tile.Renew();
        visitor.Renew();
        itemList.DestroyChildren();
        foreach (var item in context.UserExchangeableItems.Where(item => item.count > 0)) itemPartOrigin.Copy<ChosenExchangeItem>(itemList).Show(item);
        noSelectedText.Active = !context.ItemModified;
        hint.Value = Localize.I.Get(context.SomethingOpen ? "StoryTrainingTeachHint" : "StoryTrainingNothingLeft");
        submitButton.Object.Find<Text>("label").Value = Localize.I.Get(ChoosesBest ? "StoryTrainingAuto" : "Submit");
        // Follows the handler in OnCreated: with something left to buy this button confirms, as
        // "Submit" if anything was chosen and as learning nothing if not. Otherwise it starts the
        // choice anew.
        resetButton.Object.Find<Text>("label").Value = Localize.I.Get(
            !ChoosesBest ? "StoryTrainingChooseAnew" : context.Modified ? "Submit" : "StoryTrainingLearnNothing");
        ShowResource();
    }

    void ShowResource() => currentResourcePart.SetResource(context.CurrentResource);

    void Confirm()
    {
        // In the tutorial, confirming is refused with a hint as long as no learner has a new skill
        // although one could be bought. If nothing is affordable, it goes through, so the player
        // can't get stuck.
        if (session!.Tutorial && !context.Learners.Any(learner => learner.Modified) && context.SomethingOpen)
            TutorialCommentaryDialog.Open([CommentaryData.Words("successExchangeSelectionWarning", setBefore: false)]);
        else Run(SkillConfirmTaskSet.Confirm(session, context));
    }

    // Prevents the player from wasting points that could buy skills.
    bool ChoosesBest => context.SomethingOpen;

    void ChooseBest()
    {
        // The aims of the session are handed over first, so that they are set when the automatic
        // choice runs.
        context.Choose(session!.Aims);
        context.ChooseBest();
        Renew();
    }

    void ResetAll()
    {
        context.ResetSkill();
        context.ResetExchangeItem();
        Renew();
    }
}
