/*
 * Shows one card's values on a fielder side and a pitcher side, of which one is visible. Set
 * chooses the card and its first side, the button flips the side, and a watch on the card's values
 * redraws the current one. All three paths end in Show, which also remembers the side.
 */
namespace Quorvin.Scene;

/// A card's values including the gains from all links, kept up to date.
public sealed class BaseLinkCharacterStatusDisplay : Component
{
    Character? model;
    bool pitching;

    [Layout] readonly SceneObject fielderDetail = null!, pitcherDetail = null!;
    [Layout] readonly Text meetText = null!, powerText = null!, agilityText = null!, defenceText = null!, ballSpeedText = null!, controlText = null!,
        staminaText = null!;
    [Layout] readonly Button statusSwitchButton = null!;

    protected override void OnCreated()
    {
        statusSwitchButton.OnOneClick(() => Show(!pitching));
        // The watch starts before Set has given a card, so the expression has to allow a null
        // model.
        Watch(() => model?.FielderStatus, _ => Show(pitching));
    }

    public void Set(Character character)
    {
        model = character;
        statusSwitchButton.Object.Active = character.IsPitcher();
        Show(character.IsPitcherForThumbnail);
    }

    void Show(bool asPitcher)
    {
        // Without values nothing changes, not even the remembered side.
        if (model is not { FielderStatus: { } fielder }) return;
        pitching = asPitcher;
        (fielderDetail.Active, pitcherDetail.Active) = (!pitching, pitching);
        (meetText.Value, powerText.Value, agilityText.Value, defenceText.Value) =
            ($"{fielder.meet:N0}", $"{fielder.power:N0}", $"{fielder.agility:N0}", $"{fielder.defence:N0}");
        if (model.PitcherStatus is { } pitcher)
            (ballSpeedText.Value, controlText.Value, staminaText.Value) = ($"{pitcher.ballSpeed}", $"{pitcher.accuracy:N0}", $"{pitcher.stamina:N0}");
    }
}
