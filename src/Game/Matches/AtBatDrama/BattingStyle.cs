namespace Quorvin.Match.AtBatDrama;

/// The type of a batter: balanced, for long balls, or for contact.
public enum BattingStyle { Even, Power, Contact }

public static class BattingStyles
{
    // Limits for power divided by contact. A third of all girls lies between them.
    const float Sluggers = 1, Hitters = 0.8f;

    public static BattingStyle Of(Model.Master.Character card)
    {
        if (card.CharacterFielderStatusMaster is not { meetMax: > 0 } status) return BattingStyle.Even;
        float power = (float)status.powerMax / status.meetMax;
        return power > Sluggers ? BattingStyle.Power : power < Hitters ? BattingStyle.Contact : BattingStyle.Even;
    }
}
