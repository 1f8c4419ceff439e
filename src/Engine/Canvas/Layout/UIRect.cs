namespace Engine;

/// <summary>
/// The place of an object on a canvas, y up. The anchors are points of the parent's box, in parts of its size, and the offsets from them
/// are canvas units. The rectangle moves too when code moves the object by its local position.
/// </summary>
public sealed class UIRect : Component
{
    Vector2 anchorMin = new(0.5f), anchorMax = new(0.5f), pivot = new(0.5f);
    Vector2 sizeDelta = new(100), anchored;
    Vector3 placed;
    GameObject? placedIn;
    Rectangle? given;
    bool atWindowSides;

    public Vector2 AnchorMin { get => anchorMin; set => Set(ref anchorMin, value); }
    public Vector2 AnchorMax { get => anchorMax; set => Set(ref anchorMax, value); }

    /// <summary>The point of the box that is placed and about which the object turns and grows, in parts of its size.</summary>
    public Vector2 Pivot { get => pivot; set => Set(ref pivot, value); }

    /// <summary>The way from the anchors to the pivot.</summary>
    public Vector2 AnchoredPosition
    {
        get
        {
            NoteMoves();
            return given is null ? anchored : new Vector2(placed.X, placed.Y) - Origin;
        }
        set => Set(ref anchored, value);
    }

    /// <summary>
    /// For a child of a box that fills the canvas: its left and right anchors are the sides of the window, even if that is wider than the
    /// canvas.
    /// </summary>
    public bool AtWindowSides
    {
        get => atWindowSides;
        internal set
        {
            atWindowSides = value;
            CanvasLayout.Changes++;
        }
    }

    /// <summary>With <see cref="AtWindowSides"/>: how much of the space beside the canvas is counted in.</summary>
    internal float PartBeside = 1;

    /// <summary>The size of the box if both anchors are the same point. Otherwise it is added to the distance between them.</summary>
    public Vector2 SizeDelta { get => sizeDelta; set => Set(ref sizeDelta, value); }

    /// <summary>The way from the lower left anchor to the lower left corner.</summary>
    public Vector2 OffsetMin
    {
        get => AnchoredPosition - sizeDelta * pivot;
        set
        {
            var by = value - OffsetMin;
            SizeDelta -= by;
            AnchoredPosition += by * (Vector2.One - pivot);
        }
    }

    /// <summary>The way from the upper right anchor to the upper right corner.</summary>
    public Vector2 OffsetMax
    {
        get => AnchoredPosition + sizeDelta * (Vector2.One - pivot);
        set
        {
            var by = value - OffsetMax;
            SizeDelta += by;
            AnchoredPosition += by * pivot;
        }
    }

    public Vector2 Size => given?.Size ?? (anchorMin == anchorMax ? sizeDelta : SizeIn(ParentSize));
    public float Width => Size.X;
    public float Height => Size.Y;

    /// <summary>The box in the object's own coordinates, with the pivot at zero.</summary>
    public Rectangle Rect
    {
        get
        {
            var size = Size;
            return new(-pivot * size, size);
        }
    }

    /// <summary>The four corners in the world: bottom left, top left, top right, bottom right.</summary>
    public void Corners(Span<Vector3> into)
    {
        PlaceAll();
        var rect = Rect;
        into[0] = Object.ToWorld(new(rect.X, rect.Y, 0));
        into[1] = Object.ToWorld(new(rect.X, rect.Y + rect.Height, 0));
        into[2] = Object.ToWorld(new(rect.X + rect.Width, rect.Y + rect.Height, 0));
        into[3] = Object.ToWorld(new(rect.X + rect.Width, rect.Y, 0));
    }

    /// <summary>Turns a point of the window into the object's own coordinates.</summary>
    public Vector2 ToLocal(Vector2 position)
    {
        if (Canvas.Of(Object)?.ToPlane(position) is not { } point) return Vector2.Zero;
        PlaceAll();
        var at = Object.ToLocal(point);
        return new(at.X, at.Y);
    }

    /// <summary>Sets the width, the height or both, whatever the anchors are.</summary>
    public void SetSize(float? width = null, float? height = null)
    {
        var by = new Vector2(width ?? Width, height ?? Height) - Size;
        if (by != Vector2.Zero) SizeDelta += by;
    }

    internal Vector2 SizeIn(Vector2 parent) => given?.Size ?? (anchorMax - anchorMin) * (parent + Beside) + sizeDelta;

    /// <summary>
    /// Where the box lies in a parent of this size, measured from the parent's lower left corner. What a row or column gave it does not count.
    /// </summary>
    internal Rectangle LiesIn(Vector2 parent)
    {
        var size = (anchorMax - anchorMin) * parent + sizeDelta;
        return new((anchorMin + (anchorMax - anchorMin) * pivot) * parent + anchored - pivot * size, size);
    }

    // A box that has moved to one side of a wide window is laid out without the space beside the canvas.
    Vector2 Beside => atWindowSides && Canvas.Of(Object) is { } canvas && WidePlace.Of(Object) is null ? new(2 * canvas.Beside * PartBeside, 0) : Vector2.Zero;

    UIRect? ParentRect => Object?.Parent?.Get<UIRect>();
    Vector2 ParentSize => ParentRect?.Size ?? Vector2.Zero;

    void Set(ref Vector2 field, Vector2 value)
    {
        NoteMoves();
        if (field == value) return;
        field = value;
        CanvasLayout.Changes++;
        if (Object is not null) Place();
    }

    public override void OnEnable()
    {
        CanvasLayout.Changes++;
        Place();
    }

    public override void OnDisable() => CanvasLayout.Changes++;

    /// <summary>Places the boxes above and then this one, after something further up has changed.</summary>
    internal void PlaceAll()
    {
        ParentRect?.PlaceAll();
        Place();
    }

    internal void Place()
    {
        NoteMoves();
        Put(given is { } box ? box.Min + pivot * box.Size : Origin + anchored);
    }

    internal bool IsGiven => given is not null;

    /// <summary>
    /// Called by the row, column or grid that places this one, with a box in the parent's coordinates. Null gives the object its own place
    /// back.
    /// </summary>
    internal void Give(Rectangle? box)
    {
        if (given == box) return;
        given = box;
        Place();
    }

    /// <summary>Lays out everything inside at once, for code that needs to know the places before the frame is drawn.</summary>
    public void Rebuild()
    {
        PlaceAll();
        CanvasLayout.LayOut(Object);
    }

    Vector2 Origin
    {
        get
        {
            if (ParentRect is not { } parent) return Vector2.Zero;
            var anchor = anchorMin + (anchorMax - anchorMin) * pivot;
            return (anchor - parent.pivot) * parent.Size + (anchor - new Vector2(0.5f)) * Beside;
        }
    }

    void Put(Vector2 at)
    {
        var place = new Vector3(at, Object.LocalPosition.Z);
        if (place != placed || place != Object.LocalPosition) Object.LocalPosition = place;
        (placed, placedIn) = (place, Object.Parent);
    }

    // If code has moved the object or given it another parent, it stays where it was put, and the offset from the anchors is changed to match.
    void NoteMoves()
    {
        if (Object is null || Object.LocalPosition == placed) return;
        var at = Object.LocalPosition;
        anchored = placedIn == Object.Parent
            ? anchored + new Vector2(at.X - placed.X, at.Y - placed.Y)
            : new Vector2(at.X, at.Y) - Origin;
        (placed, placedIn) = (at, Object.Parent);
    }
}
