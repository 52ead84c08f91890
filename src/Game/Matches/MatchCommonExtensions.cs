/*
 * Extends MatchCommon with static members: victory and defeat both test the sign of GetGainLoss,
 * so a draw is neither, and ApiError changes to the title scene once its dialog's observable
 * emits.
 */
using Quorvin.Match;
using R3;

namespace Quorvin;

public static class MatchCommonExtensions
{
    extension(MatchCommon)
    {
        public static bool IsVictory(MatchInningScore inningScore, MatchResultScene.Bat1st bat1St) => GetGainLoss(inningScore, bat1St) > 0;
        public static bool IsDefeat(MatchInningScore inningScore, MatchResultScene.Bat1st bat1St) => GetGainLoss(inningScore, bat1St) < 0;

        /// The player's runs minus the rival's.
        public static int GetGainLoss(MatchInningScore inningScore, MatchResultScene.Bat1st bat1St)
        {
            // A missing half counts as 0 runs. With 3 runs in top and 5 in bottom, lead is -2:
            // Left returns -2, any other side 2.
            int lead = (inningScore.top?.Sum() ?? 0) - (inningScore.bottom?.Sum() ?? 0);
            return bat1St == MatchResultScene.Bat1st.Left ? lead : -lead;
        }

        /// For errors that the player can't mend: back to the title.
        public static void ApiError() => OkCancelDialog.OpenAsObservable(new()
        {
            title = Localize.I.Get("Error"),
            description = Localize.I.Get("ServerError"),
            okButton = OkCancelDialog.ButtonParameter.Ok(Localize.I.Get("Confirm")) with { se = Sound.Refusal },
            cancelButton = null,
        }, createDialogOnLoadingScreen: true).Subscribe(_ => TitleScene.ChangeScene());
    }
}
