using Quorvin.Seasons;

namespace Quorvin.Dirarorev.Data;

/// Which drama to play, and what belongs to it. Hand it to the drama screen with <see cref="SceneOption.Additive"/>.
public sealed class DirarorevParameter
{
    /// The resource path of the script.
    public string File { get; set; } = "";
    public string Label { get; set; } = "start";

    /// The screen that follows; without one the screen below comes back.
    public Intent? NextSceneIntent { get; set; }
    public SuccessRewardData? Reward { get; set; }

    /// Runs once at the end, before the screen changes.
    public Action? FinishCallback { get; set; }
    public EpisodeLog? Log { get; set; } = new();

    /// The drama screen makes one when there is none.
    public FastForwardStatus? FastForward { get; set; }
    public bool DownloadEnabled { get; set; } = true;

    /// Opens on white instead of black.
    public bool WhiteAtStart { get; set; }

    /// All its places show this season, whatever they name.
    public Season? Season { get; set; }

    /// The player may skip the whole drama.
    public bool EnableSkipAll { get; set; }

    /// It is in no list from which it could be read again.
    public bool PlaysOnce { get; set; }
}
