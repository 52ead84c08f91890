namespace Quorvin.Match.AtBatDrama;

/// What a batter stands for at the plate: a bit of both, the ball that goes far, or the ball that is met.
public enum BattingStyle { Even, Power, Contact }

public static class BattingStyles
{
    // Power for each point of contact. A third of all girls lies between.
    const float Sluggers = 1, Hitters = 0.8f;

    public static BattingStyle Of(Model.Master.Character card)
    {
        if (card.CharacterFielderStatusMaster is not { meetMax: > 0 } status) return BattingStyle.Even;
        float power = (float)status.powerMax / status.meetMax;
        return power > Sluggers ? BattingStyle.Power : power < Hitters ? BattingStyle.Contact : BattingStyle.Even;
    }
}
