namespace Engine;

/// <summary>Free room inside a box.</summary>
public readonly record struct Margin(float Left, float Top, float Right, float Bottom)
{
    public static implicit operator Margin(float all) => new(all, all, all, all);

    public Vector2 Size => new(Left + Right, Top + Bottom);
}

/// <summary>
/// Places the children of its object. A child keeps its own size; 0 takes what is left over, and one with a
/// <see cref="FitSize"/> is as large as what it holds.
/// </summary>
public abstract class LayoutGroup : Component
{
    public float Gap;
    public Margin Margin;

    /// <summary>Where the children stand when they do not fill the box.</summary>
    public Anchor Align = Anchor.TopLeft;

    /// <summary>What the children need together.</summary>
    internal abstract float WantedWidth();
    internal abstract float WantedHeight(float width);

    internal abstract void Arrange(Vector2 size);

    internal ChildCells Cells => new(Object);

    /// <summary>Puts a child into a box that is told from the upper left corner, y down, as one reads.</summary>
    private protected void Put(UIRect child, Vector2 size, float left, float top, float width, float height)
    {
        var own = Object.Rect;
        child.Give(new(left - own.Pivot.X * size.X, (1 - own.Pivot.Y) * size.Y - top - height, width, height));
    }

    public override void OnEnable() => CanvasLayout.Changes++;
    public override void OnDisable() => CanvasLayout.Changes++;

    /// <summary>The children that take part.</summary>
    internal struct ChildCells(GameObject parent)
    {
        GameObject.ChildList children = parent.Children;

        public UIRect Current { get; private set; } = null!;

        public readonly ChildCells GetEnumerator() => this;

        public bool MoveNext()
        {
            while (children.MoveNext())
            {
                if (!children.Current.On || children.Current.Get<UIRect>() is not { } rect) continue;
                if (children.Current.Get<LayoutElement>() is { Enabled: true, Ignored: true }) { rect.Give(null); continue; }
                Current = rect;
                return true;
            }
            return false;
        }
    }
}
