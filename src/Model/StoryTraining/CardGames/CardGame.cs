using Quorvin.Model;
using Quorvin.Success;
using static Quorvin.SuccessCardGame.SuccessCardCommandHistory;

namespace Quorvin.SuccessCardGame;

/// One run of the card game. The scripts contain the rules; this class adds the stories with their rewards. Used by the game and the server.
public sealed class CardGame
{
    /// With a lower weight, the strongest hand would nearly always be preferred to one for her goal.
    const int WeightOfAim = 4;

    /// The points worth losing to keep a card for homework that is about to appear.
    const int RiskOfHomework = 12;

    readonly CardScripts scripts;
    readonly SuccessCardInitialData data;
    readonly SuccessCardCommandHistory commands = new();
    readonly List<int> dramas = [];
    readonly Dictionary<int, bool> matches = [];
    bool? passes;

    /// <param name="record">The run so far, which is replayed.</param>
    public CardGame(CardScripts scripts, SuccessCardInitialData data, SuccessCardGameData? record = null)
    {
        (this.scripts, this.data) = (scripts, data);
        Logic = new(scripts, data, record?.DealerHistory);
        BeginDay();
        foreach (var command in record?.CommandHistory ?? []) Repeat(command);
        if (record?.SectionNumber > Logic.Section.sectionNumber) StartSection();
    }

    public NeoSuccessCardLogic Logic { get; }
    public StoryResultStatus GameResult { get; private set; }

    /// The section's match has been played.
    public bool AfterMatch { get; private set; }

    /// Whether the match of a section was won. Null before it is played.
    public bool? ResultOf(int section) => matches.TryGetValue(section, out bool won) ? won : null;

    /// No card can be played today, so the day may end without one. The check is slow, so it is skipped during a replay.
    public bool IsPossibleToPassThisTurn => passes ??= !Logic.IsSectionFinish && GetRecommendHandCombination().Count == 0;

    /// The month in which the previous section ended.
    public int PreviousSectionLastMonth { get; private set; }

    /// The episodes that have occurred so far, including skipped ones.
    public IReadOnlyList<int> Dramas => dramas;

    public SuccessTreasureBox TreasureBox { get; private set; }
    public SuccessScore GameScore => new(Logic.Score, Logic.BondsEvidence, TreasureBox);

    public void SaveTo(SuccessCardGameData record) =>
        (record.CommandHistory, record.DealerHistory, record.SectionNumber) =
            (commands.PublishHistory(), scripts.GetDealerHistory(), Logic.Section.sectionNumber);

    /// Starts the next section after one has ended. Otherwise does nothing.
    public void StartSection()
    {
        if (GameResult != StoryResultStatus.Unfinished || !Logic.IsSectionFinish || Logic.IsGameFinish) return;
        PreviousSectionLastMonth = Logic.Month;
        Logic.StartSection();
        ComeUp(Logic.Section.prologueEpisodeId);
        AfterMatch = false;
        BeginDay();
    }

    /// <param name="cards">Slots of the hand, the first card in front; none lets the day pass.</param>
    public void UseHand(IReadOnlyList<int> cards)
    {
        if (Logic.IsSectionFinish || !(cards.Count == 0 ? IsPossibleToPassThisTurn : HandCombinationConfirmation(cards)))
            throw new InvalidOperationException("These cards can't be played together");
        Logic.UseHand(cards);
        passes = null;
        while (Logic.ReceiveClearedSpecialPractice() is not 0 and var episode) ComeUp(episode);
        if (!Logic.IsSectionFinish && !Logic.IsSpecialPracticeMode && !Logic.ExtraTurn) ComeUp(Todays);
        commands.MarkCommandHistory(CommandType.UseHand, [.. cards]);
        if (Logic.IsGameFinish && Logic.Section.Match == null) GameResult = StoryResultStatus.Clear;
    }

    public bool Buy(int index)
    {
        if (!Logic.Buy(index)) return false;
        commands.MarkCommandHistory(CommandType.Buy, [index]);
        passes = null;
        return true;
    }

