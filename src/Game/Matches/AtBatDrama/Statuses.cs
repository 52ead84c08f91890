namespace Quorvin.Match.AtBatDrama;

using Quorvin.Match.NeoLogic.LuaData;

using static LuaHelper;

/// The current values of a player. When they change, the display counts through the values between.
public readonly record struct Statuses(float Meet, float Power, float Agility, float Defence, float BallSpeed, float Control, float Stamina)
{
    /// <param name="affected">The skills that count. All skills that affect her by default.</param>
    public static Statuses Of(Character character, List<AffectedSkillInformation>? affected = null)
    {
        return new(Now("Meet"), Now("Power"), Now("Agility"), Now("Defence"), Now("BallSpeed"), Now("Control"), (float)character.PercentageOfStamina() / 100);

        float Now(string name) => GetStatusWithAffectedSkillInformations(character, name, affected);
    }

    /// Without skills, orders and tiredness.
    public static Statuses OwnOf(Character character) => Of(character) with
    {
        Meet = character.Own("Meet"), Power = character.Own("Power"), Control = character.Own("Control"),
    };

    public static Statuses Between(Statuses from, Statuses to, float share)
    {
        return new(At(from.Meet, to.Meet), At(from.Power, to.Power), At(from.Agility, to.Agility), At(from.Defence, to.Defence),
            At(from.BallSpeed, to.BallSpeed), At(from.Control, to.Control), At(from.Stamina, to.Stamina));

        float At(float one, float other) => float.Lerp(one, other, share);
    }
}
