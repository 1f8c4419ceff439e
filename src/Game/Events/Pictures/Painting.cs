namespace Trovano;

/// <summary>A picture in its frame, with the pieces that were found so far. Those at the edge come first, as in anybody's jigsaw.</summary>
sealed class Painting : Graphic
{
    const float Frame = 16, Large = 1.04f, KnobSize = 0.19f, KnobOut = 0.1f, SeamWidth = 1.6f, FallsFrom = 0.9f;

    static readonly PortraitView view = new(Yaw: -32, Pitch: 5, HeadOnly: false, Pixels: 448, Outline: 0.8f, Room: 1.42f);
    static readonly Colour canvas = Colour.Hex("f3e8d6"), sketch = Colour.Hex("e2d2ba"), seam = Colour.Hex("3a22501f");
    static readonly Colour gold = Colour.Hex("ffd766"), goldBelow = Colour.Hex("e09a2c"), wood = Colour.Hex("8a4d18"), shade = Colour.Hex("2a124668");

    Texture land = null!;
    Sprite? animal;
    PieceCut cut = new(1, 1);

    /// <summary>True once the animal has stepped out of the picture.</summary>
    public bool IsLeft;

    /// <summary>How many pieces lie in their place. A fraction means that the next one is still falling.</summary>
    public float Found;
    int pieces = 1;

    /// <summary>The width and the height of the animal in metres, as the picture shows it.</summary>
    Vector2 size = Vector2.One;
    bool flies;

    public void Show(PuzzlePicture picture)
    {
        pieces = picture.Pieces;
        var subject = picture.Animal!;
        GameObject Model() => AnimalLook.Build(subject.genusName.Name, subject.id);
        land = PaintedLand.Of(picture.World);
        animal = Portraits.Of(subject.id + " painted", Model, view);
        size = Seen(Model().Get<MeshRenderer>()!.Mesh!);
        flies = AnimalLook.Shape(subject.genusName.Name).Gait == Gait.Fly;
        IsLeft = picture.IsAlive;
    }

    static Vector2 Seen(Mesh mesh)
    {
        var (seen, turn) = (Bounds.Empty, Matrix4x4.CreateRotationY(view.Yaw * Angles.ToRadians));
        foreach (ref readonly var corner in mesh.Vertices.AsSpan()) seen = seen.With(Vector3.Transform(corner.Position, turn));
        return new(seen.Size.X, seen.Size.Y);
    }

    protected override void Draw(Pen pen)
    {
        if (animal is null) return;
        pen.Shadow(pen.Box.Moved(0, -5), 16, 12, shade);
        pen.Fill(pen.Box, 14, gold, goldBelow, wood, 3, new(4, 0.7f));
        var room = pen.Box.Shrunk(Frame);
        pen.Fill(pen.Box.Shrunk(Frame - 4), 4, wood);
        if (Found >= pieces)
        {
            pen.Picture(land, room);
            if (IsLeft) pen.Shape(animal.Texture!, Standing(room), 0, canvas);
            else pen.Picture(animal.Texture!, Standing(room));
            return;
        }
        if (cut.Pieces != pieces) cut = new(pieces, room.Width / room.Height);
        pen.Plain(room, canvas);
        pen.Shape(animal.Texture!, Standing(room), 0, sketch);
        DrawPieces(pen, room);
    }

    /// <summary>Where the whole portrait goes, so that the animal's feet are on the ground.</summary>
    Rectangle Standing(Rectangle room)
    {
        float high = room.Height * Large, lowered = flies ? 0 : (MathF.Max(size.X, size.Y) - size.Y) / 2;
        return room.Inner(Anchor.Bottom, high, high, 0, -lowered * ScaleOf(high));
    }

    float ScaleOf(float portrait) => portrait / view.Room / MathF.Max(size.X, size.Y);

    /// <summary>How far the animal's feet are above the lower edge of the frame, and how long a metre is in the picture.</summary>
    public (float Feet, float Metre) Ground
    {
        get
        {
            var portrait = Standing(new Rectangle(Vector2.Zero, Rect.Size).Shrunk(Frame));
            return (portrait.Centre.Y - size.Y / 2 * ScaleOf(portrait.Height), ScaleOf(portrait.Height));
        }
    }