    /// Plays the match at the end of the section, and returns whether it was won.
    public bool Match()
    {
        if (!Logic.IsSectionFinish || AfterMatch) throw new InvalidOperationException("There is no match to play now");
        bool won = matches[Logic.Section.id] = Logic.Match();
        var match = Logic.Section.Match;
        ComeUp(match?.beforeEpisodeId ?? 0, (won ? match?.afterWinEpisodeId : match?.afterLoseEpisodeId) ?? 0);
        commands.MarkCommandHistory(CommandType.Match, [won ? 1 : 0]);
        if (!won && match is { forceGameOver: true })
        {
            Logic.GameFinish();
            GameResult = StoryResultStatus.Gameover;
        }
        else if (Logic.IsGameFinish) GameResult = StoryResultStatus.Clear;
        AfterMatch = true;
        return won;
    }

    /// A section and its match are over, and there is another section.
    public bool IsBetweenSections => GameResult == StoryResultStatus.Unfinished && Logic.IsSectionFinish && (AfterMatch || Logic.Section.Match == null);

    /// The player stops and keeps her points. Only possible after the end of a section.
    public void Abort()
    {
        if (IsBetweenSections) GameResult = StoryResultStatus.Stopped;
    }

    public bool HandSelectableConfirmation(IReadOnlyList<int> cards) => InHand(cards) && Logic.CheckSelectableCondition(cards);

    public bool HandCombinationConfirmation(IReadOnlyList<int> cards) => InHand(cards) && Logic.CheckCombinationCondition(cards);

    /// Whether the hand contains everything that these cards need.
    public bool CanBePlayedToday(IReadOnlyList<int> cards) => HandCombinationConfirmation(cards)
        || Enumerable.Range(0, Logic.GetHand().Count).Any(slot => HandSelectableConfirmation([.. cards, slot]) && CanBePlayedToday([.. cards, slot]));

    /// The points for these cards. Only the first one can have a bonus.
    public SuccessCardScore GetScore(params IReadOnlyList<int> cards)
    {
        if (cards.Count == 0) return default;
        var hand = Logic.GetHand();
        var sum = cards.Aggregate(SuccessCardScore.Zero, (sum, slot) => sum + hand[slot]!.Points);
        int percent = 100 + hand[cards[0]]!.ValueOf(SuccessCardEffectEnum.PointUp);
        return new(sum.Power * percent / 100, sum.Speed * percent / 100, sum.Technique * percent / 100);
    }

    /// Whether these cards bring a friendship far enough for a special practice today.
    public bool LeadsToPractice(IReadOnlyList<int> cards)
    {
        if (Logic.IsSpecialPracticeMode) return false;
        var hand = Logic.GetHand();
        ISuccessPlanningCard[] chosen = [.. cards.Select(slot => hand[slot]!)];
        return Logic.PracticePartners.Exists(partner => !partner.AllClear
            && partner.Intimacy + SuccessPlanningCard.PleasureOf(chosen, partner.CardGroup) >= partner.RequireIntimacy);
    }

    /// The strongest hand, after homework, discards, tasks and cards that bring a special practice. Empty when no
    /// card can be played. In a special practice only its goal counts, and cards that don't help are kept.
    /// <param name="wanted">The points that the player is saving for. They count five times.</param>
    public List<int> GetRecommendHandCombination(SuccessCardScore wanted = default)
    {
        var hand = Logic.GetHand();
        var slots = Enumerable.Range(0, hand.Count).Where(slot => hand[slot] != null).ToList();
        var (saved, spared) = (SavedForTasks(hand, slots), SavedForHomework(hand, slots).ToHashSet());
        var goal = Logic.SuccessSpecialPracticePartner?.Missing;
        var best = slots.SelectMany(first => slots.Select(second => Extend(first, second)))
            .SelectMany(cards => cards.Exists(IsKept) ? new[] { cards, cards.FindAll(slot => !IsKept(slot)) } : [cards])
            .Where(HandCombinationConfirmation)
            .OrderByDescending(cards => IsUrgent(hand[cards[0]]!) ? 2 : hand[cards[0]]!.TrialCard ? 1 : 0)
            .ThenBy(cards => cards.Exists(saved.Contains))
            .ThenByDescending(LeadsToPractice)
            .ThenByDescending(cards => WorthOf(GetScore(cards)) - (cards.Exists(spared.Contains) ? RiskOfHomework : 0)).ThenByDescending(cards => cards.Count)
            .FirstOrDefault() ?? [];
        if (goal != null)
            foreach (int slot in best.OrderBy(slot => GetScore(slot).Sum).ToArray())
                if (best.FindAll(other => other != slot) is { Count: > 0 } others && WorthOf(GetScore(others)) == WorthOf(GetScore(best))) best = others;
        return best;

        bool IsKept(int slot) => saved.Contains(slot) || spared.Contains(slot);

        int WorthOf(SuccessCardScore score) => goal is { } missing ? score.Within(missing).Sum : score.Sum + WeightOfAim * score.Within(wanted).Sum;

        List<int> Extend(int first, int second)
        {
            List<int> combination = [first];
            foreach (int slot in slots.Prepend(second))
                if (HandSelectableConfirmation([.. combination, slot])) combination.Add(slot);
            return combination;
        }
    }

