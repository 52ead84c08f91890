namespace Quorvin.LocalServer;

/// What the title asks for before anybody has logged in.
sealed class Opening : Feature
{
    public Opening()
    {
        Get("/constants", c => c.Content.Raw("constants")).Open();
        Get("/data_hidings", _ => new DataHidingModel { dataHidings = [], cacheExpireAt = int.MaxValue }).Open();
    }
}
