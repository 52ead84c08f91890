using Quorvin.Model;
using Quorvin.SuccessCardGame;

namespace Quorvin.Success;

/// The gain of all nine girls from a run, in addition to learned skills. A higher difficulty brings more.
public static class RunGrowth
{
    public static void Raise(Character girl, SuccessCardScore points, int difficulty)
    {
        var rules = SharedConstants.I.success.growth;
        var effort = girl.statusEffort ??= new();
        if (girl.CharacterMaster!.IsPitcher())
        {
            Raise(StatusEffortType.Stamina, points.Power + points.Speed);
            Raise(StatusEffortType.Control, points.Technique);
        }
        else
        {
            Raise(StatusEffortType.Power, points.Power);
            Raise(StatusEffortType.Agility, points.Speed);
            Raise(StatusEffortType.Defence, points.Technique);
        }

        void Raise(StatusEffortType kind, int practice) => effort.Raise(kind, practice / rules.pointsPerStatus, rules.limits[difficulty]);
    }
}
