/*
 * Writes a character's three pitching values into texts, with a dash for each when she has no
 * pitcher status, so nothing from an earlier character remains.
 */
using Quorvin.Model;

namespace Quorvin.Scene;

/// How well somebody pitches, as numbers.
public sealed class PitcherDetail : Component
{
    [Layout] readonly Text speed = null!, control = null!, stamina = null!;

    public ICharacter? Model { get; private set; }

    public void Set(ICharacter charaModel)
    {
        Model = charaModel;
        var status = charaModel.PitcherStatus;
        speed.Value = status == null ? "-" : $"{status.ballSpeed}";
        control.Value = status == null ? "-" : $"{status.accuracy}";
        stamina.Value = status == null ? "-" : $"{status.stamina}";
    }
}
