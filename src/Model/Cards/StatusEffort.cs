namespace Quorvin.Model;

/// What a card has gained in drills.
public class StatusEffort
{
    public int meet;
    public int power;
    public int agility;
    public int defence;
    public int ballSpeed;
    public int accuracy;
    public int stamina;

    public bool Zero => meet == 0 && power == 0 && agility == 0 && defence == 0 && ballSpeed == 0 && accuracy == 0 && stamina == 0;

    public StatusEffort Clone() => (StatusEffort)MemberwiseClone();

    public FielderStatus ToFielderStatus() => new() { meet = meet, power = power, agility = agility, defence = defence };

    public PitcherStatus ToPitcherStatus() => new() { ballSpeed = ballSpeed, accuracy = accuracy, stamina = stamina };

    public int GetValueByEffectType(StatusEffortType effortType) => effortType switch
    {
        StatusEffortType.UnKnow => int.MinValue,
        StatusEffortType.Power => power,
        StatusEffortType.Meet => meet,
        StatusEffortType.Defence => defence,
        StatusEffortType.Agility => agility,
        StatusEffortType.BallSpeed => ballSpeed,
        StatusEffortType.Control => accuracy,
        StatusEffortType.Stamina => stamina,
        _ => throw new ArgumentOutOfRangeException(nameof(effortType), effortType, "[StatusEffort]未定義の練習ボーナスタイプ"),
    };

    /// The drill has raised this card.
    public bool PlusEffect(DrillEffectStatusEffort effect) =>
        GetValueByEffectType(DrillEffectUtility.StatusEffortType(effect.StatusType)) < effect.AfterValue;

    public static bool CheckPlusEffect(StatusEffort? effort, DrillEffectOrigin? effect) =>
        effect is DrillEffectStatusEffort raise && (effort?.PlusEffect(raise) ?? raise.AfterValue > 0);
}
