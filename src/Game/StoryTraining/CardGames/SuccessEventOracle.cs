/*
 * Finds the dramas for a day, a match, a section or a special practice, and turns their episode
 * ids into SuccessEvents through Find. SetEpisodeEncounter has to supply the run's encounters
 * before GetEvent can return any. GetEvent fills a queue when the day changes and hands out one
 * entry per call, so the caller asks until it gets null.
 */
using Quorvin.Dirarorev.Data;
using Quorvin.Model.Master;
using Quorvin.Success;

namespace Quorvin.SuccessCardGame;

/// Decides which dramas occur in a run, and when. Each occurs once. Their rewards are handled elsewhere.
public sealed class SuccessEventOracle
{
    readonly Queue<SuccessEvent> today = [];
    IReadOnlyList<EpisodeEncounter> encounters = [];
    (int Month, int Turn) day;
    int section;

    // Shared by all dramas of a run.
    public EpisodeLog Log { get; } = new();
    public FastForwardStatus FastForwardStatus { get; } = new();

    public void SetEpisodeEncounter(IReadOnlyList<EpisodeEncounter> ofRun) => encounters = ofRun;

    /// Returns one drama after another, then null.
    public SuccessEvent? GetEvent(int monthId, int turn)
    {
        // Refills only when the day changes. With two encounters on (4, 2), three calls of
        // GetEvent(4, 2) return the first, the second and null.
        if (day != (monthId, turn))
        {
            day = (monthId, turn);
            today.Clear();
            foreach (var encounter in encounters)
                if ((encounter.monthId, encounter.turn) == day && Find(encounter.episodeId) is { } drama) today.Enqueue(drama);
        }
        return today.TryDequeue(out var next) ? next : null;
    }

    public SuccessEvent? GetMatchBeforeEvent(SuccessSection section) => Find(section.Match?.beforeEpisodeId);

    public SuccessEvent? GetMatchEvent(SuccessSection section, bool win) => Find(win ? section.Match?.afterWinEpisodeId : section.Match?.afterLoseEpisodeId);

    public SuccessEvent? GetProlog(SuccessSection section)
    {
        // Only the latest section is remembered, and it is marked before the search, so a section
        // without a prologue isn't searched again either.
        if (this.section == section.id) return null;
        this.section = section.id;
        return Find(section.prologueEpisodeId);
    }

    public SuccessEvent? GetEpilog(SuccessSection section) => Find(section.epilogueEpisodeId);

    public SuccessEvent? GetSpecialPracticeClearEpisode(ISpecialPractice specialPractice)
    {
        var drama = Find(specialPractice.WinEpisodeId);
        drama?.DirarorevParameter.Reward = null;    // the result of the practice shows it already
        return drama;
    }

    SuccessEvent? Find(int? episodeId)
    {
        // A null id fails the test > 0 as well, so a section without a match, an id of 0 and an
        // unknown episode all mean that there is no drama.
        if (episodeId is not > 0 || Master.Episode.Get(episodeId.Value) is not { } episode) return null;
        var reward = SuccessScore.Of(episode.id);
        return new(episode, new()
        {
            File = episode.scriptName,
            EnableSkipAll = true,
            Season = StoryLook.Of(Master.SuccessStory.Get(SuccessCardManager.I.StoryId)?.imageId ?? 0).Season,
            Log = Log,
            FastForward = FastForwardStatus,
            Reward = new() { RewardPoints = reward.CardScore, TreasureBoxAmount = reward.TreasureBox, BondsEvidenceAmount = reward.BondsEvidence },
        });
    }
}
