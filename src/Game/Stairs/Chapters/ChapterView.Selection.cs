using System.Collections;
using Quorvin.Model.OrivelleStairs;
using R3;

namespace Quorvin.Scene.Stair;

// What happens when somebody chooses a chapter, and what the map has to say by itself.
public sealed partial class ChapterView
{
    const uint TutorialChapterId = 1001101;
    const float UnlockDelay = 0.6f, BringIntoSight = 0.35f;

    readonly OperationQueue operationsQueue = new();
    uint internalSelected;
    ISymbol? currentSelectedSymbol;
    bool isShowUnlockCondition;
    int? latestBonusBalloonStartAt;

    [Layout] readonly ChapterDetailOverlay chapterDetailOverlay = null!;
    [Layout] readonly UnlockConditionAnimation unlockConditionAnimation = null!;
    [Layout] readonly Button characterChapterSelectButton = null!, buttonBonusListOn = null!;
    [Layout] readonly SceneObject bonusListNewArrivalBalloon = null!;

    ApiCache Cache => CurrentContext.apiCache;

    void BindSelection()
    {
        chapterDetailOverlay.OnChapterStartClicked = ShowStageView;
        buttonBonusListOn.OnOneClick(() => Run(ShowBonusList()));
        characterChapterSelectButton.OnOneClick(() => StairCharacterChapterSelectDialog.Open(new(CurrentContext, OnBonusListItemClicked)));
    }

    void ResetUI()
    {
        currentSelectedSymbol?.Focus(false);
        (currentSelectedSymbol, internalSelected) = (null, 0);
        chapterDetailOverlay.Reset();
    }

    /// The first tap selects, the second enters.
    /// <param name="symbol">None when nobody has tapped it.</param>
    public void OnSymbolClicked(uint chapterId, ISymbol? symbol)
    {
        if (Cache.GetChapterResponse(chapterId) is { IsLocked: true })
        {
            if (!isShowUnlockCondition) ShowUnlockCondition(chapterId);
            return;
        }
        if (chapterId == internalSelected && Cache.chapterDetailCaches.TryGetValue(chapterId, out var known))
        {
            if (chapterDetailOverlay.IsShown) ShowStageView(known);
            else chapterDetailOverlay.Show();
            return;
        }
        if (chapterId != internalSelected) currentSelectedSymbol?.Focus(false);
        symbol?.Focus(true);
        (currentSelectedSymbol, internalSelected) = (symbol, chapterId);
        Run(WithDetail(chapterId, detail =>
        {
            if (chapterId != internalSelected || Cache.GetChapterResponse(chapterId) is not { } chapter || Master.OrivelleStairsChapter.Get((int)chapterId) is not { } master) return;
            chapterDetailOverlay.Show();
            chapterDetailOverlay.Set(chapter, detail, master);
            chart.BringIntoSight(symbol?.CachedTransform, BringIntoSight);
        }));
    }

    IEnumerator WithDetail(uint chapterId, Action<ChapterDetail> found)
    {
        if (Cache.HasAvailableChapterDetailCache(chapterId)) found(Cache.chapterDetailCaches[chapterId]);
        else yield return StairChapterDetailTaskComponent.Execute(Cache, chapterId, found, Refuse);
    }

    static void Refuse(string words) => OkCancelDialog.OpenSimpleDialog(Localize.I.Get("Error"), words);

    void ShowUnlockCondition(uint chapterId)
    {
        isShowUnlockCondition = true;
        if (Cache.unlockConditionsCache.TryGetValue(chapterId, out var known))
        {
            Tell(known);
            return;
        }
        var task = new StairChapterUnlockConditionTask(chapterId);
        NetworkManager.I.Connect(new(task)
        {
            OnSuccess = () => Tell(Cache.unlockConditionsCache[chapterId] = task.UnlockCondition?.unlockCondition ?? new()),
            OnError = error =>
            {
                isShowUnlockCondition = false;
                Refuse(error.errorMessage);
            },
        });
    }

