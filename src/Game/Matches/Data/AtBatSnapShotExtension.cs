namespace Quorvin.Match.Data;

public static class AtBatSnapShotExtension
{
    public static AtBatSnapShot AsSnapShot(this IUsableAtBat self) => new(self);
}
