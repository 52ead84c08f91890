namespace Quorvin.Match.Game.Ui;

using Quorvin.Match.Data;

/// A chance that skills can change. From <paramref name="LowRate"/> on the change counts as moderate, above <paramref
/// name="HighRate"/> as high.
public sealed record SkillEffectForDisplay(string Name, double LowRate, double HighRate, params string[] Attributes)
{
    const string LocalizePrefix = "SkillEffectForDisplay", LongHit = "LongHitProbability";

    public static readonly SkillEffectForDisplay[] All =
    [
        new("Strikeout", 7, 17, "StrikeoutProbability") { LessIsBetter = true },
        new("Walk", 10, 21, "FourballProbability"),
        new("TwoBaseHit", 7, 17, "TwoBaseHitProbability", LongHit),
        new("ThreeBaseHit", 7, 17, "ThreeBaseHitProbability", LongHit),
        new("HomeRun", 7, 17, "HomerunProbability", LongHit),
        new("Defence", 10, 21, "CatchProbability"),
        new("Error", 10, 21, "ErrorProbability") { LessIsBetter = true },
        new("BreakingBallEffect", 1000, 2299, "BreakingBallEffect"),
        new("BreakingBallTry", 10, 21, "BreakingBallProbability"),
        new("HitCombo", 10, 21, "HitComboProbability"),
        new("AdvanceBaseCount", 300, 999, "AdvanceBaseCount"),
    ];

    public bool LessIsBetter { get; init; }

    /// How much her skills change it at this moment.
    public double ValueFor(PlayerBase player) =>
        player.LuaModel?.skillStatusCorrection is { } correction ? Attributes.Sum(attribute => correction.Get(attribute, 0)) : 0;

    public SkillEffectIntensity GetEffectIntensity(double value) => Math.Abs(value) switch
    {
        0 => SkillEffectIntensity.None,
        var size when size > HighRate => SkillEffectIntensity.High,
        var size when size < LowRate => SkillEffectIntensity.Low,
        _ => SkillEffectIntensity.Moderate,
    };

    /// The meaning of the value in a few words.
    public string WordsFor(double value) => Localize.I.Get($"{LocalizePrefix}{Name}{(value > 0 ? "Up" : "Down")}");

    public bool IsEnhancementState(double value) => LessIsBetter ? value < 0 : value > 0;
}
