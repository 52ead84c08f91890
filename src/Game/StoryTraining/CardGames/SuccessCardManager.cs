using Quorvin.Dirarorev.Data;
using Quorvin.Model.Master;
using Quorvin.Success;
using Quorvin.SuccessCardGame;
using SuccessLandmark = Quorvin.SuccessCardGame.SuccessLandmark;

namespace Quorvin.Manager;

/// The current card game. Screens access it only through this class. Without a game, everything is empty.
public sealed class SuccessCardManager : PersistentSingleton<SuccessCardManager>
{
    const int PlayedADay = 2;

    SuccessEventOracle oracle = new();
    SuccessCardGameData? record;
    CardGame? game;

    NeoSuccessCardLogic? Logic => game?.Logic;
    SuccessSection Current => Logic?.Section ?? new();

    public StoryResultStatus GameResult => game?.GameResult ?? StoryResultStatus.Unfinished;
    public SuccessScore GameScore => game?.GameScore ?? default;

    /// No card in the hand can be played, so the day may pass.
    public bool IsPossibleToPassThisTurn => game?.IsPossibleToPassThisTurn == true;

    // The progress of the run.

    public int StoryId => Logic?.StoryId ?? 0;
    public int Month => Logic?.Month ?? 0;
    public int Turn => Logic?.Turn ?? 0;
    public int Section => Current.sectionNumber;
    public int SectionId => Current.id;
    public int TotalSectionNumber => Master.SuccessSection.GetByStoryId(StoryId).Count;
    public int TurnInSection => Turn + Current.Months.TakeWhile(month => month.id != Logic?.MonthId).Sum(month => month.turn);
    public int RemainTurnThisSection => Current.Months.SkipWhile(month => month.id != Logic?.MonthId).Sum(month => month.turn) - Turn;

    /// The days after this one, until the end of the story.
    public int DaysLeft => RemainTurnThisSection
        + Master.SuccessSection.GetByStoryId(StoryId).Where(section => section.sectionNumber > Section).Sum(section => section.Months.Sum(month => month.turn));

    public bool IsSectionFinish => Logic?.IsSectionFinish == true;
    public bool IsBetweenSections => game?.IsBetweenSections == true;

    /// The section continues in the month in which the previous one ended.
    public bool SameMonthWithPreviousSection => Logic != null && Logic.MonthId == Current.FirstMonthsId && game!.PreviousSectionLastMonth == Month;

    public bool MatchExitThisSection => Current.Match != null;

    /// The section's match has been played.
    public bool AfterMatch => game?.AfterMatch == true;

    /// Whether the match of a section was won. Null before it is played.
    public bool? ResultOf(int section) => game?.ResultOf(section);

    // The cards and partners on the table. Empty slots of the hand are null.

    public List<ISuccessPlanningCard?> Hand => Logic?.GetHand() ?? [];
    public int DeckRemainCount => Logic?.DeckRemainCount ?? 0;
    public int UsedCardCount => Logic?.UsedCardCount ?? 0;

    /// About how many times the next card in the deck can be played. A played card comes back after all others were drawn.
    public int PlaysOfNext => Math.Min(DaysLeft, 1 + DaysLeft * PlayedADay / Math.Max(1, DeckRemainCount + UsedCardCount + Hand.Count));

    public NeoSuccessCardGameShop? ShopLineup => Logic?.ShopLineup;
    public bool Buyable => Logic?.Buyable == true;
    public bool BuyableProductExsit => Logic?.BuyableProductExsit == true;
    public SuccessLandmark? Landmark => Logic?.Landmark;
    public bool IsSpecialPracticeMode => Logic?.IsSpecialPracticeMode == true;
    public ISpecialPractice? SuccessSpecialPracticePartner => Logic?.SuccessSpecialPracticePartner;

    /// Whether this record belongs to the current game.
    public bool IsPlayingOf(SuccessCardGameData? played) => played != null && record == played;

    /// Starts a game, or resumes it from its record.
    public void StartGame(SuccessCardInitialData initialData, SuccessCardGameData gameData)
    {
        if (game != null)
        {
            Log.Warning("A card game was still on and begins anew");
            Reset();
        }
        game = new(CardScriptCache.Scripts, initialData, gameData);
        record = gameData;
        oracle.SetEpisodeEncounter(initialData.EpisodeEncounters);
        game.SaveTo(gameData);
    }

