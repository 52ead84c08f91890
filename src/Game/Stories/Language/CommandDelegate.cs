namespace Quorvin.Dirarorev;

/// What a command of the script does. The arguments are as the script wrote them, mostly "key=value".
public delegate void CommandDelegate(string[] arguments, Program program);
