namespace Quorvin.LocalServer;

/// The crests that the school has earned, and their board.
sealed class Crests : Feature
{
    public Crests() => Get("/emblems", c => c.Save.Emblems);
}