    public void Reset()
    {
        (game, record, oracle, Wanted) = (null, null, new(), default);
        CardScriptCache.Clear();
    }

    /// Starts the next section after one has ended.
    public void StartSection() => Do(game => game.StartSection());

    /// <param name="cards">Slots of the hand, the first card in front; none lets the day pass.</param>
    public void UseHand(IReadOnlyList<int> cards) => Do(game => game.UseHand(cards));

    public bool Buy(int index)
    {
        bool bought = false;
        Do(game => bought = game.Buy(index));
        return bought;
    }

    /// Returns whether the section's match was won.
    public bool Match()
    {
        bool won = false;
        Do(game => won = game.Match());
        return won;
    }

    public void Abort() => game?.Abort();

    /// The top card of the deck.
    public List<ISuccessPlanningCard?> ViewNextCard() => Logic?.ViewNextCard() ?? [];

    /// The points that these cards would bring.
    public SuccessCardScore GetScore(params IReadOnlyList<int> cards) => game?.GetScore(cards) ?? default;

    public bool HandSelectableConfirmation(IReadOnlyList<int> cards) => game?.HandSelectableConfirmation(cards) == true;
    public bool HandCombinationConfirmation(IReadOnlyList<int> cards) => game?.HandCombinationConfirmation(cards) == true;
    public bool CanBePlayedToday(IReadOnlyList<int> cards) => game?.CanBePlayedToday(cards) == true;

    /// The points that the player is saving for. Suggestions take them into account.
    public SuccessCardScore Wanted { get; set; }

    /// Playing these cards brings a special practice today.
    public bool LeadsToPractice(IReadOnlyList<int> cards) => game?.LeadsToPractice(cards) == true;

    public List<int> GetRecommendHandCombination() => game?.GetRecommendHandCombination(Wanted) ?? [];

    public List<ISpecialPractice> GetPartnerNow() => Logic?.PracticePartners.FindAll(partner => !partner.AllClear) ?? [];

    /// The partner with the next special practice.
    public ISpecialPractice? GetNextSpecialPractice()
    {
        int? busy = SuccessSpecialPracticePartner?.Model.id;
        return GetPartnerNow().Find(partner => partner.IntimacyMax && partner.Model.id != busy);
    }

    public bool CheckCurrentSectionById(int id) => SectionId == id;

    public SuccessCardLogicElapsedState? GetElapsedState() => Logic?.ElapsedState;

    // The next drama that is due.

    public SuccessEvent? GetEvent() => Logic == null || IsSpecialPracticeMode ? null : Paid(oracle.GetEvent(Logic.MonthId, Turn));
    public SuccessEvent? GetMatchBeforEvent() => oracle.GetMatchBeforeEvent(Current);
    public SuccessEvent? GetMatchEvent(bool win) => Paid(oracle.GetMatchEvent(Current, win));
    public SuccessEvent? GetEpilog() => IsSpecialPracticeMode ? null : oracle.GetEpilog(Current);

    public SuccessEvent? GetProlog() =>
        oracle.GetProlog(Current) is { } drama && Logic?.MonthId == Current.FirstMonthsId && Turn == 1 ? drama : null;

    public SuccessEvent? GetSpecialPracticeClearEpisode() =>
        SuccessSpecialPracticePartner is { } partner ? oracle.GetSpecialPracticeClearEpisode(partner) : null;

    public FastForwardStatus GetFastForwardStatus() => oracle.FastForwardStatus;
    public EpisodeLog GetLog() => oracle.Log;

    /// The rewards of a drama were added before it begins. Its points are computed from the current state.
    public SuccessEvent? Paid(SuccessEvent? drama)
    {
        if (drama?.DirarorevParameter.Reward is { } reward) reward.CurrentPoints = GameScore.CardScore - reward.RewardPoints;
        return drama;
    }

    // If a command fails, the record is restored, so that the run can be resumed from there.
    void Do(Action<CardGame> command)
    {
        if (game == null || record == null) throw new InvalidOperationException("There is no card game");
        command(game);
        game.SaveTo(record);
    }
}
