/*
 * Plays the dramas that are due on a day and leads out of the scene when a section ends.
 * PlayEpisodes asks for the next drama, lets the player skip it, and remembers it before asking
 * again. EndSection offers the same skip, then moves on to the match or to the clear screen,
 * directly or by way of a drama.
 */
using System.Collections;
using Quorvin.SuccessCardGame;

namespace Quorvin.Scene;

// The dramas of a run, and the end of a section.
public sealed partial class SuccessCardScene
{
    // One after another, because each drama can change which one is next.
    IEnumerator PlayEpisodes()
    {
        while ((Cards.GetProlog() ?? Cards.GetEvent()) is { } episode)
        {
            if (session.HasSeen(episode.EpisodeId)) continue;
            yield return Run(PlayEpisode(episode));
            yield return WaitForThisScreen();
            // Remembered for a skipped drama too, so it isn't offered again.
            session.Remember(episode.EpisodeId);
            sceneTotalScore.UpdateScoreImmediate();
        }
    }

    IEnumerator PlayEpisode(SuccessEvent episode)
    {
        yield return Run(animationPlayer.PlayEventEncounter(episode.EpisodeCategory));
        yield return TrySkipEvent(episode);
        if (!episode.Skip) yield return Run(episode.Play());
    }

    IEnumerator TrySkipEvent(SuccessEvent episode)
    {
        if (!session.AsksToSkip) yield break;
        if (session.MasterMode) episode.Skip = true;
        else yield return SuccessEventSkipDialog.Ask(episode.EpisodeId, plays => episode.Skip = !plays);
    }

    IEnumerator EndSection()
    {
        bool matchWaits = Cards is { MatchExitThisSection: true, AfterMatch: false };
        var next = matchWaits ? SuccessMatchScene.CreateIntent(session) : SuccessSectionClearScene.CreateIntent(session);
        var episode = matchWaits ? Cards.GetMatchBeforEvent() : Cards.GetEpilog();
        if (episode != null) yield return TrySkipEvent(episode);
        // True for a missing drama (null) as well as a skipped one.
        if (episode is not { Skip: false })
        {
            SceneManager.I.ChangeScene(next);
            yield break;
        }
        // The drama opens the next scene itself when it ends.
        episode.DirarorevParameter.NextSceneIntent = next;
        DirarorevMainScene.ChangeScene(episode.DirarorevParameter, matchWaits ? SceneOption.Additive : SceneOption.None);
    }
}
