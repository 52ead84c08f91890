using Quorvin.Characters;

namespace Quorvin.Scene.CharacterTrustDetail.TrustPanelSection;

/// The girl on her path of trust. A tap shows what her current step has brought.
public sealed class TrustSdCharacter : Component
{
    public const float WayTime = 0.8f;

    [Layout] readonly SmallFigure figure = null!;
    [Layout] readonly Button button = null!;

    EffectPanel? place;

    protected override void OnCreated() => button.OnOneClick(() =>
    {
        DialogManager.CloseAll();
        place?.Open();
    });

    public void Init(int characterProfileId) => figure.Person = PersonIds.Of(characterProfileId);

    /// If the step is new, she walks there.
    public void Stand(EffectPanel panel, bool atOnce)
    {
        if (place == panel) return;
        place = panel;
        if (atOnce)
        {
            Rect.Position = panel.Rect.Position;
            return;
        }
        (figure.Motion, figure.Pace) = ("run", 8);
        Rect.MoveTo(panel.Rect.Position, WayTime).Then(() => (figure.Motion, figure.Pace) = ("cheer", 3));
    }
}
