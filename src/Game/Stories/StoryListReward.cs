using Quorvin.Dirarorev.Data;

namespace Quorvin.Scene;

public static class StoryListReward
{
    public static class Dirarorev
    {
        /// Shows an episode above the present screen. Without one the rest follows at once.
        public static void Play(int episodeId, Action callback)
        {
            if (Master.Episode.Get(episodeId) is not { } episode)
            {
                if (episodeId != 0) Log.Error($"episode not found: {episodeId}");
                callback();
                return;
            }
            DirarorevMainScene.ChangeScene(new DirarorevParameter { File = episode.scriptName, Label = episode.startLabel, EnableSkipAll = true, FinishCallback = callback }, SceneOption.Additive);
        }
    }
}
