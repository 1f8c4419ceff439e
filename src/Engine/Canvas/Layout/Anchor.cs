namespace Engine;

/// <summary>A corner, an edge or the middle of a box. It says where something is fastened or how it is aligned.</summary>
public enum Anchor : byte
{
    TopLeft, Top, TopRight,
    Left, Centre, Right,
    BottomLeft, Bottom, BottomRight,
}

public static class AnchorParts
{
    extension(Anchor anchor)
    {
        /// <summary>The point in parts of the box, from (0, 0) at the bottom left to (1, 1) at the top right.</summary>
        public Vector2 Part => new((int)anchor % 3 * 0.5f, 1 - (int)anchor / 3 * 0.5f);

        /// <summary>The same place on the other side.</summary>
        public Anchor Mirrored => (Anchor)((int)anchor + 2 - 2 * ((int)anchor % 3));
    }
}
