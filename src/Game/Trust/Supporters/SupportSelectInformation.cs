namespace Quorvin.Dialog.CharacterTrustDetail;

/// What the player wants at a place for supporters.
public sealed record SupportSelectInformation(SupportSelectInformation.ResultType Result, Character? AttachCharacter = null)
{
    public enum ResultType { Attached, Swapped, Detached, Nothing }
}
