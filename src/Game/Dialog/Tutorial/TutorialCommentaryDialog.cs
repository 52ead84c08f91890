using Quorvin.Tutorial;

namespace Quorvin.Dialog;

/// The announcer explains something, page by page.
public sealed class TutorialCommentaryDialog : DialogBase<TutorialCommentaryDialog, List<CommentaryData>, bool>;
