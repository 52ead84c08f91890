/*
 * Plays a story on top of the running scene and then hands control back: Play opens the drama, and
 * GoOnWhenBack holds the callback until the drama is no longer current and no scene change is
 * requested.
 */
using System.Collections;
using Quorvin.Dirarorev.Data;

namespace Quorvin.Scene;

public static class StoryListReward
{
    public static class Dirarorev
    {
        /// Plays an episode over the current screen, and continues afterwards. Without an episode it continues at once.
        public static void Play(int episodeId, Action callback)
        {
            if (Master.Episode.Get(episodeId) is not { } episode)
            {
                // An id of 0 stands for no story, so only other unknown ids are logged.
                if (episodeId != 0) Log.Error($"There is no story {episodeId}");
                callback();
                return;
            }
            DirarorevMainScene.ChangeScene(new DirarorevParameter
            {
                File = episode.scriptName,
                Label = episode.startLabel,
                EnableSkipAll = true,
                FinishCallback = () => World.Current.Sequences.Run(GoOnWhenBack(callback)),
            }, SceneOption.Additive);
        }

        static IEnumerator GoOnWhenBack(Action callback)
        {
            while (SceneManager.I.CurrentScene is DirarorevMainScene || SceneManager.I.Requesting) yield return null;
            callback();
        }
    }
}
