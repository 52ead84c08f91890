/*
 * Lets the player edit her own stop rule and the settings for scenes and music, in one panel with
 * two tabs. Show copies both settings objects into the toggles, and from then on the toggles hold
 * the choices. StoreIn copies them back, so Show has to come first, or the toggles' untouched
 * state would replace the stored settings. The tables of toggles and values serve both directions.
 * The close button only invokes OnClose, and the owner then calls StoreIn and Close.
 */
using static Quorvin.Scene.MatchSetting.FullStopTiming;

namespace Quorvin.Scene.MatchSetting;

/// The player's own rule for when a match stops, and the settings for its scenes and sounds.
public sealed class MatchSettingManipulation : Component
{
    public enum TabState { StopSetting, EffectSetting }

    /// Whether the match stops when this card comes to bat.
    public sealed class CharacterCheck
    {
        [Layout] readonly Toggle toggle = null!;

        /// <summary>
        /// 0 marks a place without a card. StoreIn skips it.
        /// </summary>
        public ulong CharacterId { get; set; }
        public bool IsOn { get => toggle.IsOn; set => toggle.IsOn = value; }
    }

    const float MoveSeconds = 0.2f;

    [Layout] readonly Toggle stopSettingTab = null!, effectSettingTab = null!;
    /// <summary>
    /// Each flag of FullStopTiming has one toggle here and one pair in StopChoices. A new flag
    /// needs both: StoreIn replaces the whole value with the bits of the listed toggles, so a flag
    /// without a pair would be lost.
    /// </summary>
    [Layout] readonly Toggle entrustToPlayer = null!, tacticArtCanBeActivated = null!,
        scoringArea = null!, leadOfRunner = null!, fullBases = null!, inning8 = null!, leadToPoint = null!, playerSelect = null!,
        scoringAreaOr = null!, leadOfRunnerOr = null!, fullBasesOr = null!, inning8Or = null!, leadToPointOr = null!, playerSelectOr = null!;
    [Layout] readonly Toggle lightTideBreak = null!, fullTideBreak = null!, animeOncePerDay = null!, animeOn = null!, animeOff = null!,
        bgmOnlyDesignated = null!, bgmOn = null!, bgmOff = null!;
    [Layout] readonly PlayerOrderThumbnails playerOrderThumbnails = null!;
    [Layout] readonly List<CharacterCheck> playerChecks = null!; // one for each place in the batting order
    [Layout] readonly Button closeButton = null!, selectCharactersButton = null!;

    public Action? OnClose { get; set; }
    public Action? SelectCharactersAction { get; set; }

    /// <summary>
    /// Read from the toggles at each call. With scoringArea and inning8Or on, the result is 2 |
    /// 1024 = 1026; with no toggle on, it is 0.
    /// </summary>
    public FullStopTiming FullStopTiming => StopChoices.Where(choice => choice.Toggle.IsOn).Aggregate((FullStopTiming)0, (all, choice) => all | choice.Value);

    (Toggle Toggle, FullStopTiming Value)[] StopChoices => field ??=
    [
        (entrustToPlayer, EntrustToPlayer), (tacticArtCanBeActivated, TacticArtCanBeActivated),
        (scoringArea, ScoringAreaAnd), (leadOfRunner, LeadOfRunnerAnd), (fullBases, FullBasesAnd),
        (inning8, Inning8And), (leadToPoint, LeadTo3And), (playerSelect, PlayerStopAnd),
        (scoringAreaOr, ScoringAreaOr), (leadOfRunnerOr, LeadOfRunnerOr), (fullBasesOr, FullBasesOr),
        (inning8Or, Inning8Or), (leadToPointOr, LeadTo3Or), (playerSelectOr, PlayerStopOr),
    ];

    (Toggle Toggle, PlayTideBreakAnimeSetting Value)[] TideBreakChoices => field ??=
        [(lightTideBreak, PlayTideBreakAnimeSetting.Light), (fullTideBreak, PlayTideBreakAnimeSetting.Full)];

