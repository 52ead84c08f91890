/*
 * Saves the outcome of a match under a single key and later turns it into one dialog. Keep copies
 * the few values needed out of the match and the answer, and Forget deletes that copy. Show is a
 * coroutine that takes the copy back, builds the lines of text and picks the dialog by whether
 * there are rewards.
 */
using System.Collections;
using Quorvin.Utility;

namespace Quorvin.Scene;

/// Keeps the result of a match until the player has seen it. If she closes the game before that, the home screen shows it.
public static class UnseenResult
{
    const string Key = "MatchUnseenResult";

    sealed class Content : Unseen
    {
        public int playerScore, rivalScore, youthPoints;
        public int youthRank; // the school rank that the match has brought, or 0
        public string rivalSchool = "";
        public List<GiftableReward> rewards = [];
    }

    /// <summary>
    /// Needs an answer with a Result, while User may be null. A rise from rank 4 to 5 stores 5, but
    /// staying at 5 stores 0, which Show leaves out.
    /// </summary>
    public static void Keep(Match.Data.Game match, MatchGameSetContent answer) => Unseen.Keep(new Content
    {
        playerScore = match.playerScore, rivalScore = match.rivalScore, rivalSchool = match.rivalTeam.SchoolName,
        youthPoints = answer.Result!.gainYouthPoint,
        youthRank = answer.User is { } user && user.youthRank > match.resultArg.PreYouthRank ? user.youthRank : 0,
        rewards = [.. answer.Result.Budget.Concat(answer.Result.AllRewards).Select(reward => new GiftableReward(reward))],
    }, Key);

    public static void Forget() => CryptedStoryStore.DeleteBackup(Key);

    public static IEnumerator Show()
    {
        if (Unseen.Take<Content>(Key) is not { } unseen) yield break;
        List<string> words = [Localize.I.Format("MatchUnseenResult", unseen.rivalSchool, unseen.playerScore, unseen.rivalScore)];
        if (unseen.youthPoints > 0) words.Add(Localize.I.Format("MatchUnseenResultPoints", unseen.youthPoints));
        if (unseen.youthRank > 0) words.Add(Localize.I.Format("MatchUnseenResultRank", unseen.youthRank));
        if (unseen.rewards.Count == 0)
        {
            string description = string.Join('\n', words);
            yield return OkCancelDialog.Ask(new() { title = Localize.I.Get("MatchUnseenResultTitle"), description = description, cancelButton = null });
        }
        else
        {
            // Waits until this dialog is no longer in front, so another one opening above it also
            // ends the wait.
            var dialog = MissionRewardDialog.Open(unseen.rewards)!;
            dialog.Quote(words);
            while (DialogManager.FrontDialog == dialog) yield return null;
        }
    }
}
