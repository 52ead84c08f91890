namespace Quorvin.Engine;

/// The same for drawing by the processor.
public sealed class PlainSheetTests() : SheetTests(software: true);
