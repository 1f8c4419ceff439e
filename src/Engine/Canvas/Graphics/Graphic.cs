namespace Engine;

/// <summary>Something to be seen on a canvas. Children are drawn over their parents, later ones over earlier ones.</summary>
public abstract class Graphic : Component
{
    /// <summary>Tints what is drawn.</summary>
    public virtual Colour Colour { get; set; } = Colour.White;

    /// <summary>Stops touches here; they are offered to the object and to its parents.</summary>
    public bool TakesTouches = true;

    public UIRect Rect => Object.Rect;

    /// <summary>Draws itself anew in every frame.</summary>
    protected internal virtual void Draw(Pen pen) { }

    public override void OnEnable() => Object.GetOrAdd<UIRect>();
}
