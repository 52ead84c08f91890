/*
 * Settles training runs, whether played or skipped, and saves their results as logs for later
 * skips. Finish replays the commands of the run in the save to get its score, while Skip pays
 * stamina and tickets and takes the points from a log. Both pass the points to Settle, which
 * applies the player's choices, teaches the skills, gives the items and converts the remaining
 * points. Finish leaves its result in c.Save.Training.last, from where Keep can move it into the
 * story's logs, so a log request has to follow a finished run.
 */
using Quorvin.Model.Master;
using Quorvin.Success;
using Quorvin.Success.SkillSelection;
using Quorvin.SuccessCardGame;
using Character = Quorvin.Model.Character;

namespace Quorvin.LocalServer;

/// The end of a training run: its points are exchanged for skills and items.
sealed class TrainingEnds : Feature
{
    const int TicketsComeBack = 10; // one in this many skips is refunded

    // The names are those in the request.
    sealed record SkillWish(ulong userCharacterId, int[] skillIds);
    sealed record ItemWish(int successPointExchangeItemId, int count);

    public TrainingEnds()
    {
        Post("/success/stories/{0}/finish", c => Finish(c, StoryOf(c)));
        Post("/success/stories/{0}/skip", c => Skip(c, StoryOf(c)));
        Post("/success/stories/{0}/log", c => Keep(c, StoryOf(c)));
    }

    static SuccessStory StoryOf(Call c) => Master.SuccessStory.Get(c.Number(0)) ?? throw new Refusal(Reason.NotPossible);

    static StoryFinishResponse Finish(Call c, SuccessStory story)
    {
        var run = c.Save.TrainingRun is { } waiting && waiting.storyId == story.id ? waiting : throw new Refusal(Reason.RunLost);
        // The result comes from playing the commands again, so the scores aren't read from the
        // request.
        var game = Replay(c, run);
        // When the player stops between two sections, this isn't in the command history.
        game.Abort();
        Refusal.Unless(game.GameResult != StoryResultStatus.Unfinished, Reason.NotPossible);
        var score = game.GameScore;
        var grade = SuccessPointGrade.Of(story.id, score.Total);
        // Settle refuses a bad choice before it gives anything. The treasures and the removal of
        // the run come after it, so a refused choice doesn't reach them.
        var answer = Settle(c, story, new(score.CardScore, score.BondsEvidence), run.members, run.supporter, new StoryFinishResponse());
        answer.successPointGrade = grade?.grade ?? 0;
        foreach (int id in score.TreasureBox.RewardIds)
            if (Master.EpisodeReward.Get(id) is { } reward)
                Rewards.Give(c, reward.GiftableType, reward.rewardId, reward.AmountAt(grade?.clubBudgetBonusPercentage ?? 100));

        // Settle has already counted this run in finishes. A run that wasn't cleared adds nothing
        // to completes.
        var record = TrainingStories.RecordOf(c, story.id);
        if (game.GameResult == StoryResultStatus.Clear) record.completes++;
        record.bestGrade = Math.Max(record.bestGrade, answer.successPointGrade);
        record.dramas.UnionWith([run.start.prologueEpisodeId, .. game.Dramas]);
        (c.Save.Training.last, c.Save.Training.lastStory) = (LogOf(score), story.id);
        c.Save.TrainingRun = null;
        // The tutorial story is played only once, so its girls are released.
        if (story.id == c.Constants.success.tutorialStoryId) TrainingOrders.Forget(c, story.id);
        return answer;
    }

    // The run is deleted only if it can never be settled.
    static CardGame Replay(Call c, TrainingRun run)
    {
        try { return c.Server.Dealer.Play(run.start, run.version, c.Read<SuccessCardCommandHistory.CommandHistoryItem[]>("commandHistory", [])); }
        catch (Exception e) when (e is not Refusal)
        {
            Log.Warning($"[Server] A training run can't be played again: {e.Message}");
            throw new Refusal(Reason.RunLost);
        }
    }

