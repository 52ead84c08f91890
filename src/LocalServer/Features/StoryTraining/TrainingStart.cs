/*
 * Builds the opening state of a training run from the story's plan, the line-up and a seed. Of
 * fills the response in one initializer, and TrainingRules.Of then works out the rules from the
 * filled response, so that step comes last. Partners and Dramas draw from one shared Random, in
 * that order, so a seed only gives the same run while the number and order of draws stay the same.
 * MatchesOf draws nothing random and also works without a run.
 */
using static Quorvin.Model.SuccessPlanningCard;
using SuccessMatch = Quorvin.Model.SuccessMatch;

namespace Quorvin.LocalServer;

/// The starting state of a training run: the cards, the partners, and the rules.
public static class TrainingStart
{
    /// <summary>
    /// The upper limit of team-mates listed for an opponent. The opponent herself isn't counted,
    /// and a shorter roster gives fewer.
    /// </summary>
    const int MatesSeen = 3;

    /// <param name="members">The cards of the girls in the line-up.</param>
    /// <param name="supporter">The supporter's card.</param>
    /// <param name="seed">Determines everything random.</param>
    public static StoryStartResponse Of(GameContent content, int storyId, IReadOnlyList<int> members, int? supporter, int teamGradeScore, int seed)
    {
        // Held until Of returns, so SpecialCard and TrainingRules.Of both run while the rules are
        // being consulted.
        using var consulted = content.Rules.Consult();
        var plan = content.Table<TrainingDeck>().Get(storyId) ?? throw new ArgumentException($"There is no training story {storyId}", nameof(storyId));
        // The supporter must come last, because Cards tells her from the members by her place
        // alone. With five members, places 0 to 4 are members and place 5 is the supporter.
        int[] girls = supporter is { } guest ? [.. members, guest] : [.. members];
        var lot = new Random(seed);
        var start = new StoryStartResponse
        {
            storyId = storyId,
            prologueEpisodeId = Master.SuccessStory.Get(storyId)?.prologueEpisodeId ?? 0,
            normalDeckCards = Cards(plan.Deck, inShop: false),
            specialDeckCards = Array.ConvertAll(girls, SpecialCard),
            shopCards = Cards(plan.Shop, inShop: true),
            partnerCharacterEncounters = Partners(content, plan, lot),
            episodeEncounters = Dramas(content, plan, lot),
            matches = MatchesOf(content, storyId),
            teamGradeScore = teamGradeScore,
        };
        // Takes the finished response, so everything above must be filled in first. It gets the
        // seed itself, not the partly used Random.
        start.rules = TrainingRules.Of(plan, start, seed);
        return start;

        // Joins the story's cards, the girls' own cards and the bonus cards, without removing
        // duplicates. The story's ids aren't filtered by inShop, because the caller already passes
        // either the deck or the shop list. Bonus cards are looked up for members only, so a
        // supporter brings none.
        StoryStartResponse.NormalCard[] Cards(IEnumerable<int> ofStory, bool inShop) =>
        [
            .. ofStory.Select(id => new StoryStartResponse.NormalCard { id = id, category = (int)CardRootCategory.Story }),
            .. from place in Enumerable.Range(0, girls.Length)
               from card in Master.SuccessCharacterCard.GetByCharacterId(girls[place])
               where card.InShop == inShop
               select new StoryStartResponse.NormalCard
               {
                   id = card.planningCardId, category = (int)(place < members.Count ? CardRootCategory.Order : CardRootCategory.Supporter),
               },
            .. Master.SuccessBonus.GetBonusListByStoryId(storyId).Where(bonus => bonus.InShop == inShop && members.Contains(bonus.characterId))
                .Select(bonus => new StoryStartResponse.NormalCard { id = bonus.planningCardId, category = (int)CardRootCategory.Bonus }),
        ];
    }

