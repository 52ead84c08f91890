namespace Quorvin.Dialog.CharacterTrustDetail;

/// The kind of supporter that the player is looking for.
public sealed record SupportSelectInformation(SupportSelectInformation.ResultType Result, Character? AttachCharacter = null)
{
    public enum ResultType { Attached, Swapped, Detached, Nothing }
}
