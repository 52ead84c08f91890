using Quorvin.SuccessCardGame.UI;

namespace Quorvin.Success;

/// Explains a practice card when the pointer rests on it. The numbers on a training card need no explanation.
public sealed class CardDescriptionActivator : HoverBalloon
{
    /// Disables the explanation.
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
