using System.Collections;

namespace Quorvin.GUI;

/// Something on the loading screen that belongs to some of its kinds.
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

    /// <param name="unseen">Nobody would see how it goes.</param>
    internal void SetActiveByScreenType(LoadingScreen.ScreenType type, bool unseen)
    {
        bool wanted = BelongsTo(type);
        if (closing is { Done: false })
        {
            if (!wanted) return;
            closing.Stop();
            Object.Active = false;      // and enters anew
        }
        if (wanted || unseen || !Object.ActiveInTree) Object.Active = wanted;
        else closing = Run(Close());
    }

    /// Takes the part off the screen, at the end by switching it off.
    protected virtual IEnumerator Close()
    {
        Object.Active = false;
        yield break;
    }
}
