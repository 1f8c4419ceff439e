namespace Engine;

/// <summary>Something visible on a canvas. Children are drawn over their parents, later ones over earlier ones.</summary>
public abstract class Graphic : Component
{
    /// <summary>Tints the graphic; white leaves it as it is.</summary>
    public virtual Colour Colour { get; set; } = Colour.White;

    /// <summary>Stops touches at this graphic. They go to its object or, if that does not want them, to the nearest parent that does.</summary>
    public bool TakesTouches = true;

    public UIRect Rect => Object.Rect;

    /// <summary>Draws the graphic. Called in every frame.</summary>
    protected internal virtual void Draw(Pen pen) { }

    public override void OnEnable() => Object.GetOrAdd<UIRect>();
}
