/*
 * Saves the player's background and lettering choices as list indexes in the preferences, which
 * TeamBanner watches, so the banner follows without a call from here.
 */
using Quorvin.WanderingSpace;
using R3;

namespace Quorvin.Dialog;

/// Shows the banner enlarged, with the available designs.
public sealed class TeamBannerDialog : DialogBase<TeamBannerDialog>
{
    [Layout] readonly List<Toggle> bannerBackGroundToggles = [], bannerTextToggles = [];
    [Layout] readonly Button closeButton = null!;

    public override void Load()
    {
        closeButton.OnOneClick(Close);
        Bind(bannerBackGroundToggles, TeamBanner.TeamBannerBackGroundKey);
        Bind(bannerTextToggles, TeamBanner.TeamBannerTextKey);
    }

    void Bind(List<Toggle> toggles, string key)
    {
        int chosen = TeamBanner.Chosen(key);
        // A stored index outside the list, such as 5 among three toggles, selects the first.
        toggles[chosen >= 0 && chosen < toggles.Count ? chosen : 0].IsOn = true;
        // A toggle that turns off is ignored; only the newly chosen one saves.
        foreach (var (index, toggle) in toggles.Index())
            Own(toggle.Changes.Where(on => on).Subscribe(_ =>
            {
                PrefUtil.SetInt(key, index);
                PrefUtil.Save();
            }));
    }
}
