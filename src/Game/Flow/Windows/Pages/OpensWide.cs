namespace Trovano;

/// <summary>
/// Makes a panel wider where the window has room for two pages side by side. For panels whose parts lie on a <see cref="Spread"/>, or whose
/// list is too long to be shown whole.
/// </summary>
sealed class OpensWide : Component
{
    const float Aside = 120, Narrowest = 1400, Widest = 2000;

    public Vector2 Closed;
    public ScrollView? List;

    /// <summary>The height of the open panel as a part of its width.</summary>
    public float HeightForWidth = 0.42f;

    /// <summary>Stays true when rows are removed. Otherwise the panel would shrink while the player uses it.</summary>
    bool isNeeded;

    public override void OnEnable() => OnUpdate();

    public override void OnUpdate()
    {
        if (Canvas.Of(Object) is not { } canvas) return;
        isNeeded |= List is not { Range.Y: < 1 };
        float room = MathF.Min(canvas.Object.Rect.Width + 2 * (canvas.Beside - Aside), Widest);
        Object.Rect.SizeDelta = room < Narrowest || !isNeeded ? Closed : new(room, List is null ? room * HeightForWidth : Pages.Height);
    }
}
