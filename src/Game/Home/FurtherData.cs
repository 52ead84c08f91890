namespace Quorvin.Network;

/// What only some schools have besides what all have. Home asks for it, and so does a match that is taken up from the title.
static class FurtherData
{
    public static IEnumerable<ApiTask> Requests()
    {
        if (Player.User.IsBuddyAchievementReleased) yield return new BuddyAchievementTask();
        if (Player.User.IsEmblemReleased) yield return new EmblemTask();
        if (Player.Mypage is { IsObsoleteData: true, Data.mypage: { TrustedCharacter: { } favourite } home })
            yield return new MypageUpdateTask(home.playerTrustedCharacterId, favourite.CharacterProfileId);
    }
}
