using Quorvin.Scene.CharacterTraining;
using R3;

namespace Quorvin.Scene;

/// Lets the automatic choice begin with the rarest materials.
public sealed class AutoSelectPriorityToggle : Component
{
    protected override void OnCreated()
    {
        var toggle = Get<Toggle>()!;
        toggle.IsOn = AutoSelectBearFilterUtil.HighRarityPrior;
        Own(toggle.Changes.Subscribe(on => AutoSelectBearFilterUtil.HighRarityPrior = on));
    }
}
