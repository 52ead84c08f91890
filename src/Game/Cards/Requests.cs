namespace Quorvin.Network;

/// The cards that only serve to raise others.
public class CharacterMaterialsTask() : ApiTask<PlayerMaterialCharacter>(Get, "/character/materials")
{
    protected override void UpdateModel()
    {
        if (Answer?.materials is { Count: > 0 } materials)
            AssetBundleManager.DownloadCharacterAssetsByCharacterIds(materials.Select(material => material.characterId),
                loadingScreenType: LoadingScreen.ScreenType.OpaqueWithTips);
        // The controller keeps what it has unless told to change.
        Player.MaterialCharacter.Set(Answer, forceNotify: true);
    }
}

/// How much the girls trust the player.
public class CharacterProfilesTask() : ApiTask<PlayerCharacterProfiles>(Get, "/character_profiles")
{
    protected override void UpdateModel() => Player.CharacterProfiles.Set(Answer);
}

/// Dresses a card in the picture of another.
public class CharacterSkinTask(ulong characterId, int skinCharacterId) : ApiTask(Put, $"/characters/{characterId}/skins")
{
    protected override void PrepareRequest() => AddRequestBody("skinCharacterId", skinCharacterId);

    protected override void UpdateModel()
    {
        if (Player.Character.GetCharacterById(characterId) is { } character) character.skinCharacterId = skinCharacterId;
    }
}

/// The stories of a girl.
public class CharacterStoryCharactersTask(int profileId) : ApiTask<CharacterStoryList>(Get, $"/character_stories/profiles/{profileId}/characters")
{
    protected override void UpdateModel()
    {
        if (Answer != null) Player.CharacterStory.Update(profileId, Answer);
    }
}

/// The girls who have stories of their own.
public class CharacterStoryProfilesTask() : ApiTask<CharacterStoryProfileList>(Get, "/character_stories/profiles")
{
    /// Without those whom the tables don't show.
    public List<CharacterStoryProfile> GetResult()
    {
        var known = Master.CharacterProfile.ObjectList.Select(profile => profile.id).ToHashSet();
        return Answer?.profiles.FindAll(profile => known.Contains(profile.characterProfileId)) ?? [];
    }
}

/// The player has read a story of a girl.
public class CharacterStoryUpdateTask(int storyId) : ApiTask<ReadStory>(Patch, $"/character_stories/stories/{storyId}")
{
    protected override void UpdateModel()
    {
        if (Answer?.user is { } user) Player.User.Set(new() { user = user });
        Player.CharacterStory.Read(storyId);
    }
}

/// The lines of a girl that the player has opened.
public class CharacterVoiceTask(int profileId) : ApiTask<CharacterVoiceList>(Get, $"/character_voices/profiles/{profileId}/extra_voices")
{
    protected override void UpdateModel()
    {
        if (Answer != null) Player.CharacterVoice.Update(profileId, Answer);
    }
}

/// Marks cards as favourites, and others no longer.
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

/// Sells cards and materials. They leave every place that refers to them.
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

/// The player's cards.
public class CharactersTask() : ApiTask<PlayerCharacter>(Get, "/characters")
{
    protected override void UpdateModel() => Player.Character.Set(Answer);
}