    static StoryStartResponse.SpecialDeckCard SpecialCard(int girl)
    {
        // An unknown card id ends the whole start with an exception, for members and the supporter
        // alike.
        var card = Master.Character.Get(girl) ?? throw new ArgumentException($"There is no card {girl}", nameof(girl));
        var pattern = TrainingRules.Card(card.SpecialPracticeCardId);
        return new()
        {
            id = girl, characterProfileId = card.characterProfileId, imageId = girl, title = pattern.title, cardGroup = pattern.cardGroup,
            rarity = card.rarity, effects = [.. pattern.effects],
        };
    }

    // The partners exchange their days randomly, so the time between two visits of a partner stays the same.
    static PartnerCharacterEncounter[] Partners(GameContent content, TrainingDeck plan, Random lot)
    {
        var days = content.Table<TrainingPartner>().Where(day => day.storyId == plan.id).ToArray();
        // One row for each partner, the first in table order. It supplies her id, profile and
        // color for all her days.
        var girls = days.DistinctBy(day => day.partner).ToArray();
        // Shuffled as a copy, because the untouched order in girls is needed below to find which
        // place a partner had.
        var chosen = (TrainingPartner[])girls.Clone();
        // A stacked plan keeps its partners and uses no random numbers here, so Dramas then starts
        // from the beginning of the sequence.
        if (!plan.stacked) lot.Shuffle(chosen);
        return [.. days.Select((day, index) =>
        {
            // All days of one partner go to the same replacement. If A, B, C is shuffled to B, C,
            // A, B comes on all of A's days. Month, turn and duration stay with the day; only the
            // identity and color change.
            var girl = chosen[Array.FindIndex(girls, girl => girl.partner == day.partner)];
            return new PartnerCharacterEncounter
            {
                index = index, id = girl.partner, monthId = day.monthId, startTurn = day.turn, duration = day.duration, characterProfileId = girl.profile,
                planningCardGroup = girl.color,
            };
        })];
    }

    // Random dramas occur only once per run.
    static EpisodeEncounter[] Dramas(GameContent content, TrainingDeck plan, Random lot)
    {
        // A copy, so that shuffling doesn't change the order in the shared table.
        int[] pool = [.. plan.Pool];
        lot.Shuffle(pool);
        var chances = new Queue<int>(pool);
        // Where and Select run row by row, so the count is checked again after each Dequeue. With
        // two episodes in the pool and three rows without a fixed episode, the third row is left
        // out. Storing the filtered rows before the Select would make Dequeue fail on an empty
        // queue.
        return [.. content.Table<TrainingDrama>().Where(drama => drama.storyId == plan.id && (drama.episodeId != 0 || chances.Count > 0))
            .Select(drama => new EpisodeEncounter
            {
                monthId = drama.monthId, turn = drama.turn, episodeId = drama.episodeId != 0 ? drama.episodeId : chances.Dequeue(),
            })];
    }

    /// The opponents of a story, with their names in the server's language.
    public static SuccessMatch[] MatchesOf(GameContent content, int storyId) =>
        [.. Master.SuccessSection.GetByStoryId(storyId).Select(section => section.Match).OfType<Model.Master.SuccessMatch>()
            .Select(match => Match(content, match))];

    /// <summary>
    /// An opponent without a row in the Sister table gets the player's school name key, suffix 0,
    /// no uniform and no mates. Her picture is her profile's card of the highest rarity, or 0 if
    /// she has none.
    /// </summary>
    static SuccessMatch Match(GameContent content, Model.Master.SuccessMatch match)
    {
        var school = content.Table<Sister>().FirstOrDefault(sister => sister.person == match.successEnemyId);
        // Only the first team of her school counts, so a school found here needs at least one.
        var team = school == null ? null : content.Table<School>().Get(school.Teams[0]);
        return new()
        {
            sectionId = match.sectionId, successMatchId = match.id, schoolName = school?.school ?? SuccessMatch.PlayerSchoolNameKey,
            schoolSuffix = school?.suffix ?? 0,
            characterId = Master.Character.Where(card => card.characterProfileId == match.successEnemyId).MaxBy(card => card.rarity)?.id ?? 0,
            uniform = team?.Uniform,
            mates = [.. team?.Roster?.Girls.Where(girl => girl != match.successEnemyId).Take(MatesSeen) ?? []],
        };
    }
}
