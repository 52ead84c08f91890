using System.Collections;

namespace Quorvin.GUI;

/// A part of the loading screen that is shown only for some of its kinds.
public class LoadingScreenPart : Component
{
    Sequence? closing;

    [Layout] readonly bool transparent, opaque, opaqueWithTips, onDemandDownload, assetDownload, tutorialWhite;
    [Layout] readonly bool mapTransition, rightInTransition, leftInTransition;

    bool BelongsTo(LoadingScreen.ScreenType type) => type switch
    {
        LoadingScreen.ScreenType.None => false,
        LoadingScreen.ScreenType.RightInTransition => rightInTransition,
        LoadingScreen.ScreenType.LeftInTransition => leftInTransition,
        LoadingScreen.ScreenType.MapTransition => mapTransition,
        LoadingScreen.ScreenType.Transparent => transparent,
        LoadingScreen.ScreenType.Opaque => opaque,
        LoadingScreen.ScreenType.OpaqueWithTips => opaqueWithTips,
        LoadingScreen.ScreenType.OnDemandDownload => onDemandDownload,
        LoadingScreen.ScreenType.AssetDownload => assetDownload,
        LoadingScreen.ScreenType.TutorialWhite => tutorialWhite,
        _ => throw new ArgumentOutOfRangeException(nameof(type)),
    };

    /// <param name="unseen">Skips the closing animation, because nobody would see it.</param>
    internal void SetActiveByScreenType(LoadingScreen.ScreenType type, bool unseen)
    {
        bool wanted = BelongsTo(type);
        if (closing is { Done: false })
        {
            if (!wanted) return;
            closing.Stop();
            Object.Active = false;      // so that it can play its opening animation again
        }
        if (wanted || unseen || !Object.ActiveInTree) Object.Active = wanted;
        else closing = Run(Close());
    }

    /// Plays the closing animation and deactivates the part.
    protected virtual IEnumerator Close()
    {
        Object.Active = false;
        yield break;
    }
}