    (Toggle Toggle, PlayTacticArtAnimeSetting Value)[] AnimeChoices => field ??=
        [(animeOncePerDay, PlayTacticArtAnimeSetting.OncePerDay), (animeOn, PlayTacticArtAnimeSetting.On), (animeOff, PlayTacticArtAnimeSetting.Off)];

    (Toggle Toggle, PlayTacticArtBGMSetting Value)[] MusicChoices => field ??=
        [(bgmOnlyDesignated, PlayTacticArtBGMSetting.OnlyDesignated), (bgmOn, PlayTacticArtBGMSetting.On), (bgmOff, PlayTacticArtBGMSetting.Off)];

    protected override void OnCreated()
    {
        closeButton.OnOneClick(() => OnClose?.Invoke());
        selectCharactersButton.OnOneClick(() => SelectCharactersAction?.Invoke());
        // The list of girls matters only to OnlyDesignated, so the button follows that toggle.
        Watch(() => bgmOnlyDesignated.IsOn, some => selectCharactersButton.Interactable = some);
    }

    public void Show(TabState tab, MatchStopSetting stopSetting, MatchEffectSetting effectSetting, Character?[] orderCharacters)
    {
        (tab == TabState.StopSetting ? stopSettingTab : effectSettingTab).IsOn = true;
        foreach (var (toggle, bit) in StopChoices) toggle.IsOn = stopSetting.HasFullStopTiming(bit);
        Choose(TideBreakChoices, effectSetting.PlayTideBreakAnime);
        Choose(AnimeChoices, effectSetting.PlayTacticArtAnime);
        Choose(MusicChoices, effectSetting.PlayTacticArtBGM);
        playerOrderThumbnails.UpdateThumbnail(orderCharacters);
        for (int i = 0; i < playerChecks.Count; i++)
        {
            // An order with a gap, or with fewer batters than checks, gives 0 here instead of
            // failing.
            playerChecks[i].CharacterId = orderCharacters.ElementAtOrDefault(i)?.id ?? 0;
            playerChecks[i].IsOn = stopSetting.GetCharacterSetting(playerChecks[i].CharacterId);
        }
        // Ends a shrinking that Close may have begun, since it would work against the growth and
        // switch the panel off when done.
        Object.KillTweens();
        Rect.Scale = new(0);
        Rect.ScaleTo(1, MoveSeconds).Ease(Ease.OutBack);
    }

    public void StoreIn(MatchStopSetting stopSetting, MatchEffectSetting effectSetting)
    {
        stopSetting.FullStopTiming = FullStopTiming;
        // Changes only the cards of the order shown. Marks on other cards stay in the setting.
        foreach (var check in playerChecks.Where(check => check.CharacterId != 0)) stopSetting.SetCharacterSetting(check.CharacterId, check.IsOn);
        stopSetting.SaveCustomPrefs();
        effectSetting.PlayTideBreakAnime = Chosen(TideBreakChoices);
        effectSetting.PlayTacticArtAnime = Chosen(AnimeChoices);
        effectSetting.PlayTacticArtBGM = Chosen(MusicChoices);
    }

    public void Close()
    {
        Object.KillTweens();
        Rect.ScaleTo(0, MoveSeconds).Then(() => Object.Active = false);
    }

    /// <summary>
    /// Also turns off the toggles that don't match, so a value missing from the table leaves the
    /// whole group off.
    /// </summary>
    static void Choose<T>((Toggle Toggle, T Value)[] choices, T value)
    {
        foreach (var choice in choices) choice.Toggle.IsOn = Equals(choice.Value, value);
    }

    /// <summary>
    /// Throws if no toggle of the group is on, so each value that can be loaded needs its pair in
    /// the table.
    /// </summary>
    static T Chosen<T>((Toggle Toggle, T Value)[] choices) => choices.First(choice => choice.Toggle.IsOn).Value;
}
