namespace Trovano;

/// <summary>One shape to be added: where, in which colours, and with the numbers drawn for this copy.</summary>
sealed class Shaping(MeshBuilder builder, Dice dice, PropRow row, int[] slots)
{
    readonly float[] numbers = [.. row.Numbers.Select(n => n.Draw(dice))];

    public MeshBuilder Builder => builder;
    public Dice Dice => dice;
    public bool Far => builder.Far;
    public int Count => numbers.Length;

    public float this[int index, float otherwise = 1] => index < numbers.Length ? numbers[index] : otherwise;

    /// <summary>A place told by three of the numbers.</summary>
    public Vector3 Place(int first) => new(this[first, 0], this[first + 1, 0], this[first + 2, 0]);

    /// <summary>Width, height and depth; what is left out is as wide as the width.</summary>
    public Vector3 Size => new(this[0], this[1, this[0]], this[2, this[0]]);

    /// <summary>The colours of the row in their order; the last one serves for all that follow.</summary>
    public int Colour(int index = 0) => slots[Math.Min(index, slots.Length - 1)];
    public int ColourCount => slots.Length;

    public float Option(string name, float otherwise) => row[name] is [var amount, ..] ? amount.Draw(dice) : otherwise;

    /// <summary>A factor that strays from 1 by at most the share told.</summary>
    public float About(float share) => dice.Range(1 - share, 1 + share);

    /// <summary>How round, how uneven and how movable in the wind everything is until the answer is disposed.</summary>
    public Finished Finish(float softness, float grain, float sway = 0)
    {
        var before = new Finished(builder, builder.Softness, builder.Grain);
        (builder.Softness, builder.Grain) = (softness, grain);
        if (sway > 0) builder.Binding = _ => JointShare.Sway(sway);
        return before;
    }

    public readonly struct Finished(MeshBuilder builder, float softness, float grain) : IDisposable
    {
        public void Dispose()
        {
            (builder.Softness, builder.Grain) = (softness, grain);
            builder.Binding = _ => Joint.Root;
        }
    }
}

/// <summary>Adds a shape to its builder.</summary>
delegate void ShapeWord(Shaping shape);
