/*
 * Brings a training card game to a requested state and opens the scene that shows it. Enter builds
 * its session locally with Prepare, while Begin goes through network tasks in an advanced school
 * and either starts the chapter or jumps to a view of its end with ShowEnd. Both ways of skipping
 * ahead use PlayTo, which plays recommended hands on the shared SuccessCardManager. They call the
 * session's Begin first, because PlayTo reads the session's card game data.
 */
using System.Collections;
using Quorvin.GUI;
using Quorvin.LocalServer;
using Quorvin.Manager;
using Quorvin.Model;
using Quorvin.Network;
using Quorvin.Scene;
using Quorvin.Success;
using Quorvin.Success.Data;
using Quorvin.Success.SkillSelection;

namespace Quorvin.Workbench.Training;

/// The card table of a training run in a certain state.
static class CardTable
{
    const int Story = 21, Seed = 3, LongestRun = 200, StrongTeam = 23760, UsualGrowth = 235;

    /// <param name="state">The number of hands played, or what has to be on the table. A second word is the story.</param>
    public static IEnumerator Enter(string state, bool playsItself)
    {
        Club.Found();
        Player.TutorialProgress.Set(new() { finished = true });
        var words = state.Split(' ');
        // "Task 12" looks for a trial card in story 12, and "5" alone plays five hands of story
        // 21.
        var session = Prepare(words.Length > 1 ? int.Parse(words[1]) : Story);
        PlayTo(words[0], session);
        if (SuccessCardManager.I.IsSectionFinish)
        {
            // PlayTo can stop between sections, where the next step is the match and not another
            // hand.
            SuccessMatchScene.ChangeScene(session);
            yield break;
        }
        SuccessCardScene.ChangeScene(session);
        // The scene change takes a while, so the switch to automatic play waits until the card
        // scene is the current one and the cast holds.
        if (!playsItself) yield break;
        while (SceneManager.I.CurrentScene is not SuccessCardScene) yield return null;
        ((SuccessCardScene)SceneManager.I.CurrentScene).ManualAuto = true;
    }

    /// A whole run with its dramas, started as players do, in a school that has completed the stories before.
    /// <param name="run">The story, and optionally a view of its end.</param>
    public static IEnumerator Begin(string run)
    {
        var words = run.Split(' ');
        int story = int.Parse(words[0]);
        // Stories with a smaller id count as finished once. The chosen story is looked up in
        // OnSuccess, after the tasks have run.
        return AdvancedSchool.Enter(
            () => new() { ["training"] = new { stories = Master.SuccessStory.Where(row => row.id < story)
                .ToDictionary(row => $"{row.id}", row => new { finishes = 1, bestGrade = 9 }) } },
            () => NetworkManager.I.Connect(new(new StoriesTask(), new SuccessOrderTask(story), new SuccessExchangeableItemTask())
            {
                OnSuccess = () =>
                {
                    var chosen = Player.SuccessStory.GetStory(story)!;
                    if (words.Length > 1) ShowEnd(StorySession.Create(chosen, null), words[1]);
                    else SuccessManager.I.RequestChapterStarting(chosen, null);
                },
            }));
    }

    /// <summary>
    /// "Section" shows a cleared section and "Skills" the skill selection. Other views end at the
    /// result, so a number such as "7" shows the result after seven hands.
    /// </summary>
    static void ShowEnd(StorySession session, string view)
    {
        var start = session.CreateStart();
        NetworkManager.I.Connect(new(start)
        {
            OnSuccess = () =>
            {
                session.Begin(start.ResponseText);
                PlayTo(view, session);
                var cards = SuccessCardManager.I;
                if (view == "Section")
                {
                    cards.Match();
                    SuccessSectionClearScene.ChangeScene(session);
                    return;
                }
                session.FinishCardGame(cards.GameScore, cards.GameResult);
                if (view == "Skills") SuccessSkillSelectionScene.ChangeScene(session);
                else
                {
                    // The first three girls each learn their first learnable skill, so each needs
                    // at least one. The strength goes from 23760 to 23995.
                    session.Learned = [.. Player.Team.GetCharactersInOrder().Take(3).Select(girl => new LearnedSkill(girl, girl.GetLearnableSkills()[0]))];
                    session.Strength = (StrongTeam, StrongTeam + UsualGrowth);
                    SuccessResultScene.ChangeScene(session);
                }
            },
        });
    }

    /// <summary>
    /// Stands in for the server's answer: the start is made locally with a fixed seed and written
    /// as JSON, because the session's Begin takes text, as it does with the response in ShowEnd.
    /// </summary>
    static StorySession Prepare(int story)
    {
        var team = SuccessOrder.LinkMatchOrder();
        team.StoryId = story;
        Player.SuccessOrder.Set(new() { Orders = [team] });
        int[] members = [.. team.Characters.Select(place => place.Character!.characterId)];
        var session = StorySession.Create(new() { storyId = story, title = Master.SuccessStory.Get(story)!.title, finishCount = 1 }, null);
        var start = TrainingStart.Of(new GameContent(GameServer.FindAssets(), Localize.I.Language == "Japanese" ? "ja" : "en"), story, members, null,
            team.TeamGradePoint, Seed);
        start.episodeEncounters = [];
        session.Begin(GameJson.Write(start));
        return session;
    }

    /// <summary>
    /// Tests the state before each hand, so "0" plays none and "3" stops after three. It also
    /// returns when the game is over, and gives up after LongestRun hands without reporting that
    /// the state wasn't reached.
    /// </summary>
    static void PlayTo(string state, StorySession session)
    {
        var cards = SuccessCardManager.I;
        cards.StartGame(session.CreateInitialData(), session.CardGameData!);
        for (int hands = 0; hands < LongestRun && !Reached(state, hands); hands++)
        {
            if (cards.IsSectionFinish)
            {
                if (cards.MatchExitThisSection) cards.Match();
                if (cards.GameResult != StoryResultStatus.Unfinished) return;
                cards.StartSection();
                // The new section may have just dealt the wanted card, and playing on without this
                // second test could lose it.
                if (Reached(state, hands)) break;
            }
            cards.UseHand(cards.GetRecommendHandCombination());
        }
    }

    /// <summary>
    /// "Skills" and "Result" are never reached, which makes PlayTo go on to the end of the game.
    /// "Section" accepts any finished section, "Match" just the last one. Any other word must be a
    /// number, or int.Parse throws.
    /// </summary>
    static bool Reached(string state, int hands) => state switch
    {
        "Special" => SuccessCardManager.I is { IsSpecialPracticeMode: true } cards && cards.GetElapsedState()?.SpecialPracticeStarted != true,
        "Entry" => SuccessCardManager.I.GetElapsedState()?.SpecialPracticeStarted == true,
        "Section" => SuccessCardManager.I.IsSectionFinish,
        "Skills" or "Result" => false,
        "Task" => Has(card => card.TrialCard),
        "Homework" => Has(card => card.BombCard),
        "Action" => Has(card => card.ActionCard),
        "Match" => SuccessCardManager.I is { IsSectionFinish: true } cards && cards.Section == cards.TotalSectionNumber,
        _ => hands == int.Parse(state),
    };

    static bool Has(Predicate<ISuccessPlanningCard> kind) => !SuccessCardManager.I.IsSectionFinish
        && SuccessCardManager.I.Hand.Exists(card => card != null && kind(card));
}
