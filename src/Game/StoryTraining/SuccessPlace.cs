/*
 * Registers the "success" place before the first scene loads; a whole number at position 1 of its
 * path becomes the suggested story.
 */
namespace Quorvin.Scene;

static class SuccessPlace
{
    [StartUp(StartUp.BeforeFirstScene)]
    static void Enter() => Places.Add(new("success",
        path => SuccessPreparationScene.ChangeScene(path.Int(1) is { } story ? new(story) : null, SceneOption.ForceClearHistory))
    {
        Rank = () => SharedConstants.I.success.youthRankLimit,
        RankDialog = ("SuccessLockDialogTitle", "SuccessLockDialogDescription"),
    });
}
