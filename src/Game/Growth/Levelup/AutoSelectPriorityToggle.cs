/*
 * The toggle starts from the shared HighRarityPrior setting and writes each change back, without
 * asking for a new selection itself.
 */
using Quorvin.Scene.CharacterTraining;
using R3;

namespace Quorvin.Scene;

/// Makes the automatic selection prefer rare materials.
public sealed class AutoSelectPriorityToggle : Component
{
    protected override void OnCreated()
    {
        var toggle = Get<Toggle>()!;
        toggle.IsOn = AutoSelectBearFilterUtil.HighRarityPrior;
        Own(toggle.Changes.Subscribe(on => AutoSelectBearFilterUtil.HighRarityPrior = on));
    }
}
