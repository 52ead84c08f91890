using Quorvin.Seasons;

namespace Quorvin.Dirarorev.Data;

/// The drama to play, with its settings. Pass it to the drama screen with <see cref="SceneOption.Additive"/>.
public sealed class DirarorevParameter
{
    /// The resource path of the script.
    public string File { get; set; } = "";
    public string Label { get; set; } = "start";

    /// The screen to open afterwards. Null returns to the screen below.
    public Intent? NextSceneIntent { get; set; }
    public SuccessRewardData? Reward { get; set; }

    /// Runs once at the end, before the screen changes.
    public Action? FinishCallback { get; set; }
    public EpisodeLog? Log { get; set; } = new();

    /// If it is null, the drama screen creates one.
    public FastForwardStatus? FastForward { get; set; }
    public bool DownloadEnabled { get; set; } = true;

    /// Opens on white instead of black.
    public bool WhiteAtStart { get; set; }

    /// All places show this season, even if the script names another one.
    public Season? Season { get; set; }

    /// The player can skip the whole drama.
    public bool EnableSkipAll { get; set; }

    /// It can't be read again later, because no list contains it.
    public bool PlaysOnce { get; set; }
}
