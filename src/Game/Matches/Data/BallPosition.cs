namespace Quorvin.Match.Data;

/// The side of the fielder on which a hit ball is shown.
public enum BallPosition { None, Left, Right, LeftOrRight, RightOnlyGrounderLeft, LeftOnlyGrounderRight }
