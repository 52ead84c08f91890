/*
 * Fills the dialog from the episode's master data and its rewards in SuccessScore, and closes with
 * true or false through the buttons wired in OnCreated. An unknown episode leaves title and
 * description empty.
 */
using Quorvin.SuccessCardGame;
using Quorvin.SuccessCardGame.UI;
using static Quorvin.Model.Master.Episode;

namespace Quorvin.Dialog;

/// Asks whether to play a drama that the player has seen. Answers false to skip it.
public sealed class SuccessEventSkipDialog : DialogBase<SuccessEventSkipDialog, int, bool>
{
    [Layout] readonly Text category = null!, title = null!, description = null!;
    [Layout] readonly Button playButton = null!, skipButton = null!;
    [Layout] readonly SuccessPrizes itemBase = null!;
    [Layout] readonly SceneObject noRewardMessage = null!;

    protected override void OnCreated()
    {
        playButton.OnOneClick(() => Close(true));
        skipButton.OnOneClick(() => Close(false));
    }

    public override void Show(int episodeId)
    {
        var episode = Master.Episode.Get(episodeId);
        // An unknown episode gets the same label as the categories up to SuccessStory. A category
        // without a branch of its own throws, so a new one needs a label here.
        category.Value = Localize.I.Get(episode?.Category switch
        {
            null or <= EpisodeCategoryEnum.SuccessStory => "EpisodeKind",
            EpisodeCategoryEnum.SuccessRandom => "EpisodeKindRandom",
            EpisodeCategoryEnum.SpecialPractice => "EpisodeKindBond",
            _ => throw new ArgumentOutOfRangeException(nameof(episodeId), "There is no such kind of story"),
        });
        (title.Value, description.Value) = (episode?.title ?? "", episode?.description ?? "");
        itemBase.Show(SuccessScore.Of(episodeId));
        // Read after itemBase.Show, which decides whether there are prizes to display; the message
        // takes their place.
        noRewardMessage.Active = !itemBase.Object.Active;
    }
}
