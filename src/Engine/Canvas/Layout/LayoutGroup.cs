namespace Engine;

/// <summary>Free space inside the edges of a box.</summary>
public readonly record struct Margin(float Left, float Top, float Right, float Bottom)
{
    public static implicit operator Margin(float all) => new(all, all, all, all);

    public Vector2 Size => new(Left + Right, Top + Bottom);
}

/// <summary>
/// Places the children of its object. A child keeps its own size. Where that is 0 it gets what is left over, and a child with
/// <see cref="FitSize"/> is as large as its content.
/// </summary>
public abstract class LayoutGroup : Component
{
    public float Gap;
    public Margin Margin;

    /// <summary>Where the children stand if they do not fill the box.</summary>
    public Anchor Align = Anchor.TopLeft;

    /// <summary>The size that all children need together.</summary>
    internal abstract float WantedWidth();
    internal abstract float WantedHeight(float width);

    internal abstract void Arrange(Vector2 size);

    internal ChildCells Cells => new(Object);

    /// <summary>Gives a child its box, measured from the upper left corner with y down.</summary>
    private protected void Put(UIRect child, Vector2 size, float left, float top, float width, float height)
    {
        var own = Object.Rect;
        child.Give(new(left - own.Pivot.X * size.X, (1 - own.Pivot.Y) * size.Y - top - height, width, height));
    }

    public override void OnEnable() => CanvasLayout.Changes++;
    public override void OnDisable() => CanvasLayout.Changes++;

    /// <summary>The children that the group places: those that are switched on and not ignored.</summary>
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