    void Tell(UnlockCondition condition) => unlockConditionAnimation.Fire(condition.ConditionType switch
    {
        UnlockCondition.UnlockConditionType.YouthRankAndChapterStage => Localize.I.Format("ChapterUnlockConditionBoth", condition.chapterName, condition.stageName, condition.youthRank),
        UnlockCondition.UnlockConditionType.OnlyYouthRank => Localize.I.Format("ChapterUnlockConditionYouthRank", condition.youthRank),
        UnlockCondition.UnlockConditionType.OnlyChapterStage => Localize.I.Format("ChapterUnlockConditionStage", condition.chapterName, condition.stageName),
        _ => "",
    }, () => isShowUnlockCondition = false);

    /// Enters the selected chapter.
    public void ShowStageView(ChapterDetail? chapterDetail)
    {
        var status = Cache.GetChapterStatus(internalSelected);
        if (chapterDetail == null || status == ApiCache.ChapterStatus.Closed)
        {
            AudioManager.I.PlaySe("se_005");
            OkCancelDialog.OpenAsObservable(new()
            {
                title = Localize.I.Get("StairChapterExpired"),
                description = Localize.I.Get("StairChapterExpiredBody"),
                okButton = new() { text = Localize.I.Get("Ok") },
                cancelButton = null,
            }).Subscribe(_ => { }, _ => OrivelleStairTopSceneProxy.ChangeScene());
            return;
        }
        // Since it was last shown, a bonus may have changed what stands there.
        CurrentContext.forceRefreshChapters.Add(internalSelected);
        (CurrentContext.rootViewMode, CurrentContext.currentChapterDetail) = (OrivelleStairTopScene.RootViewMode.Chapter, chapterDetail);
        (CurrentContext.currentSelectedChapter, CurrentContext.currentSelectedStage) = (internalSelected, 0);
        CurrentContext.ownerScene.ChangeViewModeWithTransition(OrivelleStairTopScene.RootViewMode.Stage, LoadingScreen.ScreenType.MapTransition);
    }

    /// Enters a chapter that was chosen in a list.
    public void OnBonusListItemClicked(uint chapterId)
    {
        ResetUI();
        if (chapterId != 0) Run(WithDetail(chapterId, detail =>
        {
            internalSelected = chapterId;
            ShowStageView(detail);
        }));
    }

    IEnumerator ShowBonusList()
    {
        var chapters = Cache.GetBonusChapters();
        Dictionary<uint, ChapterDetail> details = [];
        yield return ChapterDetails.Fetch(Cache, chapters.Select(chapter => chapter.chapterId), found => details = found);
        StairMatchChapterBonusListDialog.Open(new(chapters, details, OnBonusListItemClicked));
        bonusListNewArrivalBalloon.Active = false;
        if (latestBonusBalloonStartAt is { } seen) BonusListHelper.SetNotifiedLog(seen);
    }

    void ShowBonusListNewArrivalBalloon()
    {
        latestBonusBalloonStartAt = Cache.GetBonusChapters().Where(chapter => chapter.IsNewArrival).Select(chapter => (int?)chapter.startAt).Max();
        bonusListNewArrivalBalloon.Active = latestBonusBalloonStartAt > BonusListHelper.LatestNotifiedNewArrivalChapterStartAt;
    }

    IEnumerator ExecuteInitialOperations()
    {
        if (Cache.unlockedChaptersCache.Count > 0) operationsQueue.Add(new UnlockChapters(CurrentContext, UnlockDelay, OnBonusListItemClicked));
        if (TutorialData.IsTutorialProgress(Tutorial.TutorialProgress.MatchPartBStart_1) && chapters.TryGetValue(TutorialChapterId, out var first))
            operationsQueue.Add(new ChapterTutorial(first, () => OnSymbolClicked(TutorialChapterId, first)));
        yield return operationsQueue.Run();
    }
}
