namespace Quorvin.Dialog;

/// <param name="Camera">Of the screen that is blocked, when it isn't the usual one.</param>
public sealed record TutorialTapForbiddenParameter(Camera? Camera = null, string? Layer = null);