    void DrawPieces(Pen pen, Rectangle room)
    {
        var size = room.Size / new Vector2(cut.Columns, cut.Rows);
        float knob = MathF.Min(size.X, size.Y) * KnobSize;
        int lying = PiecesOf((int)Found), next = PiecesOf((int)Found + 1);
        // All pieces of one texture are drawn before those of the other, which costs the graphics card far fewer calls.
        DrawLying(land, room);
        DrawLying(animal!.Texture!, Standing(room));
        foreach (var joint in cut.Joints)
            if (Lies(joint.One) && Lies(joint.Other))
            {
                pen.Arc(MiddleOf(joint), knob, SeamWidth, 0, 1, seam);
                var along = Vector2.Abs(new(joint.Knob.Y, joint.Knob.X)) * size + Vector2.Abs(joint.Knob) * SeamWidth;
                pen.Plain(new(room.Min + joint.Middle * size - along / 2, along), seam);
            }
            else if (Lies(joint.One) != Lies(joint.Other) && !HasKnobOut(joint)) pen.Fill(RoundOf(joint), knob, canvas);
        if (Found % 1 is > 0 and var time)
            for (int piece = 0; piece < cut.Turn.Length; piece++)
                if (cut.Turn[piece] >= lying && cut.Turn[piece] < next) DrawFalling(pen, room, Row(piece, 1), time);

        // The picture may be cut into more pieces than it counts. Then a few are found in pairs.
        int PiecesOf(int found) => (int)MathF.Round((float)found * cut.Turn.Length / pieces);
        bool Lies(int piece) => cut.Turn[piece] < lying;
        Rectangle Row(int from, int count) => new(room.Min + size * new Vector2(from % cut.Columns, from / cut.Columns), size * new Vector2(count, 1));
        Vector2 MiddleOf(PieceCut.Joint joint) => room.Min + (joint.Middle + joint.Knob * KnobOut) * size;
        Rectangle RoundOf(PieceCut.Joint joint) => new(MiddleOf(joint) - new Vector2(knob), new(knob * 2));
        bool HasKnobOut(PieceCut.Joint joint) => Lies(joint.One) == joint.Knob.X + joint.Knob.Y > 0;

        void DrawLying(Texture texture, Rectangle whole)
        {
            for (int piece = 0; piece < cut.Turn.Length;)
            {
                int from = piece, end = from - from % cut.Columns + cut.Columns;
                while (piece < end && Lies(piece)) piece++;
                if (piece > from) Draw(pen, texture, whole, Row(from, piece - from), Row(from, piece - from), 0);
                else piece++;
            }
            foreach (var joint in cut.Joints)
                if (Lies(joint.One) != Lies(joint.Other) && HasKnobOut(joint)) Draw(pen, texture, whole, RoundOf(joint), RoundOf(joint), knob);
        }
    }

    /// <summary>Draws a piece on its way down to the table, larger than it will be there.</summary>
    void DrawFalling(Pen pen, Rectangle room, Rectangle piece, float time)
    {
        float above = (1 - time) * (1 - time) * FallsFrom;
        var size = piece.Size * (1 + above);
        var seen = new Rectangle(piece.Centre - size / 2 + new Vector2(0, above * 26), size);
        pen.Shadow(seen.Moved(0, -above * 20), 4, 4 + above * 16, shade);
        Draw(pen, land, room, piece, seen, 3);
        Draw(pen, animal!.Texture!, Standing(room), piece, seen, 3);
    }

    /// <summary>Draws a part of a texture at another place. The whole texture would fill "whole".</summary>
    static void Draw(Pen pen, Texture texture, Rectangle whole, Rectangle part, Rectangle at, float radius)
    {
        Vector2 min = Vector2.Max(part.Min, whole.Min), max = Vector2.Min(part.Max, whole.Max);
        if (max.X <= min.X || max.Y <= min.Y) return;
        var scale = at.Size / part.Size;
        pen.Picture(texture, new(at.Min + (min - part.Min) * scale, (max - min) * scale),
            radius, part: new((min - whole.Min) / whole.Size, (max - min) / whole.Size));
    }
}
