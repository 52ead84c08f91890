/*
 * Ends a training run. Confirm asks the questions that fit the state of the choice, and Finish
 * closes a card game that is still in progress, then sends the run as a skip or a finish. Describe
 * fills the request from the session and the selector. On success Settle copies the answer into
 * the session, lowers the item limits and opens the result scene; on an error Refuse reports it
 * and, for a lost run, abandons the session.
 */
using System.Collections;
using Quorvin.Success.Data;

namespace Quorvin.Success.SkillSelection;

/// Asks the player to confirm her choice, and settles the run.
public static class SkillConfirmTaskSet
{
    // After these refusals the player can choose again.
    static readonly List<Reason> Correctable = [Reason.SkillTooHard, Reason.NoStamina, Reason.NoItems];

    sealed record SkillListForFinishRequest(ulong userCharacterId, int[] skillIds);

    public static IEnumerator Confirm(StorySession session, ExchangeSelector selector)
    {
        // Stays true if no question applies: outside the card game, with nothing modified and
        // nothing open, the run is finished without asking.
        bool sure = true;
        if (session.CurrentStep == StorySessionStep.CardGame)
            yield return Ask(selector.Modified || selector.SomethingOpen ? "SuccessAbortDialog" : "SuccessNothingLearnedDialog", yes => sure = yes);
        if (!sure) yield break;
        if (selector.Modified) yield return SkillSelectionConfirmDialog.Ask(new(selector, session.Story.conversionRateMaster), yes => sure = yes);
        else if (selector.SomethingOpen) yield return Ask("SuccessSkillNotModifiedDialog", yes => sure = yes);
        if (sure) yield return Finish(session, selector);
    }

    public static IEnumerator Finish(StorySession session, ExchangeSelector selector)
    {
        if (session.CurrentStep == StorySessionStep.CardGame)
        {
            // The order matters: the game is ended first, its score and result are handed to the
            // session, and only then is the manager reset.
            var cards = SuccessCardManager.I;
            cards.Abort();
            session.FinishCardGame(cards.GameScore, cards.GameResult);
            cards.Reset();
        }
        if (session.SkipSession) yield return Send(session, selector, new StorySkipTask(session.Story.storyId));
        else yield return Send(session, selector, new StoryFinishTask(session.Story.storyId));
    }

    static Wait Ask(string texts, Action<bool> answered) =>
        OkCancelDialog.Ask(OkCancelDialog.Argument.Question(Localize.I.Get($"{texts}Title"), Localize.I.Get($"{texts}Description")), answered);

    static IEnumerator Send<T>(StorySession session, ExchangeSelector selector, StoryEndTask<T> task) where T : StoryFinishResponse
    {
        Describe(session, selector, task);
        // TeamStrength is computed anew on each read, so the value before the request is kept here
        // and paired with a second reading in OnSuccess.
        int strength = TeamStrength;
        yield return NetworkManager.I.RequestSerialAsync(new(task, new ItemsTask(), new CharactersTask(), new CharacterMaterialsTask(), new MemorialLinkTask(),
            new UserTask())
        {
            OnSuccess = () =>
            {
                session.Strength = (strength, TeamStrength);
                Settle(session, selector, task.Answer);
            },
            OnError = error => Refuse(session, error),
        });
    }

    static int TeamStrength => Player.Team.Data?.order?.CreateMyOrder().CalculateTeamGradePoint() ?? 0;

    static void Settle(StorySession session, ExchangeSelector selector, StoryFinishResponse? answer)
    {
        CrashService.LogEvent("LevelEnd", "Success", $"{session.Story.storyId} {session.CardGameData?.SectionNumber ?? -1}");
        session.ConvertedClubBudget = answer?.convertedRewardQuantity ?? 0;
        // Selected can also hold skills learned earlier, so these are filtered out. The rest is
        // sorted by grade point, the highest first.
        session.Learned = [.. selector.Learners.SelectMany(learner => learner.Selected.Where(exchange => !exchange.Learned)
            .Select(exchange => new LearnedSkill(learner.Character, exchange.Skill!))).OrderByDescending(learned => learned.Skill.gradePoint)];
        if (answer is StorySkipResponse skip) session.TicketReturnedNum = skip.ticketReturnedNum;
        // Skipping a run doesn't delete another one that waits to be resumed.
        if (!session.SkipSession) StorySession.DeleteBackup();
        SuccessManager.I.LastClearStoryId = session.Story.storyId;
        // Lowers the local limits by what was just exchanged: a limit of 5 and 2 exchanges leave
        // 3. This comes before the scene change.
        foreach (var item in selector.UserExchangeableItems.Where(item => item.count > 0))
        {
            item.Player.exchangeableCount -= item.count;
            item.Player.latestExchangeDate = $"{TimeManager.ToGameDate(TimeManager.Now):yyyy-MM-dd}";
        }
        SuccessResultScene.ChangeScene(session);
    }

    static void Refuse(StorySession session, ErrorResponse error)
    {
        // For other codes the method returns after the dialog, without aborting the run.
        if (error.Code != Reason.RunLost)
        {
            NetworkManager.ShowApiErrorDialog(error, Correctable);
            return;
        }
        // The run can never be settled.
        AudioManager.I.PlaySe(Sound.Refusal);
        // Aborting and returning to the title happen in the dialog's callback, not right after it
        // opens.
        DialogUtil.ShowOkDialog(Localize.I.Get("Error"), error.errorMessage, () =>
        {
            SuccessManager.I.AbortGame(session);
            TitleScene.ChangeScene();
        });
    }

    static void Describe<T>(StorySession session, ExchangeSelector selector, StoryEndTask<T> task) where T : StoryFinishResponse
    {
        // Sends one entry per learner, even with an empty list, and includes selected skills that
        // she had already learned.
        task.AddRequestBody("userCharacterSkills",
            selector.Learners.Select(learner =>
                new SkillListForFinishRequest(learner.Character.id, [.. learner.Selected.Select(exchange => exchange.Skill!.id)])).ToArray());
        task.AddRequestBody("userExchangedItems", selector.UserExchangeableItems.Where(item => item.count > 0).Select(item => item.ToJson()).ToArray());
        // The histories describe a game that was played, so a skipped run goes without them even
        // if card game data exists.
        if (session.CardGameData is { } played && !session.SkipSession)
        {
            task.AddRequestBody("commandHistory", played.CommandHistory ?? []);
            task.AddRequestBody("dealerHistory", played.DealerHistory ?? []);
            task.AddRequestBody("engineVersion", session.EngineVersion);
            task.AddRequestBody("teamGradeScore", session.TeamGradeScore);
        }
        if (session.MasterMode) task.AddRequestBody("masterMode", true);
        if (session.LogNumber is { } number) task.AddRequestBody("number", number);
        // The visitor's skill is sent through its own call. It needs both a supporter and a newly
        // selected skill; one she had already learned doesn't count.
        if (selector.Visitor?.Selected.FirstOrDefault(exchange => !exchange.Learned)?.Skill is { } trick && session.Supporter is { } visitor)
        {
            task.SetTrickSkillId(visitor.id, trick.id);
            if (session.SkipSession)
            {
                // Only a skipped run adds the visitor's ids to the body as well.
                task.AddRequestBody("visitorUserId", visitor.id);
                task.AddRequestBody("visitorUserCharacterId", visitor.supportCharacter?.id);
            }
        }
        // One newly selected rare skill is enough; rare skills learned earlier don't set the flag.
        task.SetRareSkillFlag(selector.Learners.SelectMany(learner => learner.Selected).Any(exchange => !exchange.Learned && exchange.Skill!.RareSkill));
    }
}
