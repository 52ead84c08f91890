/*
 * Taps through the settings menu on a test host, then reads the choices back through newly made
 * MatchStopSetting and MatchEffectSetting objects. What is compared has therefore gone through the
 * stored preferences, not through the menu's own state. xUnit makes a new instance for each test,
 * so the constructor sets up the host, the game constants, the nine characters and the menu anew
 * each time.
 */
using Quorvin.LocalServer;
using Quorvin.Model;
using Quorvin.Scene.MatchSetting;
using static Quorvin.Scene.MatchSetting.FullStopTiming;

namespace Quorvin.Match;

/// The settings before a match, and their effect on the next one.
public sealed class SettingMenuTests
{
    readonly TestHost host = new();
    readonly Character[] nine;
    readonly MatchSettingMenu menu;

    public SettingMenuTests()
    {
        SharedConstants.I = new GameContent(GameServer.FindAssets(), "ja").Constants;
        Player.TutorialProgress.Set(new() { finished = true });
        nine = [.. Manager.Master.CharacterTacticArt.Take(9).Select((art, i) =>
        {
            var character = Manager.Master.Character.Get(art.characterId)!.CreateCharacter(1);
            // The ids run from 1 to 9 in list order, so nine[4] has id 5, and 99 further down
            // belongs to nobody.
            character.id = (ulong)i + 1;
            return character;
        })];
        Player.Character.Set(new() { characters = [.. nine] });
        menu = host.Show("""<Object use="Match/SettingMenu" />""").Get<MatchSettingMenu>()!;
    }

    void Tap(params string[] names)
    {
        foreach (string name in names)
        {
            host.Tap(name);
            // Game time moves on after each tap, so the next name is tapped only once 0.6 seconds
            // have passed.
            host.Seconds(0.6f);
        }
    }

    [Fact]
    public void Everything_chosen_is_there_for_the_next_match()
    {
        // The second place is empty, which is why place2 must be inactive below and check3 stands
        // for nine[2].
        menu.SetSetting(new(), new(), [nine[0], null, nine[2]]);
        Tap("rootButton", "customize", "customizeSetting", "scoringAreaOr", "inning8", "check3");
        Assert.False(menu.Object.Find("place2")!.Active);
        Tap("effectSettingTab", "superLightToggle", "lightTideBreak", "animeOff", "bgmOff", "closeButton");
        Assert.False(menu.IsCustomizeOpen);
        // Customize has been tapped, but with only the inner panel closed a fresh read still gives
        // the earlier timing. The new one is there once rootButton has closed the menu.
        Assert.Equal(SimpleStopTiming.AtPinchOrChance, new MatchStopSetting().SimpleStopTiming);
        Tap("rootButton");
        Assert.False(menu.IsMenuOpen);

        var (stops, effects) = (new MatchStopSetting(), new MatchEffectSetting());
        // EntrustToPlayer was not tapped but belongs to the expected flags; the other two come
        // from scoringAreaOr and inning8.
        Assert.Equal((SimpleStopTiming.Customize, EntrustToPlayer | ScoringAreaOr | Inning8And), (stops.SimpleStopTiming, stops.FullStopTiming));
        Assert.Equal([false, false, true], nine.Take(3).Select(card => stops.GetCharacterSetting(card.id)));
        Assert.Equal((PlayTideBreakAnimeSetting.Light, PlayTacticArtAnimeSetting.Off, PlayTacticArtBGMSetting.Off),
            (effects.PlayTideBreakAnime, effects.PlayTacticArtAnime, effects.PlayTacticArtBGM));
        Assert.Equal(3, Game.Preference.LoadDirecting);
    }

    [Fact]
    public void A_look_changes_nothing()
    {
        var stops = new MatchStopSetting { FullStopTiming = FullBasesOr | TacticArtCanBeActivated, SimpleStopTiming = SimpleStopTiming.AtPinch };
        stops.SetCharacterSetting(nine[4].id, true);
        stops.SavePrefs();
        menu.SetSetting(new(), new(), null);
        Tap("rootButton");
        // The menu is closed once by code and once by its button, after a look at the effects, so
        // both ways out must leave the stored values alone.
        menu.CloseMenu();
        host.Seconds(0.6f);
        Tap("rootButton", "effectButton", "rootButton");
        var after = new MatchStopSetting();
        Assert.Equal((stops.FullStopTiming, stops.SimpleStopTiming, true),
            (after.FullStopTiming, after.SimpleStopTiming, after.GetCharacterSetting(nine[4].id)));
    }

    [Fact]
    public void What_is_damaged_or_gone_leaves_the_rest()
    {
        var stops = new MatchStopSetting { FullStopTiming = FullBasesOr };
        stops.SetCharacterSetting(nine[4].id, true);
        stops.SetCharacterSetting(99, true); // sold since then
        stops.SavePrefs();
        PrefUtil.SetInt("MATCH_STOP_PRESET_SETTING", 9);
        PrefUtil.SetInt("OrivelleHarmonySetting.PlayAnimation", -1);
        PrefUtil.SetString("OrivelleHarmonySetting.DesignatedCharacterIds", "{");
        var (after, effects) = (new MatchStopSetting(), new MatchEffectSetting());
        Assert.Equal((SimpleStopTiming.NoStop, FullBasesOr, true, false),
            (after.SimpleStopTiming, after.FullStopTiming, after.GetCharacterSetting(nine[4].id), after.GetCharacterSetting(99)));
        // As an int, -1 has all its bits set. It must be read as EntrustToPlayer alone, not as
        // every flag at once.
        PrefUtil.SetInt("MATCH_STOP_SETTING_BITFLAGS", -1);
        Assert.Equal(EntrustToPlayer, new MatchStopSetting().FullStopTiming);
        Assert.Equal(PlayTacticArtAnimeSetting.OncePerDay, effects.PlayTacticArtAnime);
        Assert.Empty(effects.DesignatedNoBGMCharacterIds);
    }

    [Fact]
    public void Whoever_is_left_out_keeps_the_music()
    {
        int[] artists = [.. nine.Where(card => card.CharacterTacticArt is { animationExists: true }).Select(card => card.characterId)];
        // With a single artist the last check could not show both a muted one and one who keeps
        // the music.
        Assert.True(artists.Length > 1);
        Tap("rootButton", "effectButton", "bgmOnlyDesignated", "selectCharactersButton");
        var dialog = host.World.Scenes.Find<SelectTacticArtBGMDialog>()!;
        var first = dialog.Object.AllInChildren<CharacterListItem>()[0];
        host.World.Input.Move(first.Rect.ScreenPosition);
        host.World.Input.Press();
        host.Step();
        host.World.Input.Lift();
        host.Seconds(0.6f);
        Tap("submitButton");
        // Read while the menu is still open: submitting the dialog is enough to store the list.
        Assert.Equal([first.Model!.CharacterId], new MatchEffectSetting().DesignatedNoBGMCharacterIds);
        menu.CloseMenu();
        var effects = new MatchEffectSetting();
        Assert.All(artists, id => Assert.Equal(id != first.Model.CharacterId, effects.GetPlayTacticArtAnimeAndBgm(id, false).Bgm));
    }
}