    // Cards to keep for a task that can be completed in time, even with only one card per day.
    HashSet<int> SavedForTasks(List<ISuccessPlanningCard?> hand, List<int> slots)
    {
        HashSet<int> saved = [];
        foreach (int task in slots.Where(slot => hand[slot]!.TrialCard && !CanBePlayedToday([slot])))
        {
            int needed = hand[task]!.Conditions.Where(row => row.Condition == SuccessCardConditionEnum.BatchLowerCount).Sum(row => row.value);
            var coming = Logic.ViewNextCard().Take(hand[task]!.CurrentLifetime - 1).OfType<ISuccessPlanningCard>().ToList();
            foreach (int group in hand[task]!.Conditions.Where(row => row.Condition == SuccessCardConditionEnum.BatchPlayGroup).Select(row => row.value))
            {
                var there = slots.FindAll(slot => hand[slot]!.CardGroups.Contains(group));
                if (there.Count + coming.Count(card => card.CardGroups.Contains(group)) >= needed) saved.UnionWith(there);
            }
        }
        return saved;
    }

    // The weakest card to keep for homework that is about to appear, unless another one will be drawn.
    IEnumerable<int> SavedForHomework(List<ISuccessPlanningCard?> hand, List<int> slots)
    {
        var coming = Logic.ViewNextCard().OfType<ISuccessPlanningCard>().ToList();
        foreach (int group in coming.Where(card => card.BombCard).SelectMany(card => card.Conditions)
            .Where(row => row.Condition == SuccessCardConditionEnum.BatchPlayGroup).Select(row => row.value).Distinct())
            if (!coming.Exists(card => card.CardGroups.Contains(group)))
                foreach (int slot in slots.Where(slot => hand[slot]!.CardGroups.Contains(group)).OrderBy(slot => GetScore(slot).Sum).Take(1)) yield return slot;
    }

    static bool IsUrgent(ISuccessPlanningCard card) => card.BombCard
        || card.PositiveEffects.Any(effect => effect is { Effect: SuccessCardEffectEnum.Discard, value: < 2 })
        && card.Conditions.Any(condition => condition is { Condition: SuccessCardConditionEnum.BatchPlayGroup, value: 9 });

    bool InHand(IReadOnlyList<int> cards)
    {
        if (cards.Count == 0 || cards.Distinct().Count() != cards.Count) return false;
        var hand = Logic.GetHand();
        return cards.All(slot => slot >= 0 && slot < hand.Count && hand[slot] != null);
    }

    // The recorded result of a match is ignored.
    void Repeat(CommandHistoryItem item)
    {
        if (item.command != CommandType.Match) StartSection();
        switch (item.command)
        {
            case CommandType.UseHand: UseHand(item.args); break;
            case CommandType.Buy: Buy(item.args[0]); break;
            case CommandType.Match: Match(); break;
            default: throw new ArgumentOutOfRangeException("The stored card game has a step that doesn't exist",
                new ArgumentException("UnknownCommandHistory"));
        }
    }

    int[] Todays =>
        [.. data.EpisodeEncounters.Where(episode => episode.monthId == Logic.MonthId && episode.turn == Logic.Turn).Select(episode => episode.episodeId)];

    void BeginDay()
    {
        ComeUp(Todays);
        passes = null;
    }

    // The rewards of dramas are added when their day begins, even if they are skipped.
    void ComeUp(params int[] episodes)
    {
        dramas.AddRange(episodes.Where(episode => episode != 0));
        var score = SuccessScore.Of(episodes);
        Logic.AddPoint(score.CardScore);
        Logic.AddBondsEvidence(score.BondsEvidence);
        TreasureBox += score.TreasureBox;
    }
}
