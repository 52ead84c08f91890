namespace Quorvin.Scene;

// Stores what the result needs to know from before the match.
public sealed partial class MatchConfirmationScene
{
    /// <param name="leftBat1St">Whether the player's side bats first.</param>
    public static void ResultSetPrevious(Argument arg, bool leftBat1St, MatchResultScene.Argument result)
    {
        (result.MatchType, result.StadiumId, result.Weather) = (arg.matchType, arg.stadiumId, arg.weather);
        result.RivalSchoolNameFull = arg.opponent!.SchoolNameCompletion();
        if (Player.User.User is { } user) (result.PreYouthPoint, result.PreYouthRank, result.PreActMax) = (user.youthPoint, user.youthRank, user.actMax);
        result.Bat1St = leftBat1St ? MatchResultScene.Bat1st.Left : MatchResultScene.Bat1st.Right;
        (result.VictoryConditionType, result.VictoryConditionState) = (arg.victoryConditionType, arg.victoryConditionState);
        arg.Mode.Remember(arg, result);
        if (!arg.Mode.BringsTrust || !TutorialData.GetTutorialFinished()) return;
        result.PreTrustPointDetails = GetTrustPointDetailsBefore();
        Log.Info($"Trust of {result.PreTrustPointDetails.characterProfileId} before the match: {result.PreTrustPointDetails.trustPoint}");
    }

    /// The trust points of the player's partner. If the player doesn't know the girl yet, this adds her.
    public static TrustPointDetails GetTrustPointDetailsBefore()
    {
        int partner = Player.Mypage.Data?.mypage?.playerTrustedCharacterProfileId ?? 0;
        if (partner == 0) return new();
        if (!Player.CharacterProfiles.HasTrustPoint(partner)) Player.CharacterProfiles.Insert(partner, 0);
        return new() { characterProfileId = partner, trustPoint = Player.CharacterProfiles.GetByProfileId(partner)?.trustPoint ?? 0 };
    }
}
