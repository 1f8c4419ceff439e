namespace Trovano;

/// <summary>A row of dots in the colours that can be chosen. The chosen one is bigger, and a touch chooses another.</summary>
public sealed class Swatches : Graphic, IPointerClick
{
    const float Radius = 8.5f, ChosenRadius = 15;

    public Colour[] Colours = [];
    public int Chosen;
    public Action<int>? Choose;

    public void OnPointerClick(PointerEvent e)
    {
        float along = (Object.Rect.ToLocal(e.Position).X - Object.Rect.Rect.Min.X) / Object.Rect.Width;
        Choose?.Invoke(Math.Clamp((int)(along * Colours.Length), 0, Colours.Length - 1));
    }

    protected override void Draw(Pen pen)
    {
        float step = pen.Box.Width / Colours.Length;
        for (int i = 0; i < Colours.Length; i++)
        {
            float radius = i == Chosen ? ChosenRadius : Radius;
            var centre = new Vector2(pen.Box.Min.X + (i + 0.5f) * step, pen.Box.Centre.Y);
            pen.Fill(new(centre - new Vector2(radius), new(2 * radius)), radius, Colours[i], edge: Theme.Ink, edgeWidth: i == Chosen ? 3.5f : 1);
        }
    }
}
