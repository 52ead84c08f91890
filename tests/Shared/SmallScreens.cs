/*
 * Supplies scenes whose start and end a test can watch through static hooks. SmallScene keeps the
 * argument and calls the hooks, while the sealed scenes add nothing but a manifest, so they differ
 * just in how history and loading screen are treated.
 */
namespace Quorvin;

/// Screens that only record their calls.
abstract class SmallScene<TScene> : SceneBase<TScene, string> where TScene : SmallScene<TScene>
{
    public string? Argument { get; private set; }
    /// <summary>
    /// Static members of a generic class exist once per TScene, so FieldScene and BenchScene have
    /// separate hooks. They outlast a test unless it resets them.
    /// </summary>
    public static Action<TScene>? Started { get; set; }
    public static Action? Left { get; set; }

    public override void OnSceneChange() => Left?.Invoke();

    protected override void SceneStart(string? argument)
    {
        // Set before Started runs, so that the handler can read it.
        Argument = argument;
        Started?.Invoke((TScene)this);
    }
}

/// Replaces the real home screen, which would send requests.
sealed class EmptyHome : SceneBase;

[SceneManifest("Field", LoadingScreenType = LoadingScreen.ScreenType.Transparent)]
sealed class FieldScene : SmallScene<FieldScene>;

[SceneManifest("Bench", LoadingScreenType = LoadingScreen.ScreenType.Transparent)]
sealed class BenchScene : SmallScene<BenchScene>;

[SceneManifest("Replay", IgnoreHistory = true, LoadingScreenType = LoadingScreen.ScreenType.Transparent)]
sealed class ReplayScene : SmallScene<ReplayScene>;

[SceneManifest("Club", ClearHistory = true, LoadingScreenType = LoadingScreen.ScreenType.Opaque)]
sealed class ClubScene : SmallScene<ClubScene>;

[SceneManifest("Sheet", ComesBack = true, LoadingScreenType = LoadingScreen.ScreenType.Transparent)]
sealed class SheetScene : SmallScene<SheetScene>;

/// <summary>
/// ScreenGame's constructor adds no layout for this one.
/// </summary>
[SceneManifest("Nowhere")]
sealed class NowhereScene : SmallScene<NowhereScene>;
