namespace Trovano;

/// <summary>For a panel whose parts lie on a <see cref="Spread"/>, or that cannot show its list whole: it opens like a book where the window has room for two pages.</summary>
sealed class OpensWide : Component
{
    const float Aside = 120, Narrowest = 1400, Widest = 2000;

    public Vector2 Closed;
    public ScrollView? List;

    /// <summary>Of the open panel, where its parts lie side by side.</summary>
    public float HeightForWidth = 0.42f;

    /// <summary>It stays so when rows go, or it would shut under the player's hand.</summary>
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
