namespace Quorvin.Dialog;

/// <param name="Camera">The camera of the screen to block, if it isn't the usual one.</param>
public sealed record TutorialTapForbiddenParameter(Camera? Camera = null, string? Layer = null);
