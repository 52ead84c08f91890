/*
 * Each toggle handles the one rarity set in its layout, starts from the shared RarityFilter,
 * writes changes back and has the setup view offer its selections again.
 */
using Quorvin.Scene.CharacterTraining;
using R3;

namespace Quorvin.Scene;

/// Allows the automatic selection to use materials of one rarity.
public sealed class AutoSelectFilterToggle : Component
{
    [Layout] readonly RarityEnum rarity;

    protected override void OnCreated()
    {
        var toggle = Get<Toggle>()!;
        toggle.IsOn = AutoSelectBearFilterUtil.RarityFilter.Contains(rarity);
        Own(toggle.Changes.Subscribe(on =>
        {
            // Its own rarity is removed first, so switching on can't list it twice.
            AutoSelectBearFilterUtil.RarityFilter =
                [.. AutoSelectBearFilterUtil.RarityFilter.Where(other => other != rarity), .. on ? [rarity] : Array.Empty<RarityEnum>()];
            Object.InParents<LevelupSetupView>()!.OfferAutomaticSelections();
        }));
    }
}
