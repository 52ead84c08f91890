namespace Quorvin.Match.Data;

/// On which side of the fielder a hit ball is shown.
public enum BallPosition { None, Left, Right, LeftOrRight, RightOnlyGrounderLeft, LeftOnlyGrounderRight }
