namespace Quorvin.Scene.MatchSetting;

/// How much of tide breaks and tactic arts the player wants to see and hear. Every change is stored at once.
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

    /// Whose arts have been shown since the day began. All copies share the list.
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

    /// Whose arts leave the music alone when only some may change it.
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

    // Before the cards are there nobody knows which are gone.
    static List<int> Owned(List<int> ids) =>
        [.. ids.Distinct().Where(id => !Player.Character.IsValid() || !Player.Warehouses.IsUpToDate() || IsPossessed(id))];
}
