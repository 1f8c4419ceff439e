namespace Trovano;

// The path on which visitors walk: from one side to the other through the lane of each section, and back again.
public partial class ZooAirshipBase
{
    const float AcrossShip = 45, LaneInSection = 8.8f;

    readonly List<VisitorPathNode> _RebuildPath_leftNodes = [], _RebuildPath_rightNodes = [];

    /// <summary>Adds the nodes of the path to both lists without clearing them. The nodes come from the pool of the template.</summary>
    public virtual void RebuildPath(GameObject template, List<VisitorPathNode> pathList, List<VisitorPathNode> reversePathList)
    {
        _RebuildPath_leftNodes.Clear();
        _RebuildPath_rightNodes.Clear();
        if (zooAnchorNode is not { } anchor) return;
        int rows = 1;
        for (var section = FirstSection; section is not null; section = section.Next) rows++;
        for (int row = 0; row < rows; row++)
        {
            var right = anchor.Position + new Vector3(0, 0, row * SHIP_SECTION_LENGTH + LaneInSection);
            _RebuildPath_rightNodes.Add(Node(template, right));
            _RebuildPath_leftNodes.Add(Node(template, right with { X = right.X - AcrossShip }));
        }
        bool fromLeft = true;
        for (int row = 0; row < rows; row++) Cross(row);
        for (int row = rows - 2; row >= 1; row--) Cross(row);

        void Cross(int row)
        {
            var (left, right) = (_RebuildPath_leftNodes[row], _RebuildPath_rightNodes[row]);
            var (near, far) = fromLeft ? (left, right) : (right, left);
            pathList.Add(near);
            pathList.Add(far);
            reversePathList.Add(far);
            reversePathList.Add(near);
            fromLeft = !fromLeft;
        }
    }

    protected VisitorPathNode Node(GameObject template, Vector3 at) =>
        Pools.Take(template, at, parent: zooAnchorNode).Get<VisitorPathNode>()!;
}
