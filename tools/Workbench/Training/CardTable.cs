using System.Collections;
using Quorvin.GUI;
using Quorvin.LocalServer;
using Quorvin.Manager;
using Quorvin.Model;
using Quorvin.Scene;
using Quorvin.Success.Data;
using Quorvin.Workbench.Baseball;

namespace Quorvin.Workbench.Training;

/// The table of a training run that has come to a certain state.
static class CardTable
{
    const int Story = 21, Seed = 3, LongestRun = 200;

    /// <param name="state">How many hands have been played, or what has to lie there. A second word is the story.</param>
    public static IEnumerator Enter(string state, bool playsItself)
    {
        while (SceneManager.I.History.Count == 0) yield return null;
        Club.Found();
        Player.TutorialProgress.Set(new() { finished = true });
        var words = state.Split(' ');
        var session = Prepare(words.Length > 1 ? int.Parse(words[1]) : Story, dramas: false);
        PlayTo(words[0], session);
        if (SuccessCardManager.I.IsSectionFinish)
        {
            SuccessMatchScene.ChangeScene(session);
            yield break;
        }
        SuccessCardScene.ChangeScene(session);
        if (!playsItself) yield break;
        while (SceneManager.I.CurrentScene is not SuccessCardScene) yield return null;
        ((SuccessCardScene)SceneManager.I.CurrentScene).ManualAuto = true;
    }

    /// A whole run with its dramas, in a game with a server.
    public static IEnumerator Begin(int story)
    {
        using var server = WholeGame.OpenSchool();
        yield return WholeGame.ComeHome();
        SuccessCardScene.ChangeScene(Prepare(story, dramas: true));
        while (true) yield return null;
    }

    static StorySession Prepare(int story, bool dramas)
    {
        var team = SuccessOrder.LinkMatchOrder();
        team.StoryId = story;
        Player.SuccessOrder.Set(new() { Orders = [team] });
        int[] members = [.. team.Characters.Select(place => place.Character!.characterId)];
        var session = StorySession.Create(new() { storyId = story, title = Master.SuccessStory.Get(story)!.title, finishCount = 1 }, null);
        var start = TrainingStart.Of(new GameContent(GameServer.FindAssets(), Localize.I.Language == "Japanese" ? "ja" : "en"), story, members, null, teamGradeScore: 0, Seed);
        if (!dramas) start.episodeEncounters = [];
        session.Begin(GameJson.Write(start));
        return session;
    }

    static void PlayTo(string state, StorySession session)
    {
        var cards = SuccessCardManager.I;
        cards.StartGame(session.CreateInitialData(), session.CardGameData!);
        for (int hands = 0; hands < LongestRun && !Reached(state, hands); hands++)
        {
            if (cards.IsSectionFinish)
            {
                if (cards.MatchExitThisSection) cards.Match();
                cards.StartSection();
                if (Reached(state, hands)) break;
            }
            cards.UseHand(cards.GetRecommendHandCombination());
        }
    }

    static bool Reached(string state, int hands) => state switch
    {
        "Special" => SuccessCardManager.I is { IsSpecialPracticeMode: true } cards && cards.GetElapsedState()?.SpecialPracticeStarted != true,
        "Entry" => SuccessCardManager.I.GetElapsedState()?.SpecialPracticeStarted == true,
        "Task" => Has(card => card.TrialCard),
        "Homework" => Has(card => card.BombCard),
        "Action" => Has(card => card.ActionCard),
        "Match" => SuccessCardManager.I is { IsSectionFinish: true } cards && cards.Section == cards.TotalSectionNumber,
        _ => hands == int.Parse(state),
    };

    static bool Has(Predicate<ISuccessPlanningCard> kind) => !SuccessCardManager.I.IsSectionFinish && SuccessCardManager.I.Hand.Exists(card => card != null && kind(card));
}
