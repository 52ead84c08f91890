/*
 * Edits a private copy of the shared filter settings and publishes it on submit. Open clones the
 * settings, builds the buttons on its first call and mirrors the copy onto them; each tap goes
 * through Edit, which changes a list of hidden ids and redraws. Reset publishes the defaults at
 * once and leaves the panel open. Since the lists hold what is hidden, an empty one means that all
 * are shown.
 */
using System.Numerics;
using R3;

namespace Quorvin.Scene;

/// Chooses the girls and positions whose photos a list shows. The list changes only when the player has finished.
public sealed class FilterSettings : Component
{
    const int PositionCount = 9;

    MemorialPhotoFilterSettings.SettingsFormat editing = new();
    List<FilterButton> positionFilterButtons = [], characterFilterButtons = [];

    [Layout] readonly SceneObject filterButtonPositionPrefab = null!, filterButtonCharacterPrefab = null!, positionButtonsParent = null!,
        characterButtonsParent = null!;
    [Layout] readonly SceneObject excludeSettingBase = null!;
    [Layout] readonly Toggle excludeSettingButton = null!;
    [Layout] readonly ScrollView scrollRect = null!;
    [Layout] readonly Button closeButton = null!, resetButton = null!, submitButton = null!;

    protected override void OnCreated()
    {
        closeButton.OnOneClick(Close);
        resetButton.OnOneClick(Reset);
        submitButton.OnOneClick(Submit);
        Own(excludeSettingButton.Changes.Subscribe(exclude => editing.excludeUnMixable = exclude));
    }

    public void Open(IEnumerable<MemorialPhoto> photos, bool mixing)
    {
        if (Object.Active) return;
        Object.Active = true;
        editing = MemorialPhotoFilterSettings.Settings.Clone();
        if (positionFilterButtons.Count == 0)
        {
            var girls = Master.CharacterProfile.PlayableCharacterProfiles.Select(girl => girl.id).Intersect(photos.Select(photo => photo.characterProfileId));
            positionFilterButtons = Make(filterButtonPositionPrefab, positionButtonsParent, Enumerable.Range(1, PositionCount), () => editing.filterPositions);
            characterFilterButtons = Make(filterButtonCharacterPrefab, characterButtonsParent, girls, () => editing.filterCharacterProfileIds);
        }
        excludeSettingBase.Active = mixing;
        Show();
        scrollRect.NormalizedPosition = Vector2.One;
    }

    /// Discards the changes.
    public void Close() => Object.Active = false;

    /// <summary>
    /// The list is passed as a function because Open and Reset replace the settings being edited; a
    /// list captured here would soon be out of date.
    /// </summary>
    List<FilterButton> Make(SceneObject template, SceneObject place, IEnumerable<int> ids, Func<List<int>> hidden)
    {
        var buttons = new List<FilterButton>();
        foreach (int id in ids)
        {
            var button = template.Copy<FilterButton>(place);
            button.Init(id);
            Own(button.Toggle.Changes.Subscribe(shown => Edit(hidden(), buttons, id, shown)));
            buttons.Add(button);
        }
        return buttons;
    }

    // While all are shown, a tap leaves only the pressed one. When the last one is turned off, all are shown again.
    void Edit(List<int> hidden, List<FilterButton> buttons, int id, bool shown)
    {
        // Show sets the toggles to match the list, so the changes it causes end here instead of
        // editing again.
        if (shown != hidden.Contains(id)) return;       // changed by the settings, not by a tap
        // With positions 1 to 9 all on, a tap on 4 arrives as off while nothing is hidden, so the
        // other eight are hidden and 4 stays on.
        if (shown) hidden.Remove(id);
        else if (hidden.Count == 0) hidden.AddRange(buttons.Select(button => button.Id).Where(other => other != id));
        else hidden.Add(id);
        // With only 4 on, turning it off makes nine hidden ids for nine buttons, so the list is
        // emptied.
        if (hidden.Count == buttons.Count) hidden.Clear();
        Show();
    }

    void Show()
    {
        excludeSettingButton.IsOn = editing.excludeUnMixable;
        foreach (var button in positionFilterButtons) button.Toggle.IsOn = !editing.filterPositions.Contains(button.Id);
        foreach (var button in characterFilterButtons) button.Toggle.IsOn = !editing.filterCharacterProfileIds.Contains(button.Id);
    }

    /// <summary>
    /// Two separate default objects are made, so taps after a reset don't touch the published
    /// settings.
    /// </summary>
    void Reset()
    {
        editing = new();
        Show();
        MemorialPhotoFilterSettings.ReplaceSettings();
    }

    void Submit()
    {
        // The order may have changed since the copy was taken; without this line, submitting would
        // bring the old one back.
        editing.order = MemorialPhotoFilterSettings.OrderByDesc;
        MemorialPhotoFilterSettings.ReplaceSettings(editing);
        Close();
    }
}
