/*
 * Opens and closes the menu, and above it the panel for the details. ToggleOpen changes the menu's
 * state: it copies the preset into the toggles on opening, and saves on closing. OpenCustomize and
 * CloseCustomize do the same for the details, with the same two settings objects. Closing writes
 * into whichever objects are current, so SetSetting belongs before the opening.
 */
using Quorvin.Match.Game;
using R3;

namespace Quorvin.Scene.MatchSetting;

/// The menu on every screen that begins a match: when the match stops, and how much of it is shown. The choices are stored when
/// the menu closes.
public sealed class MatchSettingMenu : Component
{
    const float MoveSeconds = 0.2f;

    [Layout] readonly Button rootButton = null!, blocker = null!, effectButton = null!;
    [Layout] readonly SceneObject openIcon = null!, closeIcon = null!, shade = null!;
    [Layout] readonly MatchSettingManipulation matchSettingManipulation = null!;
    [Layout] readonly MatchSimpleStopSettingManipulation simpleStopSettingPresetManipulation = null!;

    /// Slides in from the right.
    [Layout] readonly Rect presetPanel = null!;

    Character?[]? cachedOverrideOrderCharacters;

    /// <summary>
    /// Made at first use if SetSetting has given none. The new object loads the stored choices
    /// itself.
    /// </summary>
    public MatchStopSetting StopSetting { get => field ??= new(); set; }
    public MatchEffectSetting EffectSetting { get => field ??= new(); set; }
    public bool IsMenuOpen { get; private set; }
    public bool IsCustomizeOpen { get; private set; }

    /// <param name="overrideOrderCharacters">The batters, if it isn't the player's own team.</param>
    public void SetSetting(MatchStopSetting stopSetting, MatchEffectSetting effectSetting, Character?[]? overrideOrderCharacters) =>
        (StopSetting, EffectSetting, cachedOverrideOrderCharacters) = (stopSetting, effectSetting, overrideOrderCharacters);

    protected override void OnCreated()
    {
        // Checked once, when the component is created.
        rootButton.Interactable = TutorialData.GetTutorialFinished();
        rootButton.OnOneClick(() => ToggleOpen(!IsMenuOpen));
        blocker.OnOneClick(CloseMenu);
        simpleStopSettingPresetManipulation.CustomizeAction = () => OpenCustomize(MatchSettingManipulation.TabState.StopSetting);
        effectButton.OnOneClick(() => OpenCustomize(MatchSettingManipulation.TabState.EffectSetting));
        matchSettingManipulation.OnClose = CloseCustomize;
        matchSettingManipulation.SelectCharactersAction = SelectCharacters;
    }

    public void CloseMenu() => ToggleOpen(false);

    /// Closes the foremost panel. Returns false if none was open.
    public bool Back()
    {
        // Read first, because CloseMenu resets IsMenuOpen. If the details are open, only they
        // close; the menu stays and the result is true.
        bool wasOpen = IsMenuOpen;
        if (IsCustomizeOpen) CloseCustomize();
        else CloseMenu();
        return wasOpen;
    }

    void ToggleOpen(bool toState)
    {
        // A repeated call for the same state makes no sound and stores nothing.
        if (IsMenuOpen == toState) return;
        // The details must reach StopSetting before SavePrefs below writes all of it.
        if (IsCustomizeOpen) CloseCustomize();
        IsMenuOpen = toState;
        (openIcon.Active, closeIcon.Active, blocker.Object.Active) = (!toState, toState, toState);
        AudioManager.I.PlaySe(toState ? Sound.Press : Sound.Cancel);
        Slide(toState);
        if (toState) simpleStopSettingPresetManipulation.Revert(StopSetting.SimpleStopTiming);
        else SavePrefs();
    }

    void Slide(bool isIn)
    {
        // Away is the panel's width plus half the screen: a width of 600 on a screen of 1920 gives
        // 1560.
        var (shown, away) = (System.Numerics.Vector2.Zero, new System.Numerics.Vector2(presetPanel.Width + Screen.Width / 2, 0));
        // A slide out that is still running would switch the panel off after it has been opened
        // again.
        presetPanel.Object.KillTweens();
        presetPanel.Object.Active = true;
        if (isIn) presetPanel.Position = away;
        var move = presetPanel.MoveTo(isIn ? shown : away, MoveSeconds).Ease(isIn ? Ease.OutCubic : Ease.InCubic);
        if (!isIn) move.Then(() => presetPanel.Object.Active = false);
    }

    void SavePrefs()
    {
        StopSetting.SimpleStopTiming = simpleStopSettingPresetManipulation.GetChosen();
        StopSetting.SavePrefs();
        Preference.SaveDirecting();
    }

    void OpenCustomize(MatchSettingManipulation.TabState tab)
    {
        IsCustomizeOpen = shade.Active = true;
        // Close switches the panel off after shrinking, so it must be switched on for each
        // opening.
        matchSettingManipulation.Object.Active = true;
        matchSettingManipulation.Show(tab, StopSetting, EffectSetting,
            cachedOverrideOrderCharacters ?? [.. Player.Team.Data?.order?.GetStartingMembers().Select(cell => cell.Character) ?? []]);
    }

    /// The preset itself is stored with the menu.
    public void CloseCustomize()
    {
        IsCustomizeOpen = shade.Active = false;
        // Copies the toggles whatever they show, so this may only run after OpenCustomize has
        // filled them.
        matchSettingManipulation.StoreIn(StopSetting, EffectSetting);
        matchSettingManipulation.Close();
    }

    /// Only offers girls whose art has its own music.
    void SelectCharacters()
    {
        // Several cards of one girl give a single id. Girls without a priority come last, since
        // null sorts lowest.
        int[] candidates = [.. Player.Character.Characters.Where(card => card.Rarity == RarityEnum.UR && card.CharacterTacticArt is { animationExists: true })
            .OrderByDescending(card => card.ProfileMaster?.priority).ThenBy(card => card.characterId).Select(card => card.characterId).Distinct()];
        var silent = EffectSetting.DesignatedNoBGMCharacterIds;
        // The dialog works with girls who keep their music, the setting with those who don't, so
        // the choice is inverted both ways. With candidates 3, 5 and 8 and only 5 chosen, 3 and 8
        // are stored.
        SelectTacticArtBGMDialog.OpenAsObservable([.. candidates.Select(id => (id, !silent.Contains(id)))])
            .Subscribe(chosen => EffectSetting.DesignatedNoBGMCharacterIds = [.. candidates.Except(chosen)]);
    }
}