    static StorySkipResponse Skip(Call c, SuccessStory story)
    {
        TrainingStories.Check(c, story);
        // A skip repeats the points of a saved log, so no game is replayed.
        var log = TrainingStories.RecordOf(c, story.id).logs.Find(log => log.number == c.Number("number")) ?? throw new Refusal(Reason.NotPossible);
        Prices.PayStamina(c, story.requireAct);
        int needed = c.Constants.success.skip.requireTicketNums[story.difficulty];
        // Free tickets go first: if 3 are needed and 2 are free, 1 is paid from the items. With 5
        // free, just 3 are used.
        int free = Math.Min(TrainingStories.FreeTickets(c).amount, needed);
        if (free < needed) Prices.Pay(c, ItemType.SkipTicket, ItemSkipTicket.Usual, needed - free);
        c.Save.Training.freeSkips.Add(c.Today, free);

        // The story's present line-up learns the skills, not the one that earned the log.
        var members = TrainingRuns.PlacesOf(c, story.id).ConvertAll(place => place.id);
        var answer = Settle(c, story, log.ToExchangeResource(), members, c.Has("visitorUserId") ? TrainingRuns.SupporterOf(c) : null, new StorySkipResponse());
        // Next gives 0 to 9, so the chance is 1 in 10. The refund mirrors the payment: free
        // tickets are taken off today's count, and paid ones return as items. The stamina stays
        // spent.
        if (c.Random.Next(TicketsComeBack) == 0)
        {
            answer.ticketReturnedNum = needed;
            c.Save.Training.freeSkips.Add(c.Today, -free);
            if (free < needed) Rewards.Give(c, $"Item::{ItemType.SkipTicket}", ItemSkipTicket.Usual, needed - free);
        }
        return answer;
    }

    /// Gives the chosen rewards, and a reward for the remaining points.
    static T Settle<T>(Call c, SuccessStory story, ExchangeResource earned, List<ulong> members, Supporter? supporter, T answer) where T : StoryFinishResponse
    {
        // A visitor's skill can be chosen only if the supporter allows it and is still among the
        // guests.
        var guest = supporter?.CanGetTrickSkill() == true ? c.Save.Sisters.guests.Find(guest => (ulong)guest.school == supporter.id) : null;
        var book = new SisterBook(c);
        var selector = new ExchangeSelector(members.Where(id => c.Save.Cards.Look(id)?.CharacterMaster != null).Select(id => c.Save.Cards[id]),
            story.id, earned,
            guest != null && book.Find(guest.school) is { } school ? Guests.VisitorOf(c, guest, book.Of(school)) : null,
            TrainingStories.Items(c, item => item.storyId == story.id), (row, girl) => Meets(c, row, girl));
        // Has to come before the rewards: it throws on a bad wish, and it sets the selections and
        // counts that are read below.
        Choose(c, selector);

        foreach (var learner in selector.Learners)
        {
            Teach(c, learner);
            RunGrowth.Raise(learner.Character, earned.cardScore, story.difficulty);
        }
        // The selector is given a visitor only when a guest was found, so guest isn't null here.
        if (selector.Visitor is { Modified: true } visitor) guest!.skill = visitor.Selected.First().Skill!.id;
        foreach (var item in selector.UserExchangeableItems.Where(item => item.count > 0))
        {
            // Counts exchanges, not pieces: exchanging an item with a master count of 5 twice adds
            // 2 here and gives 10.
            var taken = TrainingStories.ThisWeek(c);
            taken[item.Master!.id] = taken.GetValueOrDefault(item.Master.id) + item.count;
            Rewards.Give(c, item.Master.giftableType, item.Master.giftableId, item.Master.count * item.count);
        }
        // Converts what is left after the exchange. Without a rate, or with a worth of 0, nothing
        // is given and the quantity in the answer isn't set.
        if (Master.SuccessPointConversionRate.Get(story.pointConversionRateId) is { } rate && rate.Worth(selector.CurrentResource) is > 0 and var worth)
        {
            Rewards.Give(c, rate.giftableType, rate.giftableId, worth);
            answer.convertedRewardQuantity = worth;
        }
        TrainingStories.RecordOf(c, story.id).finishes++;
        Missions.Count(c, MissionType.SuccessFinish);
        answer.successPoints = StoryFinishResponse.SuccessPoints.Of(earned);
        answer.convertedRewardDetails = StoryFinishResponse.SuccessPoints.Of(selector.CurrentResource);
        return answer;
    }

