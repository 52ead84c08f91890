namespace Quorvin.Scene.Stair;

/// What skipping a stage is going to take from what the player has.
/// <param name="StairSceneArgument">Leads back to the stage.</param>
public sealed record SkipDetailInformation(uint StageId, int DailyTicketCount, int DailyTicketUseCount, int ItemTicketCount, int ItemTicketUseCount,
    int DrinkCount, int DrinkUseCount, int RequireAct, OrivelleStairTopScene.Argument StairSceneArgument)
{
    public const int ItemMatchSkipTicketId = 1000;

    public int SkipCount => DailyTicketUseCount + ItemTicketUseCount;
    public int DailyTicketAfterCount => DailyTicketCount - DailyTicketUseCount;
    public int ItemTicketAfterCount => ItemTicketCount - ItemTicketUseCount;
    public int DrinkAfterCount => DrinkCount - DrinkUseCount;
}
