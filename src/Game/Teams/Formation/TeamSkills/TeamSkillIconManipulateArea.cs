using R3;

namespace Quorvin.GUI;

/// Knows whether a touch has begun on one of its areas. Until it ends, what lies below them hears of it.
public sealed class TeamSkillIconManipulateArea : Component
{
    [Layout] readonly List<Button> areas = [];

    public bool IsStartInArea { get; private set; }

    protected override void OnCreated()
    {
        foreach (var area in areas)
        {
            var pointer = area.Object.GetOrAdd<PressStreams>();
            Own(pointer.Pressed.Subscribe(_ => Hold(true)));
            Own(pointer.Released.Subscribe(_ => Hold(false)));
        }
    }

    void Hold(bool begun)
    {
        IsStartInArea = begun;
        foreach (var area in areas) area.Get<Visual>()!.Target = !begun;
    }
}
