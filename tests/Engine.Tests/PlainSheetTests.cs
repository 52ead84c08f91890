namespace Quorvin.Engine;

/// The same where the processor draws.
public sealed class PlainSheetTests() : SheetTests(software: true);
