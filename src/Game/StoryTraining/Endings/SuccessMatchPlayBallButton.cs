/*
 * Gives other code access to the button of this layout.
 */
namespace Quorvin.Success;

public sealed class SuccessMatchPlayBallButton : Component
{
    [Layout] readonly Button playBallButton = null!;

    public Button PlayBallButton => playBallButton;
}