    static void Choose(Call c, ExchangeSelector selector)
    {
        foreach (var (id, skills) in c.Read<SkillWish[]>("userCharacterSkills", []))
            Refusal.Unless(selector.Learners.FirstOrDefault(learner => learner.Character.id == id)?.Choose(skills) == true, Reason.SkillTooHard);
        if (c.Has("visitorTrickSkillId")) Refusal.Unless(selector.Visitor?.Choose([c.Number("visitorTrickSkillId")]) == true, Reason.SkillTooHard);
        foreach (var wish in c.Read<ItemWish[]>("userExchangedItems", []))
        {
            var item = selector.UserExchangeableItems.FirstOrDefault(item => item.Player.successPointExchangeItemId == wish.successPointExchangeItemId);
            Refusal.Unless(item != null && wish.count > 0 && wish.count <= item.Player.exchangeableCount, Reason.SkillTooHard);
            item!.count = wish.count;
        }
        // Checked once after all wishes, because skills and items draw on the same points. The
        // default is zero points, so the balance mustn't be overdrawn.
        Refusal.Unless(selector.CurrentResource.IsEnoughOf(default), Reason.SkillTooHard);
    }

    // Skills that she no longer uses become inactive.
    static void Teach(Call c, Learner learner)
    {
        if (!learner.Modified) return;
        var girl = learner.Character;
        girl.ReplaceSkills([.. learner.Selected.Select(exchange => exchange.Skill!.id)]);
        // The selection can also hold skills that she has already learned. Those aren't added or
        // counted again.
        foreach (var exchange in learner.Selected.Where(exchange => !exchange.Learned))
        {
            girl.AllSkills.Add(new() { skillId = exchange.Skill!.id, active = true });
            Missions.Count(c, MissionType.SkillLearn);
        }
    }

    /// <summary>
    /// A skill without a condition suits every girl, because null != false is true.
    /// </summary>
    static bool Meets(Call c, CharacterSkill row, Character girl) => row.Condition?.Valid(girl, Trust.ProfileOf(c.Save, girl.CharacterProfileId)) != false;

    /// Saves the last run, so that it can be repeated. Skips identify a log by its index, so there are no gaps.
    static void Keep(Call c, SuccessStory story)
    {
        var (state, rules) = (c.Save.Training, c.Constants.success.skip);
        var logs = TrainingStories.RecordOf(c, story.id).logs;
        // Without a positive number the log goes to the end: after two logs it gets number 3.
        int number = c.Number("number") is > 0 and var asked ? asked : logs.Count + 1;
        // A log can replace an existing one or follow directly after the last: with two logs and a
        // numberMax of 5, number 4 is refused.
        if (state.last is not { } last || state.lastStory != story.id || number > Math.Min(logs.Count + 1, rules.numberMax))
            throw new Refusal(Reason.NotPossible);
        Refusal.Unless(SuccessPointGrade.Of(story.id, last.ToSuccessScore().GetScore().Total)?.grade >= rules.requireGrade, Reason.NotPossible);
        last.number = number;
        if (number > logs.Count) logs.Add(last);
        else logs[number - 1] = last;
        // A result can be saved once. Another request is refused until a further run has been
        // finished.
        state.last = null;
    }

    static UserSuccessLog LogOf(SuccessScore score) => new()
    {
        pointPower = score.CardScore.Power, pointSpeed = score.CardScore.Speed, pointTechnique = score.CardScore.Technique,
        bondsEvidencePower = score.BondsEvidence.Power, bondsEvidenceSpeed = score.BondsEvidence.Speed, bondsEvidenceTechnique = score.BondsEvidence.Technique,
    };
}
