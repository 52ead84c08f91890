/*
 * Writes the four fielder values of a character into texts and remembers her as Model.
 */
using Quorvin.Model;

namespace Quorvin.Scene;

/// How well somebody hits, runs and fields, as numbers.
public sealed class FielderDetail : Component
{
    [Layout] readonly Text meet = null!, power = null!, agility = null!, defense = null!;

    public ICharacter? Model { get; private set; }

    public void Set(ICharacter charaModel)
    {
        Model = charaModel;
        // Without a fielder status the texts keep what they showed, though Model has already
        // changed.
        if (charaModel.FielderStatus is not { } status) return;
        meet.Value = $"{status.meet}";
        power.Value = $"{status.power}";
        agility.Value = $"{status.agility}";
        defense.Value = $"{status.defence}";
    }
}
