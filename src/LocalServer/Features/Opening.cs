namespace Quorvin.LocalServer;

/// The requests of the title before the login.
sealed class Opening : Feature
{
    public Opening()
    {
        Get("/constants", c => c.Content.Raw("constants")).AlwaysOpen();
        Get("/data_hidings", c => c.Content.Raw("hidden")).Open();
    }
}
