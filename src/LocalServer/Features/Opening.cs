namespace Quorvin.LocalServer;

/// What the title asks for before anybody has logged in.
sealed class Opening : Feature
{
    public Opening()
    {
        Get("/constants", c => c.Content.Raw("constants")).AlwaysOpen();
        Get("/data_hidings", c => c.Content.Raw("hidden")).Open();
    }
}
