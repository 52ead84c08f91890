/*
 * Opens the journey records for changes; assigning null to Journey removes its record.
 */
namespace Quorvin.LocalServer;

public sealed partial class Save
{
    internal AdventureState Adventures => documents.Get<AdventureState>("adventures");

    internal Journey? Journey
    {
        get => documents.Find<Journey>("journey");
        set => documents.Set("journey", value);
    }
}
