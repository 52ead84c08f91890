namespace Quorvin.Network;

/// Loads the cards that only serve as material.
public class CharacterMaterialsTask() : ApiTask<PlayerMaterialCharacter>(Get, "/character/materials")
{
    protected override void UpdateModel()
    {
        if (Answer?.materials is { Count: > 0 } materials)
            AssetBundleManager.DownloadCharacterAssetsByCharacterIds(materials.Select(material => material.characterId),
                loadingScreenType: LoadingScreen.ScreenType.OpaqueWithTips);
        // The controller ignores an equal answer unless it is forced to notify.
        Player.MaterialCharacter.Set(Answer, forceNotify: true);
    }
}

/// Loads how much the girls trust the player.
public class CharacterProfilesTask() : ApiTask<PlayerCharacterProfiles>(Get, "/character_profiles")
{
    protected override void UpdateModel() => Player.CharacterProfiles.Set(Answer);
}

/// Changes a card's picture to that of another card.
public class CharacterSkinTask(ulong characterId, int skinCharacterId) : ApiTask(Put, $"/characters/{characterId}/skins")
{
    protected override void PrepareRequest() => AddRequestBody("skinCharacterId", skinCharacterId);

    protected override void UpdateModel()
    {
        if (Player.Character.GetCharacterById(characterId) is { } character) character.skinCharacterId = skinCharacterId;
    }
}

/// Loads the stories of a girl.
public class CharacterStoryCharactersTask(int profileId) : ApiTask<CharacterStoryList>(Get, $"/character_stories/profiles/{profileId}/characters")
{
    protected override void UpdateModel()
    {
        if (Answer != null) Player.CharacterStory.Update(profileId, Answer);
    }
}

/// Loads the girls who have stories of their own.
public class CharacterStoryProfilesTask() : ApiTask<CharacterStoryProfileList>(Get, "/character_stories/profiles")
{
    /// Leaves out girls who are hidden in the tables.
    public List<CharacterStoryProfile> GetResult()
    {
        var known = Master.CharacterProfile.ObjectList.Select(profile => profile.id).ToHashSet();
        return Answer?.profiles.FindAll(profile => known.Contains(profile.characterProfileId)) ?? [];
    }
}

/// Reports that the player has read a story of a girl.
public class CharacterStoryUpdateTask(int storyId) : ApiTask<ReadStory>(Patch, $"/character_stories/stories/{storyId}")
{
    protected override void UpdateModel()
    {
        if (Answer?.user is { } user) Player.User.Set(new() { user = user });
        Player.CharacterStory.Read(storyId);
    }
}

/// Loads a girl's unlocked voice lines.
public class CharacterVoiceTask(int profileId) : ApiTask<CharacterVoiceList>(Get, $"/character_voices/profiles/{profileId}/extra_voices")
{
    protected override void UpdateModel()
    {
        if (Answer != null) Player.CharacterVoice.Update(profileId, Answer);
    }
}

/// Marks some cards as favorites and unmarks others.
public class CharactersFavoriteTask(List<ulong> favorites, List<ulong> unFavorites, bool inWarehouses) : ApiTask(Put, "/characters/favorite")
{
    public CharactersFavoriteTask(ulong favorite) : this([favorite], [], inWarehouses: false) { }

    protected override void PrepareRequest()
    {
        AddRequestBody("favorites", favorites.Distinct());
        AddRequestBody("unfavorites", unFavorites.Distinct());
    }

    protected override void UpdateModel()
    {
        Mark(favorites, favorite: true);
        Mark(unFavorites, favorite: false);
    }

    void Mark(List<ulong> ids, bool favorite)
    {
        foreach (var character in inWarehouses ? Player.Warehouses.Characters : Player.Character.Characters)
            if (ids.Contains(character.id)) character.favorite = favorite;
    }
}

/// Sells cards and materials. The server also removes them from the line-up and everything else that refers to them.
public class CharactersSellTask(IEnumerable<ulong> characterIds, IEnumerable<CharacterMaterialParam> materials)
    : ApiTask<HomeCharacter>(Put, "/characters/sell")
{
    public IReadOnlyCollection<ulong> Cards { get; } = [.. characterIds.Distinct()];

    protected override void PrepareRequest()
    {
        AddRequestBody("stuffs", Cards);
        AddRequestBody("materials", materials);
    }

    protected override void UpdateModel()
    {
        foreach (ulong id in Cards) Remove(id);
        CharacterMaterialParam.Take(materials);
        if (Answer is { playerHomeCharacterId: > 0 } home && Player.Mypage.Data?.mypage is { } mypage)
            mypage.playerHomeCharacterId = home.playerHomeCharacterId;
    }

    static void Remove(ulong id)
    {
        Player.Character.Remove(id);
        if (Player.Warehouses.Characters.RemoveAll(character => character.id == id) > 0) Player.Warehouses.Count = Player.Warehouses.Characters.Count;
        Player.SuccessOrder.Vacate(id);
        Player.CharacterProfiles.Vacate(id);
    }
}

/// Loads the player's cards.
public class CharactersTask() : ApiTask<PlayerCharacter>(Get, "/characters")
{
    protected override void UpdateModel() => Player.Character.Set(Answer);
}
