using Quorvin.SuccessCardGame.UI;

namespace Quorvin.Success;

/// Tells what a practice card does when the pointer rests on it. Of a training its numbers tell all.
public sealed class CardDescriptionActivator : HoverBalloon
{
    /// While it is false nothing is told.
    public Func<bool>? Available { get; set; }

    protected override SceneObject? Make(SceneObject canvas)
    {
        if (Object.InParents<SuccessCardImage>()?.Model is not { TrainingCard: false, Description.Length: > 0 } model || Available?.Invoke() == false)
            return null;
        var balloon = Layouts.Get("StoryTraining/CardDescription").Copy<ActionCardDescription>(canvas);
        balloon.SetCardInfo(model);
        AudioManager.I.PlaySe(Sound.Detail);
        return balloon.Object;
    }
}
