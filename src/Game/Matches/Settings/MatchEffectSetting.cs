namespace Quorvin.Scene.MatchSetting;

/// The player's settings for scenes and music of tide breaks and tactic arts. Every change is stored at once.
public sealed class MatchEffectSetting
{
    const string TideBreakKey = "TideBreakSetting.PlayAnimation", AnimeKey = "OrivelleHarmonySetting.PlayAnimation",
        LastDayKey = "OrivelleHarmonySetting.LastPlayedGameDate", PlayedKey = "OrivelleHarmonySetting.PlayedCharacterIds",
        MusicKey = "OrivelleHarmonySetting.ChangeBGM", DesignatedKey = "OrivelleHarmonySetting.DesignatedCharacterIds";

    public PlayTideBreakAnimeSetting PlayTideBreakAnime
    {
        get => StoredChoice.Load(TideBreakKey, PlayTideBreakAnimeSetting.Full, damaged: PlayTideBreakAnimeSetting.Full);
        set => PrefUtil.SetInt(TideBreakKey, (int)value);
    }

    public PlayTacticArtAnimeSetting PlayTacticArtAnime
    {
        get => StoredChoice.Load(AnimeKey, PlayTacticArtAnimeSetting.OncePerDay, damaged: PlayTacticArtAnimeSetting.OncePerDay);
        set => PrefUtil.SetInt(AnimeKey, (int)value);
    }

    public PlayTacticArtBGMSetting PlayTacticArtBGM
    {
        get => StoredChoice.Load(MusicKey, PlayTacticArtBGMSetting.On, damaged: PlayTacticArtBGMSetting.On);
        set => PrefUtil.SetInt(MusicKey, (int)value);
    }

    /// The girls whose arts were shown today. All copies share this list.
    public List<int> PlayedCharacterIds
    {
        get
        {
            long today = TimeManager.ToGameDate(TimeManager.Now).Ticks;
            if (PrefUtil.GetLong(LastDayKey, 0) == today) return IdList<int>.Load(PlayedKey);
            PrefUtil.SetLong(LastDayKey, today);
            IdList<int>.Store(PlayedKey, []);
            return [];
        }
    }

    /// The girls whose arts don't change the music, if the player has chosen to limit that.
    public List<int> DesignatedNoBGMCharacterIds
    {
        get => Owned(IdList<int>.Load(DesignatedKey));
        set => IdList<int>.Store(DesignatedKey, Owned(value));
    }

    public (bool Anime, bool Bgm) GetPlayTacticArtAnimeAndBgm(int characterId, bool markAsPlayedIfPlayAnime)
    {
        var played = PlayedCharacterIds;
        bool anime = PlayTacticArtAnime switch
        {
            PlayTacticArtAnimeSetting.OncePerDay => !played.Contains(characterId),
            PlayTacticArtAnimeSetting.Off => false,
            _ => true,
        };
        bool music = PlayTacticArtBGM switch
        {
            PlayTacticArtBGMSetting.OnlyDesignated => !DesignatedNoBGMCharacterIds.Contains(characterId),
            PlayTacticArtBGMSetting.Off => false,
            _ => true,
        };
        if (markAsPlayedIfPlayAnime && anime && !played.Contains(characterId)) IdList<int>.Store(PlayedKey, [.. played, characterId]);
        return (anime, music);
    }

    public static bool IsPossessed(int characterId) =>
        Player.Character.Any(card => card.characterId == characterId) || Player.Warehouses.Any(card => card.characterId == characterId);

    // Removes cards that the player no longer has, as soon as the cards are loaded.
    static List<int> Owned(List<int> ids) =>
        [.. ids.Distinct().Where(id => !Player.Character.IsValid() || !Player.Warehouses.IsUpToDate() || IsPossessed(id))];
}
