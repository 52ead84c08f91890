namespace Quorvin.Network;

/// Data that only some schools have. Loaded for the home screen, and for a match that is resumed from the title.
static class FurtherData
{
    public static IEnumerable<ApiTask> Requests()
    {
        if (Player.User.IsBuddyAchievementReleased) yield return new BuddyAchievementTask();
        if (Player.User.IsEmblemReleased) yield return new EmblemTask();
        if (Player.Mypage is { IsObsoleteData: true, Data.mypage: { TrustedCharacter: { } favorite } home })
            yield return new MypageUpdateTask(home.playerTrustedCharacterId, favorite.CharacterProfileId);
    }
}
